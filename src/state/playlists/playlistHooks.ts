/*
 * Gives components their access to playlists, likes and friends' names. Some hooks read from the
 * store through a selector. The others return a function that dispatches a request, so the hook
 * runs during rendering while the function can be called later, for example from an event handler.
 */
import { useSelector } from 'react-redux';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { LikeableSlide } from '@/core/payloads/viewerPayloads';
import { NORMAL } from '@/core/playlists/playlistConstants';
import type { Playlist } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import type { RootState } from '../rootState';
import { useAppDispatch } from '../useAppDispatch';
import type { PlaylistLikes } from '../viewer/socialDataSlice';
import { selectPlaylists } from './playlistSelectors';

export const selectGetSNSComment = (state: RootState) => state.playlists.snsComment;
export const selectSocialNames = (state: RootState) => state.socialData.friends;

export const useSelectPlaylists = () => useSelector(selectPlaylists);
export const useGetSNSComment = () => useSelector(selectGetSNSComment);
export const useSocialNames = () => useSelector(selectSocialNames);

/**
 * One shared object for playlists without likes, so that the fallback is the same instance at
 * every render.
 */
const noLikes: PlaylistLikes = { like: {} };

export const useGetContentLikes = (playlistId: number) =>
  useSelector((state: RootState) => state.socialData.playlists[playlistId]) ?? noLikes;

/**
 * An empty sharing object counts as not shared, just like a missing one.
 */
const isShared = ({ sharing }: Playlist) => !!sharing && Object.keys(sharing).length > 0;

/** The playlists that may take what friends send, newest first, and the choice of none. */
export function useSelectAssignablePlaylists() {
  const t = useTranslate();
  const playlists = useSelectPlaylists();
  // The list is put together only when the returned function is called. `filter` makes a new
  // array, so the sort does not reorder the one in the store.
  return (): Playlist[] => [
    ...playlists
      .filter(playlist => playlist.type === NORMAL && !isShared(playlist))
      .sort((a, b) => b.id - a.id),
    { id: -1, name: t('playlists.doNotSendToAny'), type: NORMAL },
  ];
}

/**
 * The returned function is made anew at each call of the hook, so an effect that lists it as a
 * dependency would run again each time.
 */
export function useGetPlaylists() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.GET_PLAYLISTS, key: 'useGetPlaylists' });
}

export function useGetPlaylistContent() {
  const dispatch = useAppDispatch();
  // An offset or size left out goes into the payload as undefined; no default is set here.
  return (playlistId: number, offset?: number, size?: number) =>
    dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId, offset, size } });
}

/**
 * Taken from the action itself, so the callbacks of the hook below cannot drift from what the
 * payload accepts.
 */
type LikesRequest = ActionOf<'GET_PLAYLIST_LIKES'>['payload'];

/**
 * The callbacks travel inside the payload, for whatever handles the action to call.
 */
export function useGetPlaylistLikes() {
  const dispatch = useAppDispatch();
  return (
    playlistId: number,
    slides?: LikeableSlide[],
    resolve?: LikesRequest['resolve'],
    reject?: LikesRequest['reject'],
  ) => dispatch({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId, slides, resolve, reject } });
}

/**
 * Takes the action's payload as a whole and passes it on unchanged, as does its counterpart for
 * unliking.
 */
export function useLikePlaylistContent() {
  const dispatch = useAppDispatch();
  return (payload: ActionOf<'LIKE_PLAYLIST_CONTENT'>['payload']) =>
    dispatch({ type: types.LIKE_PLAYLIST_CONTENT, payload });
}

export function useUnlikePlaylistContent() {
  const dispatch = useAppDispatch();
  return (payload: ActionOf<'UNLIKE_PLAYLIST_CONTENT'>['payload']) =>
    dispatch({ type: types.UNLIKE_PLAYLIST_CONTENT, payload });
}

export function useGetSocialNames() {
  const dispatch = useAppDispatch();
  return () => dispatch({ type: types.GET_SOCIAL_NAMES });
}
