/*
 * Sends the host's accept and reject decisions to the service and brings the store in line with
 * them. Both paths first reload the pending list to find what is still undecided, send a request
 * if anything is left, and reload again at the end. Accepting also updates the store's approved
 * items and the album. Any error thrown on the way ends the decision and is shown as a toast.
 */
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { behindLoader } from '@/components/loader/behindLoader';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { CensoredContent } from '@/core/records/eventRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsUploading } from '@/state/selectors';

/** Accepts or rejects what a guest has sent, one decision at a time behind the busy card. */
export function useDecisions(eventId: number, eventGuestId: number, playlistId: number | undefined) {
  // The store itself is used so that state is read at the moment of need, even in the middle of a
  // request, and not from the last render.
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const toast = useToast();
  const guest = { eventId, eventGuestId };
  // Names of decisions already attempted, such as "accept 12". They last as long as the component
  // stays mounted, and changing them causes no render.
  const tried = useRef(new Set<string>());

  const decide = (work: () => Promise<void>) => void behindLoader(navigation, work).catch(toast.fail);
  // A failed reload resolves with undefined, so it neither stops a decision nor turns a finished
  // one into an error.
  const reloadPending = () =>
    dispatchPromise({ type: types.LIST_CENSORED_CONTENTS, payload: { eventId } }, dispatch).catch(
      () => undefined,
    );

  /**
   * The service takes a late decision without a word, but follows only the first. Items that an earlier try has
   * decided, although its response was lost, need no second one.
   */
  async function findUndecided(items: readonly CensoredContent[], decision: 'accept' | 'reject') {
    const nameOf = (item: CensoredContent) => `${decision} ${item.eventCensoredContentId}`;
    const { list } = (await reloadPending()) ?? {};
    const waiting = list?.map(({ eventCensoredContentId }) => eventCensoredContentId);
    // With items 1, 2 and 3 shown and 2 and 3 still pending, those two are left, and 1 counts as
    // done if the same decision was tried here before; otherwise it is dropped. Without a list
    // from the reload, all items count as undecided.
    const left = waiting ? items.filter(item => waiting.includes(item.eventCensoredContentId)) : items;
    const done = items.filter(item => !left.includes(item) && tried.current.has(nameOf(item)));
    if (left.length + done.length === 0) throw new Error(i18n.t('events.alreadyDecided'));
    // Noted before the request goes out, so that a try whose response gets lost is still
    // remembered.
    for (const item of left) tried.current.add(nameOf(item));
    return { ids: left.map(item => item.eventCensoredContentId), items: [...left, ...done] };
  }

  /** The marks of an upload are borrowed for this, so they are left alone while a real one runs. */
  async function markingAlbum(request: () => Promise<unknown>) {
    // Without an album there is nothing to mark, so the request runs bare. The upload state is
    // read again when the request settles, because a real upload may have begun meanwhile.
    if (!playlistId || selectIsUploading(getState())) return request();
    dispatch({ type: types.UPLOAD_STARTED, payload: { playlistIds: [playlistId], friends: [], albumId: 0 } });
    return request().finally(
      () => selectIsUploading(getState()) || dispatch({ type: types.UPLOAD_SUCCESS, payload: {} }),
    );
  }

  const accept = (shown: readonly CensoredContent[]) =>
    decide(async () => {
      const { ids, items } = await findUndecided(shown, 'accept');
      const payload = { eventId, accept: ids };
      if (ids.length > 0)
        await markingAlbum(() => dispatchPromise({ type: types.ACCEPT_EVENT_CONTENT, payload }, dispatch));
      // Runs over the done items too: an earlier try whose response was lost never got as far as
      // this update.
      for (const item of items)
        dispatch({ type: types.UPDATE_CENSORED_CONTENTS, payload: { ...guest, item, action: 'approved' } });
      dispatch({
        type: types.UPDATE_APPROVED_SEEN_STATUS,
        payload: { ...guest, status: false, action: 'seen_status' },
      });
      if (playlistId) dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId } });
      await reloadPending();
    });

  const reject = (item: CensoredContent) =>
    decide(async () => {
      const { ids } = await findUndecided([item], 'reject');
      const payload = { eventId, rejectContent: ids };
      // No ids means that an earlier rejection already took effect, so the reload alone is enough.
      if (ids.length > 0) await dispatchPromise({ type: types.REJECT_EVENT_CONTENT, payload }, dispatch);
      await reloadPending();
    });

  return { accept, reject };
}
