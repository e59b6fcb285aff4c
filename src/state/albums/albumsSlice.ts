import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { DEFAULT_ALBUM_NAME, DEFAULT_ALBUM_TYPE } from '@/core/commonConstants';
import type { Album, AlbumMeta, AlbumPicture } from '@/core/records/albumRecords';
import type { RequestMeta } from '@/core/records/requestMeta';
import { keepUnchangedList } from '../keepUnchanged';
import { updateItemInArray } from '../sliceHelpers';
import { addPage, removePictures } from './albumPages';

export interface AlbumsState {
  albums: Album[];
  /** Ticked while browsing an album in a picker … */
  tempSelectedContents: AlbumPicture[];
  /** … and confirmed. */
  selectedContents: AlbumPicture[];
  /** 0 when the user has no default upload album. */
  defaultAlbumId: number;
  meta: RequestMeta;
}

const loading: RequestMeta = { loading: true, error: '' };
const settled: RequestMeta = { loading: false, error: '' };

export const initialState: AlbumsState = {
  albums: [],
  tempSelectedContents: [],
  selectedContents: [],
  defaultAlbumId: 0,
  meta: settled,
};

const withMeta = (album: Album, meta: Partial<AlbumMeta>): Album => ({
  ...album,
  meta: { ...settled, ...album.meta, ...meta },
});

/** A fetched album takes the service's fields and keeps what was loaded on the phone. */
const mergeAlbums = (held: Album[], fetched: Album[]): Album[] =>
  fetched.map(album => ({ ...held.find(({ id }) => id === album.id), ...album }));

const descending = (a: string | number, b: string | number) => (a === b ? 0 : a < b ? 1 : -1);

/** The user's own albums before those that are filled by e-mail, and the newest first. */
export const byTypeAndAge = (a: Album, b: Album) => descending(a.type, b.type) || descending(a.id, b.id);

function processAlbums(state: AlbumsState, merged: Album[]): AlbumsState {
  const defaultAlbum = merged.find(
    ({ name, type }) => name === DEFAULT_ALBUM_NAME && type === DEFAULT_ALBUM_TYPE,
  );
  const albums = merged.map(album => withMeta(album, settled)).sort(byTypeAndAge);
  return {
    ...state,
    albums: keepUnchangedList(state.albums, albums, ({ id }) => id),
    defaultAlbumId: defaultAlbum?.id ?? 0,
    meta: settled,
  };
}

function changeAlbum(state: AlbumsState, albumId: number | undefined, change: (album: Album) => Album) {
  const albums = updateItemInArray(state.albums, 'id', albumId as number, change);
  return albums === state.albums ? state : { ...state, albums };
}

function withNoneLoading(state: AlbumsState): AlbumsState {
  if (!state.albums.some(({ meta }) => meta?.loading)) return state;
  return {
    ...state,
    albums: state.albums.map(album => (album.meta?.loading ? withMeta(album, settled) : album)),
  };
}

export function albums(state: AlbumsState = initialState, action: Action): AlbumsState {
  switch (action.type) {
    case types.GET_ALBUMS:
    case types.CREATE_ALBUM:
    case types.DELETE_ALBUM:
    case types.GET_ALBUM_LIST:
      return { ...state, meta: loading };
    case types.GET_ALBUMS_SUCCESS:
      return processAlbums(state, mergeAlbums(state.albums, action.payload.albums));
    case types.GET_ALBUM_LIST_SUCCESS:
    case types.GET_ALBUM_LIST_ERROR:
      return { ...state, meta: settled };
    case types.GET_ALBUMS_ERROR:
    case types.CREATE_ALBUM_ERROR:
    case types.DELETE_ALBUM_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };
    case types.CREATE_ALBUM_SUCCESS:
      return {
        ...state,
        albums: [{ ...action.payload.album, meta: settled }, ...state.albums],
        meta: settled,
      };
    case types.DELETE_ALBUM_SUCCESS: {
      const { albumId } = action.payload;
      return { ...state, albums: state.albums.filter(({ id }) => id !== albumId), meta: settled };
    }

    // A request for a page cancels the one before, whichever album that was for; nor does one outlive the process.
    case types.GET_ALBUM_CONTENT:
      return changeAlbum(withNoneLoading(state), action.payload.albumId, album => withMeta(album, loading));
    case types.RESET_REQUEST_STATE:
      return withNoneLoading(state);
    case types.GET_ALBUM:
    case types.RENAME_ALBUM:
    case types.DELETE_ALBUM_CONTENT:
    case types.UPDATE_CONTENT_CAPTION:
      return changeAlbum(state, action.payload.albumId, album => withMeta(album, loading));
    case types.GET_ALBUM_ERROR:
    case types.GET_ALBUM_CONTENT_ERROR:
    case types.RENAME_ALBUM_ERROR:
    case types.DELETE_ALBUM_CONTENT_ERROR:
    case types.UPDATE_CONTENT_CAPTION_ERROR: {
      const { albumId, error } = action.payload;
      return changeAlbum(state, albumId, album => withMeta(album, { loading: false, error }));
    }
    case types.GET_ALBUM_SUCCESS: {
      const { albumId, album: fetched } = action.payload;
      return changeAlbum(state, albumId, album => ({ ...album, ...fetched }));
    }
    case types.GET_ALBUM_CONTENT_SUCCESS: {
      const { albumId, content, page } = action.payload;
      return changeAlbum(state, albumId, album => withMeta(addPage(album, content, page), settled));
    }
    case types.RENAME_ALBUM_SUCCESS: {
      const { albumId, name } = action.payload;
      return changeAlbum(state, albumId, album => withMeta({ ...album, name }, settled));
    }
    case types.DELETE_ALBUM_CONTENT_SUCCESS: {
      const { albumId, itemIds } = action.payload;
      return changeAlbum(state, albumId, album => withMeta(removePictures(album, itemIds), settled));
    }
    case types.UPDATE_CONTENT_CAPTION_SUCCESS: {
      const { albumId, itemId, caption } = action.payload;
      return changeAlbum(state, albumId, album => {
        const content =
          album.content &&
          updateItemInArray(album.content, 'id', itemId, picture => ({ ...picture, caption }));
        return withMeta({ ...album, content }, settled);
      });
    }

    case types.SET_SELECTED_ALBUM_CONTENT: {
      const { tempSelectedContents, selectedContents } = action.payload;
      return {
        ...state,
        tempSelectedContents: tempSelectedContents ?? state.tempSelectedContents,
        selectedContents: selectedContents ?? state.selectedContents,
      };
    }
    case types.UPLOAD_STARTED: {
      const { albumId = 0 } = action.payload;
      return albumId < 1 ? state : changeAlbum(state, albumId, album => withMeta(album, { uploading: true }));
    }
    case types.UPLOAD_SUCCESS:
    case types.UPLOAD_ITEMS_ERROR:
    case types.UPLOAD_ALL_CANCELLED:
      return { ...state, albums: state.albums.map(album => withMeta(album, { uploading: false })) };
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
