/*
 * Turns a route's parameters into the collection in the state that they name and into the action
 * that fetches a page of it, and turns the items of such a collection into picks. The source is
 * tested before the collection's type, and a source that matches no branch gives an empty
 * collection or no request instead of an error.
 */
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { PhotoSourceCollection, SourceMediaItem } from '@/core/records/photoSourceRecords';
import type { SocialAlbumParams } from '@/navigation/params/uploadRouteParams';
import type { RootState } from '@/state/rootState';

const MOST_OF_LIBRARY = 1000;

/**
 * One shared object, so that a selector returns the same reference each time; a new `{}` per call
 * would make `useSelector` re-render after every action.
 */
const unknown: PhotoSourceCollection = {};

/** The collection that a route names, as far as it is loaded. */
export function selectCollection(
  { google, facebook, instagram }: Pick<RootState, 'google' | 'facebook' | 'instagram'>,
  { source, collection, albumId }: SocialAlbumParams,
): PhotoSourceCollection {
  const among = (list: PhotoSourceCollection[]) => list.find(({ id }) => id === albumId) ?? unknown;
  const type = collection?.type;
  if (source === 'instagram') return instagram.media;
  if (source === 'facebook') return among(type === 'album' ? facebook.albums : facebook.photos);
  if (source !== 'google') return unknown;
  if (type === 'album') return among(google.albums);
  return type === 'category' ? among(google.categories) : google.allPhotos;
}

/**
 * The cap is tested between pages, not within one: a library of 990 items still asks, and a page
 * of 50 then leaves it at 1040. Without a token the answer is false whatever the count.
 */
export const hasMorePages = ({ type, nextPageToken, mediaItems = [] }: PhotoSourceCollection) =>
  !!nextPageToken && (type !== 'allPhotos' || mediaItems.length < MOST_OF_LIBRARY);

/** The request for one page, without a token for the first; none where that page came with the source's list. */
export function pageRequest(
  { source, collection, albumId = '' }: SocialAlbumParams,
  pageToken: string | undefined,
  callbacks: Callbacks,
): Action | undefined {
  const page = { pageToken, ...callbacks };
  const type = collection?.type;
  if (source === 'instagram') return { type: types.GET_INSTAGRAM_MEDIA_ITEMS, payload: callbacks };
  if (source === 'facebook' && type === 'album') {
    return { type: types.GET_FACEBOOK_ALBUM_CONTENT, payload: { albumId, ...page } };
  }
  // Facebook's photos outside an album end here too, without a request.
  if (source !== 'google') return undefined;
  if (type === 'album') return { type: types.GET_GOOGLE_ALBUM_CONTENT, payload: { albumId, ...page } };
  if (type !== 'category') return { type: types.GET_GOOGLE_PHOTOS_CONTENT, payload: page };
  return pageToken
    ? { type: types.GET_GOOGLE_CATEGORIES_CONTENT, payload: { category: albumId, ...page } }
    : undefined;
}

/** An item of any source in the form of a pick, which the service will fetch by its URL. */
export function toSocialAsset(item: SourceMediaItem, index: number): PickedAsset {
  // `||` also passes over empty names and a width of 0 or `NaN`, which is what `Number` makes of a
  // missing one; `??` would keep them.
  const { id, mimeType, mediaMetadata } = item;
  const url = item.baseUrl ?? '';
  const file = item.filename || item.name || id;
  return {
    id,
    uri: url,
    url,
    width: Number(mediaMetadata?.width) || item.width,
    height: Number(mediaMetadata?.height) || item.height,
    file,
    fileName: file,
    timestamp: mediaMetadata?.creationTime ?? item.created_time,
    type: mimeType === 'image/jpeg' ? 'image' : mimeType,
    source: 'SocialPhotos',
    index,
  };
}
