/*
 * Shows the button that adds photos to a playlist and decides, when pressed, whether there is room
 * for more. The press compares the count with the user's limit, opens the sheet if anything still
 * fits, and puts the text from limitNotice in a toast.
 */
import { useSelector } from 'react-redux';
import { SHARED_PLAYLIST_ADD_PHOTO_TODO } from '@/core/featureConstants';
import { PLAYLIST_ALMOST_FULL } from '@/core/playlists/playlistConstants';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { AddPhotosButton } from '@/screens/upload/shared/AddPhotosButton';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected, selectIsUploading, selectPlaylistMaxSlides } from '@/state/selectors';
import { SharePlaylistTooltipAddPhoto } from './SharePlaylistTooltipAddPhoto';

interface AddButtonProps {
  /**
   * Passed on to the sheet, so that it knows where the photos go.
   */
  playlistId: number;
  /** Absent while it is not known. */
  count: number | undefined;
}

/** What is said about the room left in a playlist before anything is added. */
export function limitNotice(t: Translate, limit: number, count = 0): string | undefined {
  // With a limit of 100, a count of 100 or more gives the limit text and 99 the singular one, if
  // one is within PLAYLIST_ALMOST_FULL. More room than that constant gives no text.
  const remaining = limit - count;
  if (remaining <= 0) return t('playlists.playlistLimit', { limit });
  if (remaining > PLAYLIST_ALMOST_FULL) return undefined;
  return t(remaining === 1 ? 'playlists.onlyOneRemaining' : 'playlists.onlyXRemaining', {
    limit,
    remaining,
  });
}

export function AddPlaylistContentButton({ playlistId, count = 0 }: AddButtonProps) {
  const t = useTranslate();
  const toast = useToast();
  const navigation = useAppNavigation();
  const { mobileOnboarding, uploadPrompt } = useRouteParams<'PlaylistContent'>();
  const limit = useSelector(selectPlaylistMaxSlides);
  const isConnected = useSelector(selectIsConnected);
  const isUploading = useSelector(selectIsUploading);

  // Sheet and toast are not alternatives: an almost full playlist gets both, a full one only the
  // toast. An unknown count is taken as 0.
  function openSheet() {
    if (count < limit) navigation.navigate('PlaylistAddPhotoSheet', { playlistId, mobileOnboarding });
    const text = limitNotice(t, limit, count);
    if (text) toast.say(text);
  }
  return (
    <AddPhotosButton disabled={!isConnected || isUploading} isUntouchable={isUploading} onPress={openSheet}>
      <SharePlaylistTooltipAddPhoto
        show={mobileOnboarding === SHARED_PLAYLIST_ADD_PHOTO_TODO || !!uploadPrompt}
      />
    </AddPhotosButton>
  );
}
