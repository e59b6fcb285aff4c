import type { PhotoDetails, SocialCaption } from '@/core/records/socialRecords';
import type { CallApi } from './callApi';
import { escapeText } from './escapePath';
import { messageOf, requireRecord, wrapped } from './failures';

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
      const path = `/d/picture/${pictureId}/caption/json/`;
      await callApi('POST', path, { token, data: { caption } }).catch(wrapped);
    } else if (category === 'sns') {
      const path = `/v3/playlists/${contentId}/items/caption/`;
      await callApi('PATCH', path, { token, data: { caption, playlistItemId } }).catch(wrapped);
    }
    return true;
  },
  getSNSPhotoComment: (token: string, playlistId: number, playlistItemId?: string) =>
    callApi<SocialCaption>(
      'GET',
      `/v3/playlists/${playlistId}/items/caption?id=${escapeText(playlistItemId ?? '')}`,
      { token },
    ).then(requireRecord),
  getExifData: (token: string, pictureId: number) =>
    callApi<PhotoDetails>('GET', `/v3/photos/${pictureId}/metadata`, { token })
      .then(requireRecord)
      .catch(failure => wrapped(failure, messageOf(failure) ?? String(failure))),
});
