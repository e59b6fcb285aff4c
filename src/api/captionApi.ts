import type { PhotoDetails, SocialCaption } from '@/core/records/socialRecords';
import type { CallApi } from './callApi';
import { messageOf, requireRecord, wrapped } from './failures';
import { path } from './path';

export const createCaptionMember = (callApi: CallApi) => ({
  /** Items that live neither in the service's storage nor in a social network have no caption to change. */
  udpateUploadContentCaption: async (
    token: string,
    pictureId: number,
    caption: string,
    contentId: number,
    category?: string,
    playlistItemId?: string,
    contentGroup?: string,
  ): Promise<true> => {
    if (category === 'zyr' || contentGroup === 'album') {
      const picture = path`/d/picture/${pictureId}/caption/json/`;
      await callApi('POST', picture, { token, data: { caption } }).catch(wrapped);
    } else if (category === 'sns') {
      const playlist = path`/v3/playlists/${contentId}/items/caption/`;
      await callApi('PATCH', playlist, { token, data: { caption, playlistItemId } }).catch(wrapped);
    }
    return true;
  },
  getSNSPhotoComment: (token: string, playlistId: number, playlistItemId?: string) =>
    callApi<SocialCaption>(
      'GET',
      path`/v3/playlists/${playlistId}/items/caption?id=${playlistItemId ?? ''}`,
      { token },
    ).then(requireRecord),
  getExifData: (token: string, pictureId: number) =>
    callApi<PhotoDetails>('GET', path`/v3/photos/${pictureId}/metadata`, { token })
      .then(requireRecord)
      .catch(failure => wrapped(failure, messageOf(failure) ?? String(failure))),
});
