import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { useRouteParams } from '@/navigation/navigation';

/** The application sees only some of the photos. */
export function LimitedPermissionDialog() {
  const { onChangeSetting, onSelectMore, onKeepCurrent } = useRouteParams<'LimitedPermissionDialog'>();
  return (
    <ActionDialog
      titleTl="contents.limitedPhotoPermission"
      descriptionTl="contents.limitedPhotoPermissionBody"
      descriptionStyle="subhead"
      isVertical
      buttons={[
        { tl: 'contents.changeSettings', textColor: 'blue', onPress: afterClosing(onChangeSetting) },
        { tl: 'contents.selectMorePhotos', textColor: 'blue', onPress: afterClosing(onSelectMore) },
        { tl: 'contents.keepCurrentSelection', textColor: 'blue', onPress: afterClosing(onKeepCurrent) },
      ]}
    />
  );
}
