import type { PlaylistSort } from '@/core/playlists/playlistConstants';
import type { FrameRecord } from '@/core/records/frameRecords';
import type {
  AssignedPlaylistsResponse,
  DynamicPlaylistRequest,
  DynamicPlaylistsResponse,
  FrameAssignment,
  Playlist,
  PlaylistContentPage,
  PlaylistSlide,
} from '@/core/records/playlistRecords';
import type { Callbacks, ErrorPayload } from '../action';

export interface PlaylistPageRequest {
  playlistId: number;
  /** Without both of these the service answers with its own first page. */
  offset?: number;
  size?: number;
  /** Set when the playlist is read through a shared frame. */
  frameId?: number;
}

type PageCallbacks = Callbacks<{ playlist: PlaylistContentPage; frameId?: number; playlistId: number }>;

export interface PlaylistsPayloads {
  /** The key tells apart the refreshes of different screens; one without a key is never replaced. */
  GET_PLAYLISTS: Callbacks<{ playlists: Playlist[]; googleId?: string }> | undefined;
  GET_PLAYLISTS_RESOLVER: Callbacks<{ playlists: Playlist[]; googleId?: string }> | undefined;
  GET_PLAYLISTS_SUCCESS: { playlists?: Playlist[]; googleId?: string; userProfileId?: number };
  GET_PLAYLISTS_ERROR: ErrorPayload;
  GET_PLAYLISTS_BY_FRAME: { frameId: number };
  GET_MULTIPLE_PLAYLISTS: { selectedFrame?: unknown } & Callbacks;
  UPDATE_FRAME_LIST: { frames: FrameRecord[] | undefined };
  GET_MULTIPLE_PLAYLISTS_SUCCESS: { playlists: Playlist[]; frames: unknown; selectedFrame?: unknown };
  GET_MULTIPLE_PLAYLISTS_ERROR: ErrorPayload;
  GET_DYNAMIC_PLAYLISTS: Callbacks | undefined;
  GET_DYNAMIC_PLAYLISTS_SUCCESS: DynamicPlaylistsResponse;
  GET_DYNAMIC_PLAYLISTS_ERROR: ErrorPayload;
  /** Asks which playlists hold a picture, named by its database id. */
  GET_ASSIGNED_PLAYLISTS: { itemId: number } & Callbacks<{ assignedPlaylists: AssignedPlaylistsResponse }>;

  CREATE_PLAYLIST: { name: string } & Callbacks<{ playlist: Playlist }>;
  CREATE_PLAYLIST_SUCCESS: { playlist: Playlist };
  /** `lostName`: the album may have been made although no response came. */
  CREATE_PLAYLIST_ERROR: ErrorPayload & { lostName?: string | undefined };
  CREATE_DYNAMIC_PLAYLIST: DynamicPlaylistRequest & { frameIds?: number[] } & Callbacks<{
      playlistId: number;
      frameIds?: number[];
      name: string;
    }>;
  CREATE_DYNAMIC_PLAYLIST_SUCCESS: { playlistId: number; frameIds?: number[]; name: string };
  CREATE_DYNAMIC_PLAYLIST_ERROR: ErrorPayload & { lostName?: string | undefined };
  CREATE_EMAIL_AND_FAVORITES: Callbacks | undefined;
  RENAME_PLAYLIST: { playlistId: number; name: string } & Callbacks;
  RENAME_PLAYLIST_SUCCESS: { playlistId: number; name: string };
  RENAME_PLAYLIST_ERROR: ErrorPayload;
  DELETE_PLAYLIST: { playlistId: number } & Callbacks;
  DELETE_SHARED_PLAYLIST: { playlistId: number } & Callbacks;
  DELETE_PLAYLIST_SUCCESS: { playlistId: number };
  DELETE_PLAYLIST_ERROR: ErrorPayload;

