import { ActionDialog } from '@/components/dialogs/ActionDialog';

export function ResyncSuccessDialog() {
  return <ActionDialog titleTl="common.resyncSuccessful" buttons={[{ tl: 'common.ok' }]} />;
}
