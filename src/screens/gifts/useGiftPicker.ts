import type { PickerOptions } from '@/core/records/assetRecords';
import { UP_INTENT_GIFTING } from '@/core/records/uploadRecords';
import { useAppNavigation } from '@/navigation/navigation';
import type { UploadPreviewParams } from '@/navigation/params/uploadRouteParams';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { usePickWithRoom } from '@/screens/upload/shared/usePickWithRoom';

/** Picks photos for a gift and opens their preview, provided that the library may be read and the storage has room. */
export function useGiftPicker(origin: string, preview: UploadPreviewParams, options: PickerOptions = {}) {
  const navigation = useAppNavigation();
  const launch = useLaunchImagePicker({
    options,
    resolve: () => navigation.navigate('UploadPreview', { ...preview, intent: UP_INTENT_GIFTING }),
  });
  return usePickWithRoom(origin, launch);
}
