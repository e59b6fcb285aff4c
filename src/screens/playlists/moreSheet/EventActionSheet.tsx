import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useLaunchImagePicker } from '@/components/upload/pickerLaunchers';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { HostedEvent } from '@/core/records/eventRecords';
import i18n, { type TextKey } from '@/i18n/i18n';
import { frontNavigation, useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { storagePermissionCheck } from '@/navigation/permissionHelpers';
import { hasScreen } from '@/navigation/routesWithoutScreen';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useCreateSelectEventDetailsByEventHostId, useCreateSelectPlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useConfirmedRequest } from '../tab/useConfirmedRequest';

/** What the host of an event can do with its album. */
export function EventActionSheet() {
  const { playlistId = -1, origin } = useRouteParams<'PlaylistContentActionSheet'>();
  const dispatch = useAppDispatch();
  const confirm = useConfirmedRequest();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const eventId = playlist?.eventHostId ?? 0;
  const event = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId }));
  const { navigate, push } = frontNavigation;

  const toast = (text: string) => dispatch({ type: types.SHOW_TOAST, payload: { text } });
  const refuse = (reason?: unknown) =>
    toast(typeof reason === 'string' && reason ? reason : i18n.t('common.errorOccured'));
  /** The latest details, for whoever shows or changes them. */
  const readEvent = (resolve: (event: HostedEvent) => void = () => {}) =>
    dispatch({ type: types.SHOW_EVENT_ID, payload: { eventId, resolve, reject: refuse } });
  const changed = (tl: TextKey) => () => {
    toast(i18n.t(tl));
    readEvent();
  };

  const openCover = (items: PickedAsset[]) =>
    dispatch({
      type: types.EXPORT_ASSETS,
      payload: {
        items,
        intent: 'UP_INTENT_EVENT',
        resolve: ({ exportedAssets }) =>
          readEvent(eventDetails =>
            push('EventAlbumCoverMessage', {
              exportAssets: exportedAssets,
              eventId,
              eventDetails,
              mode: 'edit',
            }),
          ),
      },
    });
  const pickCover = useLaunchImagePicker({
    options: {
      title: i18n.t('events.editCoverDetails'),
      mediaType: 'photo',
      maximumImageCount: 1,
      maximumVideoCount: 0,
      multiple: false,
      maxItems: 1,
      intent: 'UP_INTENT_EVENT',
    },
    resolve: openCover,
  });
  function editCover() {
    const pick = (status: PermissionStatus) => {
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
      pickCover(status);
    };
    storagePermissionCheck(pick, frontNavigation, 'plus_button').then(pick, () => {});
  }

  function openEvent() {
    const opened: HostedEvent = {
      locationCoordinateX: 0,
      locationCoordinateY: 0,
      startAt: new Date().toISOString(),
      password: event.passwordHash,
    };
    navigate('Dialog', {
      titleTl: 'events.eventOpen',
      descriptionTl: 'events.confirmBodyOpenEvent',
      descriptionParam: { title: event.name },
      cancelButtonIndex: 0,
      buttons: [
        { tl: 'common.cancel' },
        {
          tl: 'common.confirm',
          color: 'teal700',
          onPress(close) {
            close();
            const resolve = changed('events.toastOpen');
            dispatch({
              type: types.UPDATE_EVENT,
              payload: { event: opened, eventId, resolve, reject: refuse },
            });
          },
        },
      ],
    });
  }

  const closeEvent = () =>
    dispatch({
      type: types.CLOSE_EVENT,
      payload: { eventId, resolve: changed('events.toastClosed'), reject: refuse },
    });
  const deleteEvent = () =>
    confirm({
      titleTl: 'playlists.deletePlaylist',
      descriptionTl: 'playlists.deleteConfirmText',
      descriptionParam: { playlistName: playlist?.name },
      confirmTl: 'common.delete',
      origin: origin ? 'Photos' : 'PlaylistContent',
      request: callbacks => ({ type: types.DELETE_EVENT, payload: { eventId, ...callbacks } }),
      onSuccess() {
        dispatch({ type: types.GET_PLAYLISTS });
        toast(i18n.t('playlists.playlistDeleted'));
      },
    });

  const row = (testID: string, tl: TextKey, run: () => void, look?: Partial<DialogButton>): DialogButton => ({
    testID,
    tl,
    ...look,
    onPress(close) {
      close();
      setTimeout(run);
    },
  });
  const editDetails = row('EditDetails', 'events.editDetails', () =>
    readEvent(() => navigate('EventSetupAbout', { mode: 'edit', eventId })),
  );
  const showCode = row('QRCodePassword', 'events.qrCodePassword', () =>
    readEvent(details => navigate('EventQRCode', { ...details })),
  );
  const isClosed = event.labelStatus === 'closed';
  const isOngoing = event.labelStatus === 'ongoing';
  return (
    <ActionSheet
      buttons={[
        ...(isClosed
          ? []
          : [
              isOngoing
                ? row('CloseEvent', 'events.eventClose', closeEvent)
                : row('OpenEvent', 'events.eventOpen', openEvent),
              ...(hasScreen('EventSetupAbout') ? [editDetails] : []),
              ...(hasScreen('EventAlbumCoverMessage')
                ? [row('EditAlbumCover', 'events.editCoverDetails', editCover)]
                : []),
              ...(hasScreen('EventQRCode') ? [showCode] : []),
            ]),
        row('DeleteEvent', 'events.eventDelete', deleteEvent, { textColor: 'red' }),
      ]}
    />
  );
}
