import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';

const buttons: readonly DialogButton[] = [{ key: 'close', tl: 'common.close', textColor: 'blue' }];

export function OnClickDialog() {
  const { tl } = useRouteParams<'OnClickDialog'>();
  return <ActionDialog descriptionTl={tl} buttons={buttons} />;
}
