/*
 * Shows a dialog with fixed texts and one OK button, which is given no handler here.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';

export const MaxFrameDialog = () => (
  <ActionDialog
    titleTl="subscription.maxFrameDialog.subscriber.title"
    descriptionTl="subscription.maxFrameDialog.subscriber.description"
    buttons={[{ tl: 'common.ok', textColor: 'blue' }]}
  />
);
