import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useRouteParams } from '@/navigation/navigation';
import { isIOS } from '@/platform/os';

/** A question as the platform asks it: a sheet on an iPhone, a card on Android. */
export function Dialog() {
  const params = useRouteParams<'Dialog'>();
  const { titleTl, descriptionTl, descriptionParam, buttons, cancelButtonIndex, contentComponent } = params;
  const texts = { titleTl, descriptionTl, descriptionParam, buttons, cancelButtonIndex, contentComponent };
  return isIOS ? <ActionSheet {...texts} /> : <ActionDialog {...texts} isVertical={params.isVertical} />;
}
