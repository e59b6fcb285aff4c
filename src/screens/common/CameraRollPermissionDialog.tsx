/*
 * Offers to enable library access, or to cancel, in an ActionDialog.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { useRouteParams } from '@/navigation/navigation';

/** The photo picker was refused the library. */
export function CameraRollPermissionDialog() {
  // Comes from the opener and is wrapped in afterClosing, because the button has to close this
  // dialog as well as start the request. Cancel carries no handler of its own.
  const { onEnableAccess } = useRouteParams<'CameraRollPermissionDialog'>();
  return (
    <ActionDialog
      titleTl="contents.shareOnLumora"
      descriptionTl="contents.allowLumoraToAccessYourCameraRoll"
      descriptionStyle="subhead"
      isVertical
      buttons={[
        { tl: 'contents.enableLibraryAccess', textColor: 'blue', onPress: afterClosing(onEnableAccess) },
        { tl: 'common.cancel' },
      ]}
    />
  );
}
