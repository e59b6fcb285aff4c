/*
 * Explains what a frame's viewers are, in a dialog with one close button.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';

export function PlaylistMemberViewerDialog() {
  return (
    <ActionDialog
      descriptionTl="sharedFrame.viewersOfThisFrameInfo"
      buttons={[{ tl: 'common.close', textColor: 'blue' }]}
    />
  );
}
