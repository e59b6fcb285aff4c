/*
 * Words an ActionDialog by platform and by whether the settings are needed, and reports the answer
 * through onCancel or onAllow.
 */
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { useRouteParams } from '@/navigation/navigation';
import { platformName } from '@/platform/os';

/** Saving photos to the phone needs an access that is missing; the opener asks for it or opens the settings. */
export function DownloadPermissionDialog() {
  const { isBlocked, isLimited, onCancel, onAllow } = useRouteParams<'DownloadPermissionDialog'>();
  // Blocked and limited access share the settings wording; otherwise the dialog offers to allow
  // access. This changes texts alone, as onAllow is called either way.
  const needsSettings = isBlocked || isLimited;
  return (
    <ActionDialog
      titleTl={`permission.${platformName}.download.title`}
      descriptionTl={`permission.${platformName}.download.${needsSettings ? 'descriptionBlocked' : 'description'}`}
      descriptionStyle="subhead"
      buttons={[
        {
          tl: 'common.cancel',
          // Closes before calling onCancel, which the opener may leave out.
          onPress: close => {
            close();
            onCancel?.();
          },
        },
        {
          tl: `permission.${platformName}.${needsSettings ? 'goToSettings' : 'allowAccess'}`,
          textColor: 'blue',
          onPress: afterClosing(onAllow),
        },
      ]}
    />
  );
}
