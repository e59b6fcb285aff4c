/*
 * Starts adding photos from the gallery or the camera, with no album chosen yet. Each path checks
 * the connection, asks for access, then checks storage and destinations before launching the
 * picker. Its result leads to the upload preview.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { frontNavigation } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useLaunchCamera, useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { photoDestinations } from './photoDestinations';
import { sendPhotosNoDestinationDialog } from './SendPhotosNoDestinationDialog';

const preview = () => frontNavigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto' });

/** Photos whose albums are chosen later. The sheet stays while something stands in their way. */
export function useNewPhotos(closeSheet: () => void) {
  const { getState } = useStore<RootState, Action>();
  const toast = useToast();
  const hasStorage = useHasStorage();
  const pick = useLaunchImagePicker({ resolve: preview });
  const shoot = useLaunchCamera({ resolve: preview });

  // Wraps a launcher in the checks that follow the access prompt and hands the permission status
  // on to it.
  const ifThereIsRoom = (launch: (status: PermissionStatus) => void) => (status: PermissionStatus) => {
    // Returns with the sheet still open.
    if (!hasStorage()) return;
    const destinations = photoDestinations(getState());
    // Frames or friends are still loading, so it is too early to say there is no destination; the
    // sheet stays for another try.
    if (destinations === 'unknown') return;
    // Closed ahead of both outcomes, the dialog and the picker.
    closeSheet();
    if (destinations === 'none') return sendPhotosNoDestinationDialog.getReference()?.open();
    launch(status);
  };
  function begin(action: string, askForAccess: () => void) {
    // Logged before the connection check, so offline attempts count too; the second event below is
    // logged just for those that go on.
    analytics.logAction(action);
    if (!selectIsConnected(getState())) {
      toast.offline();
      return;
    }
    analytics.logAction('main_nav_plus_button');
    askForAccess();
  }
  return {
    openGallery: () =>
      begin('select_from_camera_roll', () =>
        withPhotoAccess(ifThereIsRoom(pick), frontNavigation, 'plus_button'),
      ),
    openCamera: () => begin('use_camera', () => withCameraAccess(ifThereIsRoom(shoot), frontNavigation)),
  };
}
