import type { Question } from '@/components/dialogs/confirmAndRun';
import { DELETE_ALBUM, DELETE_ALBUM_CONTENT } from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { albumTitle } from './albumTitle';

export type AlbumDeletion = { albumId: number } & (
  | { type: typeof DELETE_ALBUM; name: string; albumType?: string }
  | {
      type: typeof DELETE_ALBUM_CONTENT;
      itemIds: number[];
      /** Asked over a viewer, which may be turned. */
      isRotateEnabled?: boolean;
    }
);

export function albumQuestion(deletion: AlbumDeletion): Question {
  const { albumId } = deletion;
  if (deletion.type === DELETE_ALBUM) {
    return {
      titleTl: 'albums.deleteAlbum',
      descriptionTl: 'albums.deleteConfirmText',
      descriptionParam: { albumName: albumTitle(i18n.t, { name: deletion.name, type: deletion.albumType }) },
      confirmTl: 'common.delete',
      request: callbacks => ({ type: DELETE_ALBUM, payload: { albumId, ...callbacks } }),
    };
  }
  const { itemIds, isRotateEnabled } = deletion;
  return {
    titleTl: 'common.permanentDelete',
    descriptionTl: 'contents.deleteConfirmation',
    descriptionParam: { count: itemIds.length },
    confirmTl: 'common.delete',
    isRotateEnabled,
    request: callbacks => ({ type: DELETE_ALBUM_CONTENT, payload: { albumId, itemIds, ...callbacks } }),
  };
}
