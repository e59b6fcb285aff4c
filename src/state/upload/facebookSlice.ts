import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type {
  FacebookAlbum,
  FacebookAuth,
  PhotoSourceCollection,
  SourceMediaItem,
} from '@/core/records/photoSourceRecords';
import { facebookMediaItem } from '@/core/upload/facebookMediaItem';
import { updateItemInArray } from '../sliceHelpers';
import { mergePage } from './mergePage';

export interface FacebookState {
  /** Empty while no Facebook account is connected. */
  auth: FacebookAuth;
  /** The groups "Uploaded" and "Tagged", as far as they have photos. */
  photos: PhotoSourceCollection[];
  albums: PhotoSourceCollection[];
  meta: { loading: { albums: boolean; photos: boolean } };
}

const loading = (isLoading: boolean) => ({ loading: { albums: isLoading, photos: isLoading } });

export const initialState: FacebookState = { auth: {}, photos: [], albums: [], meta: loading(false) };

/** Covers come from the pictures themselves: a URL made for the purpose would carry the access token. */
const createPhotosObject = (title: string, photos: SourceMediaItem[]): PhotoSourceCollection => ({
  title,
  id: title.toUpperCase(),
  type: 'photos',
  mediaItems: photos.map(facebookMediaItem),
  coverPhotoBaseUrl: photos[0]?.picture,
  mediaItemsCount: photos.length,
});

const toCollection = (album: FacebookAlbum): PhotoSourceCollection => ({
  ...album,
  title: album.name,
  type: 'album',
  coverPhotoBaseUrl: album.picture?.data?.url,
  mediaItemsCount: album.count,
  mediaItems: [],
  nextPageToken: '',
});

export function facebook(state: FacebookState = initialState, action: Action): FacebookState {
  switch (action.type) {
    case types.SET_FACEBOOK_INFO:
      return { ...state, auth: action.payload };
    case types.GET_FACEBOOK_ALBUMS:
      return { ...state, meta: loading(true) };
    case types.GET_FACEBOOK_ALBUMS_ERROR:
      return { ...state, meta: loading(false) };
    case types.GET_FACEBOOK_ALBUMS_SUCCESS: {
      const { albums = [], photos } = action.payload;
      const groups = [
        createPhotosObject('Uploaded', photos.uploaded),
        createPhotosObject('Tagged', photos.tagged),
      ];
      return {
        ...state,
        albums: albums.filter(album => album.photos?.data?.length).map(toCollection),
        photos: groups.filter(group => group.mediaItemsCount),
        meta: loading(false),
      };
    }
    case types.GET_FACEBOOK_ALBUM_CONTENT_SUCCESS: {
      const page = action.payload;
      const albums = updateItemInArray(state.albums, 'id', page.id, album => mergePage(album, page));
      return albums === state.albums ? state : { ...state, albums };
    }
    case types.LOGOUT_FROM_FACEBOOK:
    case types.LOGOUT_FROM_FACEBOOK_ERROR:
    case types.GET_FACEBOOK_TOKEN_ERROR:
    case types.LOGOUT:
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
