import { GOOGLE_LIBRARY } from '@/core/playlists/playlistConstants';
import type {
  PhotoSourceCollection,
  PhotoSourcePage,
  SourceMediaItem,
} from '@/core/records/photoSourceRecords';
import { GOOGLE_CATEGORIES } from '@/core/upload/googleCategories';
import { config } from '@/platform/appConfig';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';

const PAGE_SIZE = 50;

interface SearchResponse {
  mediaItems?: SourceMediaItem[];
  nextPageToken?: string;
}

type AlbumsResponse = Record<'albums' | 'sharedAlbums', PhotoSourceCollection[] | undefined> & {
  nextPageToken?: string;
};

const isValidContent = ({ mimeType = '' }: SourceMediaItem) => /image\/(heif|jpeg|png)/.test(mimeType);

/** A page without any item is an empty record. */
function toPage(
  id: string,
  title: string,
  { mediaItems = [], nextPageToken = '' }: SearchResponse,
): PhotoSourcePage {
  if (mediaItems.length === 0) return {};
  return {
    title: title.charAt(0) + title.slice(1).toLowerCase(),
    id,
    mediaItems: mediaItems.filter(isValidContent),
    coverPhotoBaseUrl: mediaItems[0]?.baseUrl ?? undefined,
    nextPageToken,
  };
}

/** The number of items is known only once there is no further page. */
function withCount(page: PhotoSourcePage, count = 0): PhotoSourcePage {
  return page.mediaItems ? { ...page, mediaItemsCount: page.nextPageToken ? null : count } : page;
}

function joinAlbums(shared: PhotoSourceCollection[], own: PhotoSourceCollection[]) {
  const sharedIds = new Set(shared.map(({ id }) => id));
  return [...shared, ...own.filter(({ id }) => !sharedIds.has(id))]
    .filter(({ title }) => title)
    .sort(({ title: a = '' }, { title: b = '' }) => (a < b ? -1 : Number(a > b)));
}

export const createGoogleMember = (callApi: CallApi) => {
  const baseUrl = config.urls.googlePhotosApi;

  async function readAlbums(token: string, list: 'albums' | 'sharedAlbums', pageSize: number) {
    const albums: PhotoSourceCollection[] = [];
    let pageToken: string | undefined;
    do {
      const params = { pageSize, ...(pageToken ? { pageToken } : {}) };
      const response = await callApi<AlbumsResponse>('GET', path`/v1/${list}`, { token, params, baseUrl });
      albums.push(...(response[list] ?? []));
      pageToken = response.nextPageToken;
    } while (pageToken);
    return albums;
  }

  const search = (token: string, data: object) =>
    callApi<SearchResponse>('POST', path`/v1/mediaItems:search`, { token, data, baseUrl });

  // This search names its fields in snake case, the one by album in camel case; the source knows both.
  const searchLibrary = (token: string, pageToken: string, pageSize: number, category?: string) =>
    search(token, {
      pageToken,
      page_size: pageSize,
      filters: {
        mediaTypeFilter: { mediaTypes: ['PHOTO'] },
        ...(category ? { content_filter: { included_content_categories: [category] } } : {}),
      },
    });

  async function readCollection(token: string, id: string, pageToken: string, pageSize: number) {
    const isCategory = GOOGLE_CATEGORIES.includes(id);
    const source = isCategory
      ? { filters: { contentFilter: { includedContentCategories: [id] } } }
      : { albumId: id };
    const response = await search(token, { pageToken, pageSize, ...source });
    return withCount(toPage(id, isCategory ? id : '', response), response.mediaItems?.length);
  }

  return {
    /** Own and shared albums in one list by title. */
    getAlbums: async (token: string, pageSize = PAGE_SIZE) => {
      const [own, shared] = await Promise.all([
        readAlbums(token, 'albums', pageSize),
        readAlbums(token, 'sharedAlbums', pageSize),
      ]).catch(wrapped);
      return joinAlbums(
        shared.map(album => ({ ...album, shared: true })),
        own,
      );
    },
    /** The first page of every category that has photos. */
    getCategories: async (token: string, pageToken = '', pageSize = PAGE_SIZE) => {
      const pages = await Promise.all(
        GOOGLE_CATEGORIES.map(async category =>
          toPage(category, category, await searchLibrary(token, pageToken, pageSize, category)),
        ),
      ).catch(wrapped);
      return pages.filter(page => page.mediaItems);
    },
    getPhotoLibrary: async (token: string, pageToken = '', pageSize = PAGE_SIZE) => {
      const response = await searchLibrary(token, pageToken, pageSize).catch(wrapped);
      const page = toPage(GOOGLE_LIBRARY, GOOGLE_LIBRARY, response);
      return withCount(page, page.mediaItems?.length);
    },
    getGoogleAlbumContent: (token: string, albumId: string, pageToken = '', pageSize = PAGE_SIZE) =>
      readCollection(token, albumId, pageToken, pageSize).catch(wrapped),
    getGoogleCategoriesContent: (token: string, category: string, pageToken = '', pageSize = PAGE_SIZE) =>
      readCollection(token, category, pageToken, pageSize).catch(wrapped),
  };
};
