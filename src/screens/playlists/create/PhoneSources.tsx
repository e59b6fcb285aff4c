import type { UploadItem } from '@/core/records/uploadRecords';
import { isIOS } from '@/platform/os';
import { ContentSource } from './ContentSource';
import { useFirstPhotos } from './useFirstPhotos';

/** The phone's own photos and its camera. */
export function PhoneSources({ onReady }: { onReady: (items: UploadItem[]) => void }) {
  const { openGallery, openCamera } = useFirstPhotos(onReady);
  return (
    <>
      <ContentSource
        titleTl={isIOS ? 'contents.cameraRoll' : 'contents.photoGallery'}
        iconName="photo-solid"
        iconSize={23}
        testID="gallerySource"
        onPress={openGallery}
      />
      <ContentSource
        titleTl="common.takeAPhoto"
        iconName="camera-solid"
        testID="cameraSource"
        onPress={openCamera}
      />
    </>
  );
}
