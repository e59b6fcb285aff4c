/*
 * Asks for camera access with two buttons, one leading to the system settings. The buttons need no
 * params, so they are a constant.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { permissions } from '@/platform/permissions';

const buttons: readonly DialogButton[] = [
  {
    key: 'openSettings',
    tl: 'common.openSettings',
    textColor: 'blue',
    // Does not wait for the settings: the dialog closes right away, and a failure to open them is
    // ignored.
    onPress(close) {
      permissions.openSettings().catch(() => undefined);
      close();
    },
  },
  { key: 'notNow', tl: 'common.notNow', textColor: 'grey04' },
];

export function CameraPermissionDialog() {
  return (
    <ActionDialog
      titleTl="contents.cameraPermission"
      descriptionTl="contents.allowLumoraToAccessYourCamera"
      isVertical
      buttons={buttons}
    />
  );
}
