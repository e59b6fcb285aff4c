import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PlaylistPageRequest } from '@/core/payloads/playlistsPayloads';

/**
 * Several screens read one list side by side, and its responses come in any order. A response also answers all who
 * asked earlier and still wait, so that an older one never takes the place of a newer one. What the phone itself
 * changes in its list meanwhile is missing from the response, so the list is read again then.
 */
function newestOf<List, Payload = unknown>(
  read: (token: string, payload: Payload) => Promise<List>,
  changedBy: Action['type'][] = [],
) {
  const waiting = new Map<string, ((list: List) => void)[]>();

  const ask = (token: string, payload: Payload) =>
    new Promise<List>((resolve, reject) => {
      // The same list has the same fields; callbacks are left out.
      const key = JSON.stringify(payload);
      const askers = waiting.get(key) ?? [];
      waiting.set(key, askers);
      askers.push(resolve);
      read(token, payload).then(list => {
        for (const answer of askers.splice(0, askers.indexOf(resolve) + 1)) answer(list);
      }, reject);
    });

  return function* readNewest(token: string, payload = {} as Payload): SagaGenerator<List> {
    while (true) {
      const { list, change } = yield* race({ list: call(ask, token, payload), change: take(changedBy) });
      if (!change) return list as List;
    }
  };
}

/** How whoever puts one of these into the state reads it. */
export const newest = {
  playlists: newestOf(
    token => Lumora.playlists.getPlaylists(token),
    [
      types.CREATE_PLAYLIST_SUCCESS,
      types.CREATE_DYNAMIC_PLAYLIST_SUCCESS,
      types.RENAME_PLAYLIST_SUCCESS,
      types.DELETE_PLAYLIST_SUCCESS,
    ],
  ),
  /** A page of the album as it was before it was sorted would not fit the others. */
  playlistPage: newestOf(
    (token, { playlistId, offset, size, frameId }: PlaylistPageRequest) =>
      frameId
        ? Lumora.playlists.getFramePlaylistContent(token, playlistId, offset, size, frameId)
        : Lumora.playlists.getPlaylistContent(token, playlistId, offset, size),
    [types.SET_PLAYLIST_SORT_SUCCESS, types.UPDATE_PLAYLIST_CONTENT_SEQ_SUCCESS],
  ),
  playlistInvites: newestOf(
    token => Lumora.sharedPlaylists.getSharedPlaylistInvites(token),
    [types.ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS, types.REJECT_SHARED_PLAYLIST_INVITE_SUCCESS],
  ),
  playlistMembers: newestOf((token, { playlistId }: { playlistId: number }) =>
    Lumora.sharedPlaylists.getSharedPlaylistMembers(token, playlistId),
  ),
  albums: newestOf(
    token => Lumora.albums.getAlbums(token),
    [types.CREATE_ALBUM_SUCCESS, types.RENAME_ALBUM_SUCCESS, types.DELETE_ALBUM_SUCCESS],
  ),
  frames: newestOf(
    token => Lumora.frames.getFrames(token),
    [types.SET_FRAME_INFO_SUCCESS, types.UNPAIR_FRAME_SUCCESS],
  ),
  frameInvites: newestOf(token => Lumora.frames.getFrameInvites(token)),
  frameMembers: newestOf((token, { frameId }: { frameId: number }) =>
    Lumora.frames.getFrameMembers(token, frameId),
  ),
  framePlaylists: newestOf((token, { framePk }: { framePk: number }) =>
    Lumora.frames.getSharedFramePlaylists(token, framePk),
  ),
  gifts: newestOf(
    token => Lumora.gifting.getGifts(token),
    [types.CREATE_GIFT_SUCCESS, types.UPDATE_GIFT_SUCCESS, types.DELETE_GIFT_SUCCESS],
  ),
  giftInvites: newestOf(token => Lumora.gifting.getGiftInvites(token)),
  onboarding: newestOf(
    token => Lumora.onboarding.getMobileOnboarding(token),
    [types.SET_MOBILE_ONBOARDING_SUCCESS],
  ),
  settings: newestOf(
    async token => {
      const allowList = await Lumora.settings.getSettings(token);
      const { email_shield_on: emailShield = true } = await Lumora.user.getProfile(token);
      return { ...allowList, emailShield };
    },
    [types.SET_SETTINGS_SUCCESS],
  ),
};
