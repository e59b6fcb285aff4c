import { useSelector } from 'react-redux';
import type { PickerOptions } from '@/core/records/assetRecords';
import { UP_INTENT_GIFTING } from '@/core/records/uploadRecords';
import { useAppNavigation } from '@/navigation/navigation';
import type { UploadPreviewParams } from '@/navigation/params/uploadRouteParams';
import { storagePermissionCheck } from '@/navigation/permissionHelpers';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { selectIsStorageFull } from '@/state/selectors';

/** Picks photos for a gift and opens their preview, provided that the library may be read and the storage has room. */
export function useGiftPicker(origin: string, preview: UploadPreviewParams, options: PickerOptions = {}) {
  const navigation = useAppNavigation();
  const isStorageFull = useSelector(selectIsStorageFull);
  const launch = useLaunchImagePicker({
    options,
    resolve: () => navigation.navigate('UploadPreview', { ...preview, intent: UP_INTENT_GIFTING }),
  });
  return () =>
    void storagePermissionCheck(launch, navigation, origin).then(
      status => (isStorageFull ? navigation.push('StorageFullDialog') : launch(status)),
      // The check has opened its guide.
      () => undefined,
    );
}
