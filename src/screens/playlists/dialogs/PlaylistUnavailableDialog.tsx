/*
 * Tells the user that the playlist named in the route params is unavailable; the one button passes
 * the opener's onOK through afterClosing to get its press handler.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { useTranslate } from '@/i18n/useTranslate';
import { useRouteParams } from '@/navigation/navigation';

export function PlaylistUnavailableDialog() {
  const t = useTranslate();
  const { playlistName, onOK } = useRouteParams<'PlaylistUnavailableDialog'>();
  return (
    <ActionDialog
      description={`${playlistName} ${t('playlists.isUnavailable')}`}
      buttons={[{ tl: 'common.ok', textColor: 'blue', onPress: afterClosing(onOK) }]}
    />
  );
}
