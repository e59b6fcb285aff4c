/*
 * Returns a function that opens a bottom sheet for one album, with deletion and, where the album
 * allows it, renaming. Deletion goes on to a confirmation before its request is dispatched;
 * renaming opens a form.
 */
import { useCallback } from 'react';
import { useConfirmedRequest } from '@/components/dialogs/useConfirmedRequest';
import { DELETE_ALBUM, SHOW_TOAST } from '@/core/actionTypes';
import type { Album } from '@/core/records/albumRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { useAppDispatch } from '@/state/hooks';
import { AlbumNameForm } from './AlbumNameForm';

/** Opens the sheet of what can be done with an older album. */
export function useAlbumActions() {
  const { navigate, returnTo } = useAppNavigation();
  const dispatch = useAppDispatch();
  const confirm = useConfirmedRequest();
  // Memoised, so callers get the same function until a dependency changes.
  return useCallback(
    (album: Album) => {
      const { id: albumId, name } = album;
      // The sheet is gone before the next thing opens.
      const afterSheet = (task: () => void) => () => {
        // Going back to the tab removes the sheet; the task waits for a timer, so it starts after
        // the current call has finished.
        returnTo('Photos');
        setTimeout(task);
      };
      const buttons: DialogButton[] = [
        {
          testID: 'DeleteAlbum',
          tl: 'albums.deleteAlbum',
          textColor: 'red',
          onPress: afterSheet(() =>
            confirm({
              titleTl: 'albums.deleteAlbum',
              descriptionTl: 'albums.deleteConfirmText',
              descriptionParam: { albumName: name },
              confirmTl: 'common.delete',
              // The spread callbacks let the handler report the outcome to the busy card.
              request: callbacks => ({ type: DELETE_ALBUM, payload: { albumId, ...callbacks } }),
              // Runs after the confirmation flow has returned to the tab.
              onSuccess: () =>
                dispatch({ type: SHOW_TOAST, payload: { text: i18n.t('albums.albumDeleted') } }),
            }),
          ),
        },
      ];
      if (album.feature.rename) {
        // Put in front, so renaming stands above the red deletion row.
        buttons.unshift({
          testID: 'RenameAlbum',
          tl: 'albums.renameAlbum',
          onPress: afterSheet(() => navigate('BottomSheetForm', { form: <AlbumNameForm album={album} /> })),
        });
      }
      navigate('BottomSheet', { buttons });
    },
    [navigate, returnTo, dispatch, confirm],
  );
}
