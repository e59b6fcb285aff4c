import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { afterClosing } from '@/components/dialogs/afterClosing';
import i18n from '@/i18n/i18n';
import { useRouteParams } from '@/navigation/navigation';

export function PlaylistUnavailableDialog() {
  const { playlistName, onOK } = useRouteParams<'PlaylistUnavailableDialog'>();
  return (
    <ActionDialog
      description={`${playlistName} ${i18n.t('playlists.isUnavailable')}`}
      buttons={[{ tl: 'common.ok', textColor: 'blue', onPress: afterClosing(onOK) }]}
    />
  );
}
