import { ActionDialog } from '@/components/dialogs/ActionDialog';

/** Why a frame has no switch for an album: neither of them is the user's. */
export const PlaylistOwnershipDialog = () => (
  <ActionDialog
    descriptionTl="playlists.playlistOwnershipDialog"
    buttons={[{ tl: 'common.close', textColor: 'blue' }]}
  />
);
