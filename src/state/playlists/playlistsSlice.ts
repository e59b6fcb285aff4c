/*
 * Folds every playlist action into the playlist branch of the store. The reducer only routes:
 * small changes are made in place of the case, while lists, content pages, frame assignments and
 * cast sessions go to helpers that take the state and return the next one. Request progress is
 * kept in one shared `meta`, and the name of an album being created moves from `askedName` to
 * `lostName` when its outcome is unknown. Instances of unchanged parts are kept where possible,
 * because the memoised selectors compare by identity.
 */
import { type Action, CONTENTS_RESTORED } from '@/core/action';
import * as types from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import { GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import type { RequestMeta } from '@/core/records/requestMeta';
import { keepUnchangedMap, withChange } from '../keepUnchanged';
import { changeCastOption, endSession, foldTvSessions, foldTvSettings, startSession } from './castSessions';
import { mergePage, removeSlides, replacePage, restoreContents } from './contentPages';
import {
  confirmAssignment,
  processFetchedFramePlaylists,
  undoAssignment,
  updateFramePlaylistAssignment,
} from './frameAssignments';
import {
  appendPlaylist,
  processFetchedPlaylists,
  processPlaylistInvites,
  removeInvites,
  removePlaylist,
} from './playlistLists';
import { initialState, type PlaylistsState } from './playlistsState';
import { without } from './revision';

export { initialState, type PlaylistsState };

/**
 * Both levels go through `withChange`, so writing the values that `meta` already has gives back
 * the same state and causes no new render.
 */
const withMeta = (state: PlaylistsState, meta: Partial<RequestMeta>): PlaylistsState =>
  withChange(state, { meta: withChange(state.meta, meta) });
const settled = (state: PlaylistsState) => withMeta(state, { loading: false, error: '' });

/** A request that did not leave the phone tells nothing about the one before it. */
const lostAfter = (
  state: PlaylistsState,
  { error, lostName }: { error?: unknown; lostName?: string | undefined },
) => (kindOf(error) === 'unsent' ? state.lostName : lostName);

/**
 * The default applies on the store's first call, when no state exists yet.
 */
export function playlists(state: PlaylistsState = initialState, action: Action): PlaylistsState {
  switch (action.type) {
    case types.GET_PLAYLISTS:
      // Reading the list clears the old error but does not raise `loading`, unlike creating or
      // deleting a playlist.
      return withMeta(state, { error: '' });
    case types.CREATE_PLAYLIST:
      return { ...withMeta(state, { loading: true, error: '' }), askedName: action.payload.name };
    case types.CREATE_DYNAMIC_PLAYLIST:
      // `meta` is left alone for a synced playlist, here and when its creation fails; only the
      // name is remembered.
      return { ...state, askedName: action.payload.playlistName ?? action.payload.name };
    case types.DELETE_PLAYLIST:
    case types.DELETE_SHARED_PLAYLIST:
    case types.RECONNECT_GOOGLE_ACCOUNT:
      return withMeta(state, { loading: true, error: '' });
    case types.CREATE_DYNAMIC_PLAYLIST_ERROR:
      return { ...state, askedName: undefined, lostName: lostAfter(state, action.payload) };
    case types.CREATE_PLAYLIST_ERROR: {
      const { error } = action.payload;
      // An unsent request keeps the earlier lost name. Any other failure takes the name in the
      // payload, and one without a name clears it.
      const lostName = lostAfter(state, action.payload);
      return { ...withMeta(state, { loading: false, error }), askedName: undefined, lostName };
    }
    case types.GET_PLAYLISTS_ERROR:
    case types.DELETE_PLAYLIST_ERROR:
      return withMeta(state, { loading: false, error: action.payload.error });
    case types.GET_PLAYLISTS_SUCCESS:
      return settled(processFetchedPlaylists(state, action.payload.playlists));
    case types.GET_PLAYLISTS_BY_FRAME: {
      const { frameId } = action.payload;
      // Frame keys may be text, so they are converted before the comparison: '31' matches frame
      // 31. A playlist without `on_frames` is left out.
      const playlistsByFrame = state.playlists.filter(playlist =>
        playlist.on_frames?.some(frame => Number(frame.pk) === frameId),
      );
      return { ...withMeta(state, { error: '' }), playlistsByFrame };
    }
    case types.CREATE_PLAYLIST_SUCCESS:
      return settled(appendPlaylist(state, action.payload.playlist));
    case types.CREATE_DYNAMIC_PLAYLIST_SUCCESS: {
      const { playlistId, name } = action.payload;
      // The response brings only an id and a name, so the type is set here; without it the new
      // record could not be told from other kinds.
      return appendPlaylist(state, { id: playlistId, name, type: GOOGLE_PHOTOS });
    }
    case types.DELETE_PLAYLIST_SUCCESS:
      return settled(removePlaylist(state, action.payload.playlistId));
    case types.RENAME_PLAYLIST_SUCCESS: {
      const { playlistId: id, name } = action.payload;
      // The order of the spreads matters: the new name comes last and wins over the stored one,
      // and a playlist not held yet still gets a record with its id.
      return { ...state, playlist: { ...state.playlist, [id]: { id, ...state.playlist[id], name } } };
    }
    case types.GET_DYNAMIC_PLAYLISTS_SUCCESS: {
      // A successful response can carry an error as well. It goes into `meta` next to the
      // statuses, and a response without one clears the old error.
      const { google = [], error } = action.payload;
      const byId = Object.fromEntries(google.map(status => [status.playlistId, status]));
      const dynamicPlaylistStatus = keepUnchangedMap(state.dynamicPlaylistStatus, byId);
      return withChange(withMeta(state, { loading: false, error }), { dynamicPlaylistStatus });
    }
    case types.GET_CONFIG_SUCCESS: {
      // The limit may be missing from the response; `selectPlaylistMaxSlides` then falls back to
      // the constant.
      const maxSlides = action.payload.config?.max_slides_on_slideshow;
      return withChange(state, { config: withChange(state.config, { maxSlides }) });
    }

    case types.GET_SHARED_PLAYLIST_INVITES_SUCCESS:
      return processPlaylistInvites(state, action.payload.sharedPlaylistInvites);
    case types.ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS:
    case types.REJECT_SHARED_PLAYLIST_INVITE_SUCCESS:
      // `removeInvites` returns only the fields it changes, so they are spread over the state.
      return { ...state, ...removeInvites(state, action.payload.memberIds) };

    case types.UPLOAD_STARTED: {
      // Replaces the marks of an earlier upload: ids [1, 2] become { 1: true, 2: true }, and no
      // ids give an empty map.
      const uploading = (action.payload.playlistIds ?? []).map(id => [id, true]);
      return { ...withMeta(state, { error: '' }), playlistUploading: Object.fromEntries(uploading) };
    }
    case types.UPLOAD_SUCCESS:
    case types.UPLOAD_ITEMS_ERROR:
    case types.UPLOAD_ALL_CANCELLED:
      // However the upload ends, both maps are emptied for all playlists, trackers included.
      return { ...state, playlistUploading: {}, playlistTrackerId: {} };
    case types.PLAYLIST_PROCESSING_STARTED: {
      const trackers = (action.payload.data ?? []).map(({ receiver, trackerId }) => [receiver, trackerId]);
      // Trackers are added to those held, since several playlists can be processed at once; a
      // newer one for the same playlist replaces the older.
      return {
        ...state,
        playlistTrackerId: { ...state.playlistTrackerId, ...Object.fromEntries(trackers) },
      };
    }
    case types.PLAYLIST_PROCESSING_DONE:
      return { ...state, playlistTrackerId: without(state.playlistTrackerId, action.payload.playlistId) };

    case CONTENTS_RESTORED:
      return restoreContents(state, action.payload);
    case types.GET_PLAYLIST_CONTENT_SUCCESS:
      return mergePage(state, action.payload);
    case types.REMOVE_PLAYLIST_CONTENT_SUCCESS:
      return removeSlides(state, action.payload.playlistId, action.payload.itemIds);
    case types.UPDATE_PLAYLIST_CONTENT_SEQ_SUCCESS:
    case types.SET_PLAYLIST_SORT_SUCCESS:
      // A new order makes the positions of the held pages meaningless, so this response replaces
      // them and is not merged by offset.
      return replacePage(state, action.payload);
    case types.GET_SNS_PHOTO_COMMENT:
      // The previous item's caption disappears while the new one is read.
      return { ...state, snsComment: {} };
    case types.GET_SNS_PHOTO_COMMENT_SUCCESS:
      return { ...state, snsComment: action.payload };
    case types.GET_EXIF_DATA_SUCCESS: {
      const { pictureId, exifData } = action.payload;
      // Details gather by picture id. The map is absent at first, and spreading undefined simply
      // adds nothing.
      return { ...state, exifData: { ...state.exifData, [pictureId]: exifData } };
    }

    case types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS: {
      const { framePk, sharedFramePlaylists } = action.payload;
      // While a change to this frame is unconfirmed, the list may predate it and would undo it on
      // screen, so it is dropped. Other frames are not held up.
      return state.framePreventPlaylistAssignChange[framePk]
        ? state
        : processFetchedFramePlaylists(state, sharedFramePlaylists, framePk);
    }
    case types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT:
      // Applied before the service answers. It also marks the frames in
      // `framePreventPlaylistAssignChange`, which the outcome has to lift again.
      return updateFramePlaylistAssignment(state, action.payload);
    case types.FRAME_PLAYLIST_ASSIGNMENT_MODIFY:
      return confirmAssignment(state, action.payload);
    case types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_ERROR:
      return undoAssignment(state, action.payload);
    case types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_SUCCESS:
      // The maps already show the change, so success only lifts the blocks, and it does so for all
      // frames at once.
      return { ...state, framePreventPlaylistAssignChange: {} };
    case types.RESET_REQUEST_STATE: {
      // After a reset no answer is awaited: the name still being asked for becomes the lost one,
      // or an earlier lost name stays. The blocks go too, or lists of those frames would be
      // ignored from then on.
      const lostName = state.askedName ?? state.lostName;
      return { ...state, framePreventPlaylistAssignChange: {}, askedName: undefined, lostName };
    }

    case types.GET_TV_SESSIONS_SUCCESS:
      return foldTvSessions(state, action.payload);
    case types.GET_TV_SESSION_SETTINGS_SUCCESS:
      return foldTvSettings(state, action.payload.tvLoginToken, action.payload.settings);
    case types.SET_TV_SETTINGS:
      return changeCastOption(state, action.payload);
    case types.LINK_PLAYLIST_TO_TV_SUCCESS:
      return startSession(state, action.payload);
    case types.QUIT_TV_SESSION_SUCCESS:
      return endSession(state, action.payload);

    case types.LOGOUT_SUCCESS:
      // Returns the shared initial object, so playlists, contents and cast sessions of one account
      // cannot reach the next.
      return initialState;
    default:
      // Actions meant for other reducers must give back the same instance, or each of them would
      // look like a change here.
      return state;
  }
}
