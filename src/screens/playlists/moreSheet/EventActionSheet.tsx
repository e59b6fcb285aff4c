/*
 * Builds the rows for an event's album and the work behind each. Rows made by `row` close the
 * sheet at once and then act, while those made by `detailsRow` first read the event and keep the
 * sheet until the answer is there. Opening and closing an event go through a question and then a
 * dispatched request; success shows a toast and reads the event again, and failure ends in
 * `refuse`. Deletion has its own confirmed request, after which the playlists are reloaded.
 */
import { useSelector } from 'react-redux';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import * as types from '@/core/actionTypes';
import type { HostedEvent } from '@/core/records/eventRecords';
import { unlessReplaced } from '@/core/replaced';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { frontNavigation, useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { DialogButton, DialogTexts } from '@/navigation/params/dialogButton';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { useCoverPicker } from '@/screens/events/shared/useCoverPicker';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectEventDetailsByEventHostId, useCreateSelectPlaylistById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** What the host of an event can do with its album. */
export function EventActionSheet() {
  const t = useTranslate();
  const { playlistId = -1, origin } = useRouteParams<'PlaylistContentActionSheet'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const confirm = useConfirmedRequest();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  // While the playlist is not in the store the id is 0, so that the selector hook below still gets
  // a number and runs in each render.
  const eventId = playlist?.eventHostId ?? 0;
  const event = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId }));
  // Used for whatever opens after the sheet has closed; `sheet` serves just to ask whether the
  // sheet is still in front.
  const { navigate } = frontNavigation;
  const sheet = useAppNavigation();

  // A reason is shown as it is if it is a text with content; an error object or nothing gives the
  // general message.
  const refuse = unlessReplaced((reason: unknown) =>
    toast.say(typeof reason === 'string' && reason ? reason : t('common.errorOccured')),
  );
  /** The latest details, for whoever shows or changes them. */
  const readEvent = (resolve: (event: HostedEvent) => void = () => {}) =>
    dispatch({ type: types.SHOW_EVENT_ID, payload: { eventId, resolve, reject: refuse } });
  // Returns the callback instead of running it, so that it can be handed over as `resolve`.
  // Reading the event again brings its new state to the screens.
  const changed = (tl: TextKey, look?: { theme: 'green' }) => () => {
    toast.say(t(tl), look);
    readEvent();
  };

  const pickCover = useCoverPicker(eventId, 'edit');
  const editCover = () => withPhotoAccess(pickCover, frontNavigation, 'plus_button');

  // Cancel must stay the first button, since `cancelButtonIndex` is 0.
  const ask = (question: DialogTexts, run: () => void) =>
    navigate('Dialog', {
      ...question,
      cancelButtonIndex: 0,
      buttons: [
        { tl: 'common.cancel' },
        {
          tl: 'common.confirm',
          color: 'teal700',
          // The dialog is closed before the request starts, so its outcome appears as a toast over
          // the screen beneath.
          onPress(close) {
            close();
            run();
          },
        },
      ],
    });

  function openEvent() {
    // The start is the current time, taken when the question is asked.
    const opened: HostedEvent = {
      locationCoordinateX: 0,
      locationCoordinateY: 0,
      startAt: new Date().toISOString(),
      ...(event.passwordHash && { isPasswordProtected: true, password: event.passwordHash }),
    };
    const question = {
      titleTl: 'events.eventOpen',
      descriptionTl: 'events.confirmBodyOpenEvent',
      descriptionParam: { title: event.name },
    } as const;
    const resolve = changed('events.toastOpen', { theme: 'green' });
    ask(question, () =>
      dispatch({ type: types.UPDATE_EVENT, payload: { event: opened, eventId, resolve, reject: refuse } }),
    );
  }

  const closeEvent = () =>
    ask({ titleTl: 'events.eventClose', descriptionTl: 'events.confirmClose' }, () =>
      dispatch({
        type: types.CLOSE_EVENT,
        payload: { eventId, resolve: changed('events.toastClosed'), reject: refuse },
      }),
    );
  // The `origin` parameter matters here just by being present: with it the way back begins at
  // 'Photos', without it at 'PlaylistContent'.
  const deleteEvent = () =>
    confirm({
      titleTl: 'playlists.deletePlaylist',
      descriptionTl: 'playlists.deleteConfirmText',
      descriptionParam: { playlistName: playlist?.name },
      confirmTl: 'common.delete',
      origin: origin ? 'Photos' : 'PlaylistContent',
      destination: 'Photos',
      // The callbacks come from the confirming dialog and must travel in the payload, or it would
      // not learn how the request ended.
      request: callbacks => ({ type: types.DELETE_EVENT, payload: { eventId, ...callbacks } }),
      onSuccess() {
        dispatch({ type: types.GET_PLAYLISTS });
        toast.say(t('events.eventDelete'));
      },
    });

  const row = (testID: string, tl: TextKey, run: () => void, look?: Partial<DialogButton>): DialogButton => ({
    testID,
    tl,
    ...look,
    // The timeout puts the action into a later task than the closing, so a page that it opens does
    // not get in the way of the sheet's own departure.
    onPress(close) {
      close();
      setTimeout(run);
    },
  });
  /** The sheet stays until the details are there; whoever has dismissed it by then is left alone. */
  const detailsRow = (testID: string, tl: TextKey, open: (details: HostedEvent) => void): DialogButton => ({
    testID,
    tl,
    // `close` is not called up front: if reading fails, `refuse` tells so and the sheet is still
    // there for another try.
    onPress: close =>
      readEvent(details => {
        if (!sheet.isFocused()) return;
        close();
        // Passes on the details just read, since `event` of this render may be older.
        setTimeout(() => open(details));
      }),
  });
  // A closed event has two rows, editing and deletion. Any other has five, of which the first is
  // CloseEvent for an ongoing one and OpenEvent for the rest.
  const isClosed = event.labelStatus === 'closed';
  const isOngoing = event.labelStatus === 'ongoing';
  const buttons = [
    !isClosed &&
      (isOngoing
        ? row('CloseEvent', 'events.eventClose', closeEvent)
        : row('OpenEvent', 'events.eventOpen', openEvent)),
    // Also the way to open a closed event again.
    detailsRow('EditDetails', 'events.editDetails', () =>
      navigate('EventSetupAbout', { mode: 'edit', eventId }),
    ),
    !isClosed && detailsRow('EditAlbumCover', 'events.editCoverDetails', editCover),
    !isClosed &&
      detailsRow('QRCodePassword', 'events.qrCodePassword', details =>
        navigate('EventQRCode', { ...details }),
      ),
    row('DeleteEvent', 'events.eventDelete', deleteEvent, { textColor: 'red' }),
  ];
  // A condition that does not hold has left `false` in place of its row.
  return <ActionSheet buttons={buttons.filter(button => button !== false)} />;
}
