import { EMAIL } from '@/core/commonConstants';
import { orientationToRotation } from '@/core/pictureRotation';
import type { Album, AlbumPicture } from '@/core/records/albumRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';
import { records, requireRecords } from './recordLists';

export interface ServiceAlbum {
  id: number;
  title?: string;
  album_type?: string;
  photo_count?: number;
  email?: string;
  dateCreated?: string | number;
  thumbs?: { src: string; orientation?: number }[];
  cover_urls?: { s3filename?: string }[];
}

const rotationOf = (orientation?: number) => orientationToRotation(orientation).rotation;

function parseAlbum(album: ServiceAlbum): Album {
  return {
    id: album.id,
    name: album.title ?? '',
    type: album.album_type ?? '',
    count: album.photo_count ?? 0,
    email: album.email,
    dateCreated: album.dateCreated,
    thumbs: (album.thumbs ?? [])
      .slice(0, 3)
      .map(({ src, orientation }) => ({ url: src, orientation, rotation: rotationOf(orientation) })),
    cover: album.cover_urls?.[0] ?? {},
    feature: {
      rename: album.album_type !== EMAIL,
      deleteContent: true,
      editContentCaption: true,
      downloadContent: true,
      showItemDetails: true,
    },
  };
}

function parsePicture(picture: AlbumPicture): AlbumPicture {
  const rotated = { ...picture, rotation: rotationOf(picture.orientation) };
  if (!picture.video) return rotated;
  const { url, duration_in_ms = 0 } = picture.video;
  return { ...rotated, videoUrl: url, videoDuration: Math.round(duration_in_ms / 1000) };
}

const done = () => true;

export const createAlbumsMember = (callApi: CallApi) => {
  const readList = (token: string, kind: 'web' | 'email') =>
    callApi<ServiceAlbum[]>('GET', path`/d/v2/albums/${kind}/json/`, { token }).then(list =>
      requireRecords(list, 'id'),
    );

  return {
    getAlbums: (token: string) =>
      Promise.all([readList(token, 'web'), readList(token, 'email')]).then(
        lists => lists.flat().map(parseAlbum),
        wrapped,
      ),
    getAlbum: (token: string, albumId: number) =>
      callApi<ServiceAlbum>('GET', path`/d/v2/album/${albumId}/`, { token }).then(parseAlbum, wrapped),
    getAlbumContent: (token: string, albumId: number, page = 1, limit = 50) =>
      callApi<{ photos: AlbumPicture[] }>(
        'GET',
        path`/d/album/${albumId}/pictures/json/?limit=${limit}&page=${page}`,
        { token },
      ).then(response => records(response.photos, 'id').map(parsePicture), wrapped),
    createAlbum: (token: string, name: string) =>
      callApi<[ServiceAlbum]>('POST', path`/d/album/create/json/`, { token, data: { name } }).then(
        ([album]) => parseAlbum(album),
        wrapped,
      ),
    renameAlbum: (token: string, albumId: number, name: string) =>
      callApi('POST', path`/d/album/rename/${albumId}/json/`, { token, data: { name } }).then(done, wrapped),
    deleteAlbum: (token: string, albumId: number) =>
      callApi('POST', path`/d/album/${albumId}/delete/json/`, { token }).then(done, wrapped),
    /** One request a picture; those that succeeded stay deleted when another one fails. */
    deleteContent: (token: string, pictureIds: number[]) =>
      Promise.all(pictureIds.map(id => callApi('POST', path`/d/picture/${id}/delete/json/`, { token }))).then(
        done,
        wrapped,
      ),
    updateContentCaption: (token: string, pictureId: number, caption?: string) =>
      callApi('POST', path`/d/picture/${pictureId}/caption/json/`, { token, data: { caption } }).then(
        done,
        wrapped,
      ),
  };
};
