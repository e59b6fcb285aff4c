/*
 * Turns calls about playlists into requests to the service and brings the answers into the form
 * the application works with. Everything goes through the `callApi` passed in, and the requests
 * for casting are spread into the same object, so callers see one flat member. Both reads of a
 * playlist's content share `readPage`, while several changes drop the answer and resolve to
 * `true`. Failures go through `wrapped`, which gives callers an error with the service's message.
 * Nothing is kept between calls, so the token comes as an argument.
 */
import { GOOGLE_LIBRARY, NORMAL, type PlaylistSort } from '@/core/playlists/playlistConstants';
import { parsePlaylist } from '@/core/playlists/playlistFeatures';
import type {
  AssignedPlaylistsResponse,
  DynamicPlaylistRequest,
  DynamicPlaylistsResponse,
  Playlist,
  PlaylistContentPage,
} from '@/core/records/playlistRecords';
import { config } from '@/platform/appConfig';
import type { CallApi } from './callApi';
import { createCastRequests } from './castRequests';
import { requireRecord, wrapped } from './failures';
import { type Path, path } from './path';
import { requirePlaylists, slidesOf } from './recordLists';

const done = () => true;

/**
 * It takes both values or neither. The test is for `undefined` and not for a falsy value, because
 * offset 0 is the first page: 0 and 50 give `?offset=0&size=50`, while 50 without a size gives no
 * query.
 */
const paging = (offset?: number, size?: number) =>
  offset === undefined || size === undefined ? '' : path`?offset=${offset}&size=${size}`;

/** Exactly one source: the whole library, one content category, or one album. */
function googleSource({ categoryId, albumId }: DynamicPlaylistRequest) {
  // Has to come before the general case below, which would send the library's name as if it were a
  // content category. An `albumId` given along with a category is ignored.
  if (categoryId === GOOGLE_LIBRARY) return { filters: { mediaTypeFilter: { mediaTypes: ['PHOTO'] } } };
  if (!categoryId) return { albumId };
  return { filters: { contentFilter: { includedContentCategories: [categoryId] } } };
}

export const createPlaylistsMember = (callApi: CallApi) => {
  // Success and failure handlers sit in the same `then`, so `wrapped` sees a failed request but
  // not an exception thrown while the page is reshaped.
  const readPage = (token: string, path: Path) =>
    callApi<PlaylistContentPage>('GET', path, { token }).then((page): PlaylistContentPage => {
      // The service uses either name. `??` keeps a count of 0, and the result is stored under both
      // `pictureCount` and `count`, so a `picture_count` of 4 gives 4 in each.
      const count = page.pictureCount ?? page.picture_count;
      // A page without slides keeps them undefined, whereas `slidesOf` would make an empty list of
      // them. The spread comes first so that the cleaned fields replace the raw ones.
      return { ...page, slides: page.slides && slidesOf(page.slides), pictureCount: count, count };
    }, wrapped);

  return {
    ...createCastRequests(callApi),

    // `catch` follows the check, so an answer that is not a list is handled like a refused
    // request.
    getPlaylists: (token: string) =>
      callApi<Playlist[]>('GET', path`/v6/playlists/`, { token }).then(requirePlaylists).catch(wrapped),
    getPlaylistContent: (token: string, playlistId: number, offset?: number, size?: number) =>
      readPage(token, path`/v4/playlists/${playlistId}${paging(offset, size)}`),
    // The frame id comes last, so callers without paging have to pass `undefined` twice before it.
    getFramePlaylistContent: (
      token: string,
      playlistId: number,
      offset: number | undefined,
      size: number | undefined,
      frameId: number,
    ) =>
      readPage(
        token,
        path`/v3/shared-frames/${frameId}/playlists/${playlistId}/slides${paging(offset, size)}`,
      ),
    getDynamicPlaylists: (token: string) =>
      callApi<DynamicPlaylistsResponse>('GET', path`/v1/dynamic-playlists/`, { token })
        .then(requireRecord)
        .catch(wrapped),
    getAssignedPlaylists: (token: string, itemId: number) =>
      callApi<AssignedPlaylistsResponse>('GET', path`/v3/picture/assigned?id=${itemId}`, {
        token,
      }).catch(wrapped),

    // The record is put together here from the given name, and the answer adds nothing but the id.
    // An answer without one gives id 0, which therefore does not identify a stored playlist.
    createPlaylist: (token: string, name: string) =>
      callApi<{ playlistId?: number } | undefined>('POST', path`/v3/playlists`, {
        token,
        data: { name },
      }).then(
        response =>
          parsePlaylist({
            id: response?.playlistId || 0,
            name,
            type: NORMAL,
            picture_count: 0,
            on_frames: [],
          }),
        wrapped,
      ),
    createDynamicPlaylist: (token: string, request: DynamicPlaylistRequest & { account?: string }) => {
      // `categoryId` and `albumId` are not picked here, because they reach the body only in the
      // form `googleSource` gives them.
      const { name, account, playlistName, size } = request;
      return callApi<{ playlistId: number }>('POST', path`/d/google-photos/playlist/`, {
        token,
        // The only request below "/d/" that the service wants as JSON.
        headers: { 'content-type': 'application/json' },
        data: { name, account, playlistName, size, ...googleSource(request) },
      }).catch(wrapped);
    },
    createEmailAndFavorites: (token: string) =>
      callApi('POST', path`/v3/users/resources/init`, { token }).catch(wrapped),
    renamePlaylist: (token: string, id: number, name: string) =>
      callApi('POST', path`/d/slideshow/rename/json/`, { token, data: { id, name } }).then(done, wrapped),
    deletePlaylist: (token: string, playlistId: number) =>
      callApi('DELETE', path`/v1/playlists/${playlistId}/`, { token }).then(done, wrapped),

    // The ids travel as JSON text inside one field: `['1:1']` is sent as the string `["1:1"]`, not
    // as an array.
    addContent: (token: string, playlistId: number, itemIds: string[]) =>
      callApi('POST', path`/d/slideshow/${playlistId}/photos/`, {
        token,
        data: { picture_ids: JSON.stringify(itemIds) },
      }).then(done, wrapped),
    // `delPhoto` is sent when true and left out otherwise, so false and undefined make the same
    // request.
    removeContent: (token: string, playlistId: number, ids: string[], delPhoto?: boolean) =>
      callApi('DELETE', path`/v3/playlists/${playlistId}/items`, {
        token,
        params: delPhoto ? { id: ids, delPhoto } : { id: ids },
      }).then(done, wrapped),
    changeSort: (token: string, playlistId: number, order: PlaylistSort) =>
      callApi('POST', path`/v3/playlists/${playlistId}/items/sort`, { token, data: { order } }).then(
        done,
        wrapped,
      ),
    updateContentSequence: (token: string, playlistId: number, items: string[], moveToIndex: number) =>
      callApi('POST', path`/v3/playlists/${playlistId}/items/seq`, {
        token,
        data: { items, moveToIndex },
      }).then(done, wrapped),
    /** Asks the upload monitor, which takes no token. */
    checkStatus: ({ trackerId }: { trackerId: string }) =>
      callApi<{ status?: string }>('GET', path`/tracker?id=${trackerId}`, {
        baseUrl: config.urls.uploadMonitorApi,
      }).catch(wrapped),
  };
};
