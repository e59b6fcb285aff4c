import { type RefObject, useCallback } from 'react';
import { afterClosing } from '@/components/dialogs/afterClosing';
import * as types from '@/core/actionTypes';
import type { Album } from '@/core/records/albumRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import type { AlbumActionsHandle } from './AlbumActionsComponent';
import { type AlbumSheetAction, albumSheetActions, albumSheetRows } from './albumSheetRows';

/** Opens the sheet of an album. Only the open album, which hands in `selectPhotos`, offers what concerns its pictures. */
export function useAlbumSheet(host: RefObject<AlbumActionsHandle | null>) {
  const { navigate } = useAppNavigation();
  const toast = useToast();
  return useCallback(
    (album: Album, selectPhotos?: () => void) => {
      const { id: albumId, name } = album;
      const sayDeleted = () => toast.say(i18n.t('albums.albumDeleted'));
      const run: Record<AlbumSheetAction, (() => void) | undefined> = {
        download: selectPhotos && (() => host.current?.doAction({ type: types.DOWNLOAD_ALBUM, albumId })),
        remove: selectPhotos,
        rename: () => host.current?.doAction({ type: types.RENAME_ALBUM, albumId, name }),
        delete: () =>
          host.current?.doAction(
            { type: types.DELETE_ALBUM, albumId, name, albumType: selectPhotos ? undefined : album.type },
            {
              origin: selectPhotos ? 'AlbumContent' : 'Photos',
              destination: 'Photos',
              onSuccess: sayDeleted,
            },
          ),
      };
      const buttons = albumSheetActions(album).flatMap(action =>
        run[action] ? { ...albumSheetRows[action], onPress: afterClosing(run[action]) } : [],
      );
      navigate('BottomSheet', { buttons });
    },
    [navigate, toast, host],
  );
}
