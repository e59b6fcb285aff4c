import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useRouteParams } from '@/navigation/navigation';
import { afterClosing } from './afterClosing';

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
