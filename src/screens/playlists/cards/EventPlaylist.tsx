/*
 * Draws the album card of a hosted event and decides on a press whether to open the album or the
 * setup checklist. The store's details, guests and pending entry for the event, together with the
 * photo count, go through eventSetup, whose result steers both kinds of press. A complete event
 * opens at once, while an incomplete one is first checked behind the Loader screen, which ends in
 * the album or the checklist.
 */
import { useSelector } from 'react-redux';
import { LIST_CENSORED_CONTENTS, LIST_EVENT_MEMBERS, SHOW_EVENT_ID } from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { useLatest } from '@/kit/useLatest';
import { useAppNavigation } from '@/navigation/navigation';
import { spokenCount } from '@/screens/playlists/shared/IconCount';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import {
  selectContributors,
  selectEventDetails,
  selectPendingEvent,
  useCreateSelectEventDetailsByEventHostId,
} from '@/state/selectors';
import { AlbumCard } from './AlbumCard';
import { EventPlaylistContentCount } from './EventPlaylistContentCount';
import { eventSetup } from './eventSetup';
import { PlaylistEventLabel } from './PlaylistEventLabel';
import type { PlaylistCardProps } from './playlistCardProps';

/** The card of the album of an event that the user hosts; until the event is set up it leads to the checklist. */
export function EventPlaylist({ playlist, onPressPlaylist }: PlaylistCardProps) {
  const t = useTranslate();
  // The defaults apply to undefined only; without a host id the lookups below use the key 0.
  const { id, eventHostId: eventId = 0, picture_count: count = 0 } = playlist;
  const { navigate, push } = useAppNavigation();
  const dispatch = useAppDispatch();
  const details = useSelector(useCreateSelectEventDetailsByEventHostId({ eventId }));
  const guests = useSelector((state: RootState) => selectContributors(state)[eventId]?.list);
  const pending = useSelector((state: RootState) => selectPendingEvent(state)[eventId]);
  const isKnown = useSelector((state: RootState) => !!selectEventDetails(state)[eventId]);
  // Guests that are not loaded and an empty list both count as no guests here.
  const setup = eventSetup({ hasPhotos: count > 0, details, hasGuests: !!guests?.length, pending });

  const openAlbum = () => onPressPlaylist(id, 'PlaylistContent', 'event');
  // The check behind a press may learn of guests or a cover before it leads to the checklist.
  const doneKey = useLatest(setup.doneKey);
  // The key is read when the function runs, not when it is created, because the Loader calls it
  // after requests that may have changed the setup.
  const openChecklist = () => push('EventSetupSteps', { eventId, doneKey: doneKey.current, playlistId: id });
  const loadUploads = () => dispatch({ type: LIST_CENSORED_CONTENTS, payload: { eventId } });

  // Settles quietly when the album may open and throws when a step is still open; open turns these
  // two outcomes into the Loader's resolve and reject.
  async function checkSetup() {
    // Details already in the store are used as they are, which saves a request.
    const event = isKnown
      ? details
      : await dispatchPromise({ type: SHOW_EVENT_ID, payload: { eventId } }, dispatch);
    const isAnswered = !guests;
    if (isAnswered) await dispatchPromise({ type: LIST_EVENT_MEMBERS, payload: { eventId } }, dispatch);
    loadUploads();
    // The setup belongs to the render in which the press happened, so a cover that the request has
    // just brought shows only in its answer. Either source is enough.
    const hasCover = setup.hasCover || !!event?.coverUrl;
    if (!setup.hasContent || !hasCover || !(setup.hasContributors || isAnswered))
      throw new Error('unfinished');
  }

  function open() {
    // The album does not wait for these requests. The uploads are asked for whether the guest list
    // succeeds or fails, so a failure there does not hold them back.
    if (setup.isComplete) {
      // Uploads are kept by guest, so the guests come first.
      dispatch({ type: LIST_EVENT_MEMBERS, payload: { eventId, resolve: loadUploads, reject: loadUploads } });
      openAlbum();
      return;
    }
    navigate('Loader', {
      callback: (resolve, reject) => void checkSetup().then(resolve, reject),
      resolve: openAlbum,
      reject: openChecklist,
    });
  }

  function openActions() {
    // An unfinished event has no action sheet; "more" leads straight to the checklist, without the
    // check that a plain press makes.
    if (!setup.isComplete) return openChecklist();
    // The sheet opens only once the event's details have been requested anew and the request has
    // resolved.
    navigate('Loader', {
      callback: (resolve, reject) => dispatch({ type: SHOW_EVENT_ID, payload: { eventId, resolve, reject } }),
      resolve: () =>
        navigate('PlaylistContentActionSheet', {
          playlistId: id,
          isEventPlaylist: true,
          eventId,
          origin: 'albums_tab',
        }),
    });
  }

  return (
    <AlbumCard
      playlist={playlist}
      details={[spokenCount(t, 'photo-small', count), details.labelStringDate, details.labelStringStatus]}
      renderCounts={colors => (
        <EventPlaylistContentCount
          id={id}
          {...colors}
          eventDate={details.labelStringDate}
          style={thumbnailStyles.contentDescription}
        />
      )}
      label={
        <PlaylistEventLabel
          eventId={eventId}
          label={details.labelStringStatus}
          styleType={details.labelStatus}
        />
      }
      onPress={open}
      onPressMore={openActions}
    />
  );
}
