import type { LikeableSlide } from '@/core/payloads/viewerPayloads';
import { mediaItemIdOf } from '@/core/playlists/mediaItemIdOf';
import type { AlbumPicture } from '@/core/records/albumRecords';
import type {
  AlbumLikesResponse,
  PlaylistLikesResponse,
  SocialNamesResponse,
} from '@/core/records/socialRecords';
import type { CallApi } from './callApi';
import { escapeText } from './escapePath';
import { requireRecord, wrapped } from './failures';

type Pictures = Pick<AlbumPicture, 'id'>[];

const LIKE = '/v3/social-data/like/';
const UNLIKE = '/v3/social-data/unlike';

const listed = (name: string, ids: (string | number)[] = []) =>
  ids.length > 0 ? `?${name}=${ids.map(escapeText).join(',')}` : '';

/** A refused like fails with the service's response as it came: the viewers read its reason. */
export const createSocialDataMember = (callApi: CallApi) => {
  const changePlaylist = (path: string) => (token: string, playlistId: number, slides: LikeableSlide[]) =>
    callApi('POST', path, { token, data: { playlistId, mediaItemIds: slides.map(mediaItemIdOf) } });
  const changeAlbum = (path: string) => (token: string, pictures: Pictures) =>
    callApi('POST', path, { token, data: { pictureIds: pictures.map(({ id }) => id) } });

  return {
    getPlaylistLikes: (token: string, playlistId: number, slides?: LikeableSlide[]) =>
      callApi<PlaylistLikesResponse>(
        'GET',
        `/v3/social-data/playlist/${playlistId}${listed('mediaItemIds', slides?.map(mediaItemIdOf))}`,
        { token },
      )
        .then(requireRecord)
        .catch(wrapped),
    getAlbumLikes: (token: string, pictures?: Pictures) =>
      callApi<AlbumLikesResponse>(
        'GET',
        `/v3/social-data/album${listed(
          'pictureIds',
          pictures?.map(({ id }) => id),
        )}`,
        { token },
      )
        .then(requireRecord)
        .catch(wrapped),
    getSocialNames: (token: string) =>
      callApi<SocialNamesResponse>('GET', '/v3/social-data/friends', { token })
        .then(requireRecord)
        .catch(wrapped),
    likePlaylistContent: changePlaylist(LIKE),
    unlikePlaylistContent: changePlaylist(UNLIKE),
    likeAlbumContent: changeAlbum(LIKE),
    unlikeAlbumContent: changeAlbum(UNLIKE),
  };
};
