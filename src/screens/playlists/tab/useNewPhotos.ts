import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { frontNavigation } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useLaunchCamera, useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectIsStorageFull } from '@/state/selectors';
import { photoDestinations } from './photoDestinations';
import { sendPhotosNoDestinationDialog } from './SendPhotosNoDestinationDialog';

const preview = () => frontNavigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto' });

/** Photos whose albums are chosen later. Nothing here needs the sheet that began it. */
export function useNewPhotos() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const pick = useLaunchImagePicker({ resolve: preview });
  const shoot = useLaunchCamera({ resolve: preview });

  const ifThereIsRoom = (launch: (status: PermissionStatus) => void) => (status: PermissionStatus) => {
    if (selectIsStorageFull(getState())) return frontNavigation.push('StorageFullDialog');
    const destinations = photoDestinations(getState());
    if (destinations === 'none') sendPhotosNoDestinationDialog.getReference()?.open();
    if (destinations !== 'some') return;
    dispatch({ type: types.CLEAR_SELECTED_ASSETS });
    launch(status);
  };
  return {
    openGallery() {
      analytics.logAction('select_from_camera_roll');
      if (!selectIsConnected(getState())) return;
      analytics.logAction('main_nav_plus_button');
      const go = ifThereIsRoom(pick);
      withPhotoAccess(go, frontNavigation, 'plus_button');
    },
    openCamera() {
      analytics.logAction('use_camera');
      if (!selectIsConnected(getState())) return;
      analytics.logAction('main_nav_plus_button');
      const go = ifThereIsRoom(shoot);
      withCameraAccess(go, frontNavigation);
    },
  };
}
