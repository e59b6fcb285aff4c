/*
 * Answers in the shape of the Google Photos API from the sample library: album lists, a media
 * search and a token check. The handlers test the outside token first, then pick albums or
 * pictures, cut a page with pageOf and map the records to Google's field names. A page token is
 * simply the position where the next page starts.
 */
import { listOf, textOf } from '../http/fields';
import { type Call, open, type Route } from '../http/routes';
import { describeScene, type SceneKind } from '../media/scenes';
import type { Picture } from '../world/records';
import { outsideAlbums, outsidePictures, outsideToken, pageOf, refusal, sizesOf } from './outsidePhotos';

const PAGE_SIZE = 50;

const categories: Record<string, SceneKind[]> = {
  CITYSCAPES: ['city'],
  FLOWERS: ['flowers', 'meadow'],
  GARDENS: ['flowers'],
  LANDSCAPES: ['mountains', 'lake', 'forest', 'dunes', 'autumn'],
  NIGHT: ['aurora', 'sunset'],
  TRAVEL: ['balloons', 'beach', 'city'],
};

/**
 * A category that the table does not list matches no picture, so such a search comes back empty. A
 * picture without a scene counts as scene 0.
 */
const ofCategory = (category: string) => (picture: Picture) =>
  categories[category]?.includes(describeScene(picture.scene ?? 0).kind) ?? false;

function mediaItem(origin: string, picture: Picture) {
  return {
    id: `google-${picture.id}`,
    baseUrl: sizesOf(origin, picture).preview,
    mimeType: 'image/jpeg',
    filename: picture.filename,
    mediaMetadata: {
      width: String(picture.width),
      height: String(picture.height),
      creationTime: new Date(picture.takenAt).toISOString(),
    },
  };
}

/**
 * One maker serves both lists: the name selects albums by their shared flag and is also the key
 * under which they are returned.
 */
const albums = (list: 'albums' | 'sharedAlbums') => (call: Call) => {
  if (!outsideToken(call)) return refusal(401, 'Request had invalid authentication credentials');
  const { world, query, origin } = call;
  const found = world.store(outsideAlbums).filter(({ shared }) => shared === (list === 'sharedAlbums'));
  const size = Number(query.get('pageSize')) || PAGE_SIZE;
  const { items, next } = pageOf(found, query.get('pageToken'), size);
  return {
    [list]: items.map(({ id, title, pictures }) => ({
      id,
      title,
      mediaItemsCount: String(pictures.length),
      ...(pictures[0] && { coverPhotoBaseUrl: sizesOf(origin, pictures[0]).thumbnail }),
    })),
    nextPageToken: next,
  };
};

type Filters = Record<string, Record<string, unknown> | undefined>;

/** Fields come in either spelling, as the real service takes them. */
function search(call: Call) {
  if (!outsideToken(call)) return refusal(401, 'Request had invalid authentication credentials');
  const { world, body, origin } = call;
  // Object turns a missing value into an empty object, so the lookups below need no check of their
  // own.
  const filters = Object(body.filters) as Filters;
  const content = filters.contentFilter?.includedContentCategories;
  // Only the first category counts: a request for NIGHT and TRAVEL is filtered by NIGHT alone.
  const category = listOf(content ?? filters.content_filter?.included_content_categories).map(textOf)[0];
  const album = world.store(outsideAlbums).find(({ id }) => id === body.albumId);
  // Only an id that was sent and not found is refused. Without an id the search covers the
  // pictures of all albums.
  if (body.albumId && !album) return refusal(404, 'Requested entity was not found.');
  const all = album?.pictures ?? outsidePictures(world);
  const found = category ? all.filter(ofCategory(category)) : all;
  const size = Number(body.pageSize ?? body.page_size) || PAGE_SIZE;
  // The category filter runs before paging, so positions count matching pictures. With the default
  // size an album of 64 gives 50 items and the token "50", then 14 items and no token.
  const { items, next } = pageOf(found, body.pageToken, size);
  return {
    ...(items.length > 0 && { mediaItems: items.map(picture => mediaItem(origin, picture)) }),
    nextPageToken: next,
  };
}

const HOST = '/google-photos-api/v1';

/**
 * The token check at the end of the list refuses a missing token and also one that contains
 * "expired", which lets a caller provoke that case.
 */
export const googleRoutes: Route[] = [
  open(`GET ${HOST}/albums`, albums('albums')),
  open(`GET ${HOST}/sharedAlbums`, albums('sharedAlbums')),
  open(`POST ${HOST}/mediaItems:search`, search),
  open('GET /google-token-info', call =>
    /expired|^$/.test(outsideToken(call)) ? refusal(400, 'Invalid Value') : { expires_in: '3599' },
  ),
];
