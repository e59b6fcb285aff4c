/*
 * Reads likes and names, and sends likes and their withdrawal, for playlists and albums. The four
 * changes come from two builders that differ in how they name the items, each used once with the
 * like address and once with the unlike address. Reads go through `requireRecord` and `wrapped`;
 * changes don't.
 */
import type { LikeableSlide } from '@/core/payloads/viewerPayloads';
import { mediaItemIdOf } from '@/core/playlists/mediaItemIdOf';
import type { AlbumPicture } from '@/core/records/albumRecords';
import type {
  AlbumLikesResponse,
  PlaylistLikesResponse,
  SocialNamesResponse,
} from '@/core/records/socialRecords';
import type { CallApi } from './callApi';
import { requireRecord, wrapped } from './failures';
import { type Path, path } from './path';

type Pictures = Pick<AlbumPicture, 'id'>[];

/**
 * The slash at the end belongs to this address and not to the one below, and the tests expect both
 * exactly so.
 */
const LIKE = path`/v3/social-data/like/`;
const UNLIKE = path`/v3/social-data/unlike`;

/**
 * A missing list and an empty one both give no query at all. The ids 8 and 9 under `pictureIds`
 * give `?pictureIds=8,9`.
 */
const listed = (name: string, ids: (string | number)[] = []) =>
  ids.length > 0 ? path`?${name}=${ids.join(',')}` : '';

/** A refused like fails with the service's response as it came: the viewers read its reason. */
export const createSocialDataMember = (callApi: CallApi) => {
  // Takes the address and returns the finished method. The parameter hides the imported `path`
  // tag, so no template can be built inside. Slides are sent by media item id: `11:5` goes out as
  // 11.
  const changePlaylist = (path: Path) => (token: string, playlistId: number, slides: LikeableSlide[]) =>
    callApi('POST', path, { token, data: { playlistId, mediaItemIds: slides.map(mediaItemIdOf) } });
  // Sends the ids alone, so callers can pass whole picture records.
  const changeAlbum = (path: Path) => (token: string, pictures: Pictures) =>
    callApi('POST', path, { token, data: { pictureIds: pictures.map(({ id }) => id) } });

  return {
    getPlaylistLikes: (token: string, playlistId: number, slides?: LikeableSlide[]) =>
      callApi<PlaylistLikesResponse>(
        'GET',
        path`/v3/social-data/playlist/${playlistId}${listed('mediaItemIds', slides?.map(mediaItemIdOf))}`,
        { token },
      )
        .then(requireRecord)
        .catch(wrapped),
    getAlbumLikes: (token: string, pictures?: Pictures) =>
      callApi<AlbumLikesResponse>(
        'GET',
        path`/v3/social-data/album${listed(
          'pictureIds',
          pictures?.map(({ id }) => id),
        )}`,
        { token },
      )
        .then(requireRecord)
        .catch(wrapped),
    getSocialNames: (token: string) =>
      callApi<SocialNamesResponse>('GET', path`/v3/social-data/friends`, { token })
        .then(requireRecord)
        .catch(wrapped),
    likePlaylistContent: changePlaylist(LIKE),
    unlikePlaylistContent: changePlaylist(UNLIKE),
    likeAlbumContent: changeAlbum(LIKE),
    unlikeAlbumContent: changeAlbum(UNLIKE),
  };
};
