/*
 * Ties the name of each album action to the type of its payload, so that whoever sends an action
 * and whoever handles it agree on one shape. A request carries its callbacks beside its data; the
 * matching success and error entries carry plain results without callbacks. The album id links the
 * outcome to its request.
 */
import type { Album, AlbumPicture } from '@/core/records/albumRecords';
import type { Callbacks, ErrorPayload } from '../action';

/**
 * The id is optional, so a handler must cope with a failure that names no album.
 */
type AlbumError = { albumId?: number } & ErrorPayload;

export interface AlbumsPayloads {
  /**
   * May be sent without a payload, so the payload itself has to be checked before its callbacks
   * are read.
   */
  GET_ALBUMS: Callbacks | undefined;
  GET_ALBUMS_SUCCESS: { albums: Album[] };
  GET_ALBUMS_ERROR: ErrorPayload;
  GET_ALBUM: { albumId: number };
  /**
   * The album can be absent although the request succeeded; the id still tells which one was asked
   * for.
   */
  GET_ALBUM_SUCCESS: { albumId: number; album?: Album };
  GET_ALBUM_ERROR: AlbumError;
  GET_ALBUM_CONTENT: { albumId: number; page?: number; numPerPage?: number } & Callbacks<{
    content: AlbumPicture[];
    page?: number;
  }>;
  GET_ALBUM_CONTENT_SUCCESS: { albumId: number; content: AlbumPicture[]; page?: number };
  GET_ALBUM_CONTENT_ERROR: AlbumError;
  CREATE_ALBUM: { name: string } & Callbacks;
  CREATE_ALBUM_SUCCESS: { album: Album };
  CREATE_ALBUM_ERROR: ErrorPayload;
  RENAME_ALBUM: { albumId: number; name: string } & Callbacks;
  RENAME_ALBUM_SUCCESS: { albumId: number; name: string };
  RENAME_ALBUM_ERROR: AlbumError;
  DELETE_ALBUM: { albumId: number } & Callbacks;
  DELETE_ALBUM_SUCCESS: { albumId: number };
  /**
   * Differs from the rename failure in that its type has no album id, so a handler cannot tell
   * from it which album is concerned.
   */
  DELETE_ALBUM_ERROR: ErrorPayload;
  DELETE_ALBUM_CONTENT: { albumId: number; itemIds: number[] } & Callbacks;
  DELETE_ALBUM_CONTENT_SUCCESS: { albumId: number; itemIds: number[] };
  DELETE_ALBUM_CONTENT_ERROR: AlbumError;
  UPDATE_CONTENT_CAPTION: { albumId: number; itemId: number; caption?: string } & Callbacks<{
    albumId: number;
    itemId: number;
    caption?: string;
  }>;
  UPDATE_CONTENT_CAPTION_SUCCESS: { albumId: number; itemId: number; caption?: string };
  UPDATE_CONTENT_CAPTION_ERROR: AlbumError;
  /** A list that the action does not carry stays as it is. */
  SET_SELECTED_ALBUM_CONTENT: { tempSelectedContents?: AlbumPicture[]; selectedContents?: AlbumPicture[] };
}
