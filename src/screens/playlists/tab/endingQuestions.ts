/*
 * Builds the texts and the request for the two questions that end a playlist for the user: leaving
 * it and deleting it. The result goes to confirmAndRun, which passes in the callbacks when it
 * creates the action.
 */
import type { ConfirmedRequest } from '@/components/dialogs/confirmAndRun';
import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import { isPlaylistShared } from './playlistActions';

type Question = Omit<ConfirmedRequest, 'onSuccess' | 'onError' | 'origin'>;

/** Before the user leaves somebody else's playlist. */
export const leaveQuestion = ({ id: playlistId, name: playlistName }: Playlist): Question => ({
  titleTl: 'playlists.exitPlaylist',
  descriptionTl: 'playlists.exitPlaylistDialogue',
  descriptionParam: { playlistName },
  confirmTl: 'common.confirm',
  // Both callbacks travel in the payload, so the action's handler can settle the busy card.
  request: callbacks => ({ type: types.LEAVE_SHARED_PLAYLIST, payload: { playlistId, ...callbacks } }),
});

/**
 * Sharing is read once, so the warning and the action type agree.
 */
export function deleteQuestion(playlist: Playlist): Question {
  const { id: playlistId, name: playlistName } = playlist;
  const isShared = isPlaylistShared(playlist);
  return {
    titleTl: 'playlists.deletePlaylist',
    descriptionTl: isShared ? 'playlists.deleteSharedConfirmText' : 'playlists.deleteConfirmText',
    descriptionParam: { playlistName },
    confirmTl: 'common.delete',
    request: callbacks => ({
      type: isShared ? types.DELETE_SHARED_PLAYLIST : types.DELETE_PLAYLIST,
      payload: { playlistId, ...callbacks },
    }),
  };
}
