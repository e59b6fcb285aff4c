/*
 * Hands an item to the download dialogue through a ref, which the caller must attach to that
 * dialogue. A photo takes a detour while there is a connection: its key is moved to the user's
 * profile and signed, and the dialogue gets the file when the answer comes.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { GET_SIGNED_URL } from '@/core/actionTypes';
import type { FriendMediaItem } from '@/core/records/friendRecords';
import { replaceS3keyProfileId } from '@/core/storageKeys';
import i18n from '@/i18n/i18n';
import type { DownloadDialogueHandle } from '@/screens/viewer/saving/DownloadDialogue';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected, selectUserProfileId } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { fileOf } from './friendMedia';

/** Saves an exchanged item; of a photo the full-size file, which lies under the user's own profile. */
export function useFriendDownload() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const profileId = useSelector(selectUserProfileId);
  const isConnected = useSelector(selectIsConnected);
  const dialogue = useRef<DownloadDialogueHandle>(null);

  function download(item: FriendMediaItem) {
    const file = fileOf(item);
    // Offline no URL can be signed, so a photo goes on with its preview's URL.
    if (file.kind === 'video' || !isConnected) return dialogue.current?.downloadMedia(file);
    dispatch({
      type: GET_SIGNED_URL,
      payload: {
        s3Key: encodeURIComponent(replaceS3keyProfileId(item.id ?? '', profileId ?? '')),
        bucket: 'original',
        // Only the URL is replaced; the file name still comes from the preview, as in "12_ab.jpg"
        // for "12_ab_PREVIEW.jpg".
        resolve: url => dialogue.current?.downloadMedia({ ...file, url }),
        reject: () => toast.fail(i18n.t('contents.itemSaveError')),
      },
    });
  }
  return { dialogue, download };
}
