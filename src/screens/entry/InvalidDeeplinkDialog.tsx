/*
 * Tells the user which link parameter and value were not recognised, then leaves the screen
 * beneath as well.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';

const LOADER_DELAY = 500;

/** A link named something that its loader, which lies beneath, does not know. */
export function InvalidDeeplinkDialog() {
  const navigation = useAppNavigation();
  // Missing parameters become empty strings, so the description still gets both values.
  const { param = '', value = '' } = useRouteParams<'InvalidDeeplinkDialog'>();
  const buttons: DialogButton[] = [
    {
      key: 'ok',
      tl: 'common.ok',
      textColor: 'grey04',
      onPress(close) {
        close();
        // Going back waits half a second after close, so the two steps do not run together. The
        // timer is not bound to the component and fires even after the dialog has unmounted.
        setTimeout(() => navigation.goBack(), LOADER_DELAY);
      },
    },
  ];
  return (
    <ActionDialog
      titleTl="common.invalidDeeplink"
      descriptionTl="common.invalidParamValue"
      descriptionParam={{ param, value }}
      buttons={buttons}
    />
  );
}
