/*
 * Reads albums and photos from the Facebook and Instagram graph APIs and brings them into the
 * shapes that the photo sources use. The members build on `read`, which sets the base URL for each
 * request, since the two services have different hosts. Missing lists become empty ones, and
 * failures leave through `wrapped`.
 */
import type {
  FacebookAlbum,
  FacebookAlbums,
  InstagramMedia,
  PhotoSourcePage,
  SourceMediaItem,
} from '@/core/records/photoSourceRecords';
import { facebookMediaItem } from '@/core/upload/facebookMediaItem';
import { config } from '@/platform/appConfig';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { type Path, path } from './path';

const PHOTO_FIELDS = 'name,picture,images,height,width,created_time';
const CHILD_FIELDS = 'id,media_type,media_url,permalink,thumbnail_url,timestamp,username';
/**
 * Replaces the first `id,` only, which gives `id,caption,media_type,…`. `CHILD_FIELDS` must
 * therefore go on starting with `id,`, or the caption is lost or lands elsewhere.
 */
const MEDIA_FIELDS = CHILD_FIELDS.replace('id,', 'id,caption,');

interface GraphResponse<Item> {
  data?: Item[];
  paging?: { cursors?: { after?: string } };
}

export const createFacebookMember = (callApi: CallApi) => {
  const read = <Item>(baseUrl: string, token: string, path: Path, params: object) =>
    callApi<GraphResponse<Item>>('GET', path, { token, params, baseUrl });

  const readPhotos = (token: string, kind: 'uploaded' | 'tagged') =>
    read<SourceMediaItem>(config.urls.facebookGraphApi, token, path`/me/photos/${kind}`, {
      graphApiFields: PHOTO_FIELDS,
      limit: 300,
    });

  const readInstagram = (token: string, path: Path, graphApiFields: string) =>
    read<SourceMediaItem>(config.urls.instagramGraphApi, token, path, { graphApiFields, limit: 300 });

  // Lists single images together with those inside carousels. A carousel arrives as one item
  // without its pictures, so its children take a second round of requests.
  async function readInstagramImages(token: string): Promise<InstagramMedia | []> {
    const response = await readInstagram(token, path`/me/media`, MEDIA_FIELDS);
    const media = response.data ?? [];
    if (media.length === 0) return [];
    const carousels = media.filter(item => item.media_type === 'CAROUSEL_ALBUM');
    // The children are read in parallel; if one carousel fails, the whole listing fails.
    const children = await Promise.all(
      carousels.map(({ id }) => readInstagram(token, path`/${id}/children`, CHILD_FIELDS)),
    );
    const data = [...media, ...children.flatMap(child => child.data ?? [])];
    // Filtering after the merge drops videos and the carousel entries themselves. An image, a
    // video and a carousel of two images and a video give three items, the carousel's two last.
    // The other fields of the first response, paging included, are kept.
    return { ...response, data: data.filter(item => item.media_type === 'IMAGE') };
  }

  return {
    /** The albums, and the photos that the user uploaded or is tagged in. */
    getAlbums: async (token: string, _userId?: string): Promise<FacebookAlbums> => {
      // The three reads do not depend on each other and run together; the first failure rejects
      // them all.
      const [albums, uploaded, tagged] = await Promise.all([
        read<FacebookAlbum>(config.urls.facebookGraphApi, token, path`/me/albums`, {
          graphApiFields: 'name,id,photos,picture,count',
        }),
        readPhotos(token, 'uploaded'),
        readPhotos(token, 'tagged'),
      ]).catch(wrapped);
      return {
        albums: albums.data ?? [],
        photos: { uploaded: uploaded.data ?? [], tagged: tagged.data ?? [] },
      };
    },
    /** An album without further photos answers an empty record. */
    getFacebookAlbumContent: async (token: string, albumId: string, after = ''): Promise<PhotoSourcePage> => {
      const params = { limit: 50, after, graphApiFields: PHOTO_FIELDS };
      const { data = [], paging } = await read<SourceMediaItem>(
        config.urls.facebookGraphApi,
        token,
        path`/${albumId}/photos`,
        params,
      ).catch(wrapped);
      // A missing `data` counts as an empty list through the default above, so it ends here too.
      if (data.length === 0) return {};
      // `nextPageToken` goes back in as `after` to read the following page of up to 50 photos; it
      // is empty when the response names no cursor.
      return {
        id: albumId,
        mediaItems: data.map(facebookMediaItem),
        nextPageToken: paging?.cursors?.after ?? '',
      };
    },
    getInstagramMediaItems: (token: string) => readInstagramImages(token).catch(wrapped),
  };
};
