/*
 * Tells the user that an album name exists, with one button to acknowledge.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';

export const PlaylistNameExistDialog = () => (
  <ActionDialog
    titleTl="common.error"
    descriptionTl="playlists.playlistNamesExists"
    buttons={[{ tl: 'common.ok', textColor: 'blue' }]}
  />
);
