import type { Album } from '@/core/records/albumRecords';
import type { DialogButton } from '@/navigation/params/dialogButton';

export type AlbumSheetAction = 'download' | 'remove' | 'rename' | 'delete';

export const albumSheetRows: Record<AlbumSheetAction, DialogButton> = {
  download: { testID: 'DownloadAlbum', tl: 'albums.downloadAlbum' },
  remove: { testID: 'RemovePhotos', tl: 'common.removePhotos' },
  rename: { testID: 'RenameAlbum', tl: 'albums.renameAlbum' },
  delete: { testID: 'DeleteAlbum', tl: 'albums.deleteAlbum', textColor: 'red' },
};

/** What may be done with an album, in the order of its sheet. */
export function albumSheetActions({ feature, count }: Album): AlbumSheetAction[] {
  const offered: [AlbumSheetAction, boolean][] = [
    ['download', feature.downloadContent && count > 0],
    ['remove', count > 0],
    ['rename', feature.rename],
    ['delete', feature.deleteContent],
  ];
  return offered.flatMap(([action, isOffered]) => (isOffered ? action : []));
}