  GET_PLAYLIST_CONTENT: PlaylistPageRequest & PageCallbacks;
  /** After news about a playlist: its first items. */
  GET_PLAYLIST_CONTENT_MINIFRAME: PlaylistPageRequest & PageCallbacks;
  GET_PLAYLIST_CONTENT_SUCCESS: {
    playlistId: number;
    frameId?: number;
    playlist?: PlaylistContentPage;
    startOffset?: number;
    endOffset?: number;
    /** Read because something has changed elsewhere, while somebody may be in the middle of the list. */
    isNews?: boolean;
  };
  GET_PLAYLIST_CONTENT_ERROR: { playlistId: number; frameId?: number } & ErrorPayload;
  GET_MULTIPLE_PLAYLISTS_CONTENTS: {
    playlistId: number;
    offset: number;
    limit: number;
    isPlaylistOwner?: boolean;
  } & Callbacks<number>;
  GET_MULTIPLE_PLAYLISTS_CONTENTS_SUCCESS: {
    playlistId: number;
    playlist: PlaylistContentPage;
    offset: number;
    limit: number;
    isPlaylistOwner?: boolean;
  };
  GET_MULTIPLE_PLAYLISTS_CONTENTS_ERROR: ErrorPayload;
  ADD_PLAYLIST_CONTENT: { playlistId: number; items: Pick<PlaylistSlide, 'uniqueHtmlId'>[] } & Callbacks;
  ADD_PLAYLIST_CONTENT_SUCCESS: { playlistId: number; itemIds: string[] };
  ADD_PLAYLIST_CONTENT_ERROR: { playlistId: number } & ErrorPayload;
  REMOVE_PLAYLIST_CONTENT: {
    playlistId: number;
    itemIds: string[];
    /** Deletes the pictures themselves, not only their place in this playlist. */
    delPhoto?: boolean;
    /** Chosen in the grid; otherwise one item from a viewer. */
    isMultiple?: boolean;
    selectAll?: boolean;
    /** Taken out of a select-all again. */
    unselectedItems?: Pick<PlaylistSlide, 'uniqueHtmlId'>[];
    /** What the screen has loaded. */
    slides?: PlaylistSlide[];
  } & Callbacks;
  REMOVE_PLAYLIST_CONTENT_SUCCESS: { playlistId: number; itemIds: string[] };
  REMOVE_PLAYLIST_CONTENT_ERROR: { playlistId: number } & ErrorPayload;
  SET_PLAYLIST_SORT: { playlistId: number; order: PlaylistSort } & Callbacks;
  SET_PLAYLIST_SORT_SUCCESS: { playlistId: number; playlist: PlaylistContentPage; order: PlaylistSort };
  SET_PLAYLIST_SORT_ERROR: { playlistId: number } & ErrorPayload;
  /** `items` is one contiguous stretch in its new order, `moveToIndex` where it begins in the playlist. */
  UPDATE_PLAYLIST_CONTENT_SEQ: { playlistId: number; items: string[]; moveToIndex: number } & Callbacks;
  UPDATE_PLAYLIST_CONTENT_SEQ_SUCCESS: {
    playlistId: number;
    playlist: PlaylistContentPage;
    items: string[];
    moveToIndex: number;
  };
  UPDATE_PLAYLIST_CONTENT_SEQ_ERROR: { playlistId: number } & ErrorPayload;
  CHECK_PLAYLIST_STATUS: { playlistId: number; trackerId: string } & Callbacks<{ status?: string }>;
  PLAYLIST_PROCESSING_DONE: { playlistId: number; trackerId: string };
  CHECK_PLAYLIST_PROCESSING_ERROR: ErrorPayload;

  /** Applied on the phone at once; the key names the frame and the playlist. */
  UPDATE_FRAME_PLAYLIST_ASSIGNMENT: FrameAssignment & Callbacks<unknown>;
  FRAME_PLAYLIST_ASSIGNMENT_MODIFY: FrameAssignment;
  UPDATE_FRAME_PLAYLIST_ASSIGNMENT_SUCCESS: FrameAssignment;
  UPDATE_FRAME_PLAYLIST_ASSIGNMENT_ERROR: FrameAssignment & ErrorPayload;
  GET_SHARED_FRAME_PLAYLISTS: { framePk: number } & Callbacks<{
    sharedFramePlaylists: Playlist[];
    framePk: number;
  }>;
  GET_SHARED_FRAME_PLAYLISTS_SUCCESS: { sharedFramePlaylists?: Playlist[]; framePk: number };
  GET_SHARED_FRAME_PLAYLISTS_ERROR: ErrorPayload;
}
