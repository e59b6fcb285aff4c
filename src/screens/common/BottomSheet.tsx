/*
 * Passes the params of the BottomSheet route unchanged to ActionSheet.
 */
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useRouteParams } from '@/navigation/navigation';

export function BottomSheet() {
  return <ActionSheet {...useRouteParams<'BottomSheet'>()} />;
}
