import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

/** What can be done with the playlists of a frame. */
export function FrameAssignPlaylistsActionSheet() {
  const { frameId } = useRouteParams<'FrameAssignPlaylistsActionSheet'>();
  const { push } = useAppNavigation();
  return (
    <ActionSheet
      buttons={[
        {
          testID: 'AssignPlaylists',
          tl: 'playlists.assignPlaylists',
          onPress(close) {
            close();
            push('FrameAssignPlaylist', frameId === undefined ? {} : { frameId });
          },
        },
      ]}
    />
  );
}
