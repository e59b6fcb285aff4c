import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import * as types from '@/core/actionTypes';
import type { HostedEvent } from '@/core/records/eventRecords';
import i18n, { type TextKey } from '@/i18n/i18n';
import { frontNavigation, useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { useCoverPicker } from '@/screens/events/shared/useCoverPicker';
import { useCreateSelectEventDetailsByEventHostId, useCreateSelectPlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** What the host of an event can do with its album. */
export function EventActionSheet() {
  const { playlistId = -1, origin } = useRouteParams<'PlaylistContentActionSheet'>();
  const dispatch = useAppDispatch();
  const confirm = useConfirmedRequest();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const eventId = playlist?.eventHostId ?? 0;
  const event = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId }));
  const { navigate } = frontNavigation;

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

  const pickCover = useCoverPicker(eventId, 'edit');
  const editCover = () => withPhotoAccess(pickCover, frontNavigation, 'plus_button');

  function openEvent() {
    const opened: HostedEvent = {
      locationCoordinateX: 0,
      locationCoordinateY: 0,
      startAt: new Date().toISOString(),
      ...(event.passwordHash && { isPasswordProtected: true, password: event.passwordHash }),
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
      destination: 'Photos',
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
  const isClosed = event.labelStatus === 'closed';
  const isOngoing = event.labelStatus === 'ongoing';
  const buttons = [
    !isClosed &&
      (isOngoing
        ? row('CloseEvent', 'events.eventClose', closeEvent)
        : row('OpenEvent', 'events.eventOpen', openEvent)),
    !isClosed &&
      row('EditDetails', 'events.editDetails', () =>
        readEvent(() => navigate('EventSetupAbout', { mode: 'edit', eventId })),
      ),
    !isClosed && row('EditAlbumCover', 'events.editCoverDetails', editCover),
    !isClosed &&
      row('QRCodePassword', 'events.qrCodePassword', () =>
        readEvent(details => navigate('EventQRCode', { ...details })),
      ),
    row('DeleteEvent', 'events.eventDelete', deleteEvent, { textColor: 'red' }),
  ];
  return <ActionSheet buttons={buttons.filter(button => button !== false)} />;
}
