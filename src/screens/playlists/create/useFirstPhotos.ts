/*
 * Gives two guarded press handlers, one for the gallery and one for the camera. Both check storage
 * and connection, ask for access, dispatch a request for assets and pass `preview` as its
 * `resolve`. The preview screen then hands the chosen items to `onReady`. State is read from the
 * store at the press, so a change of connection needs no new render.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { UploadItem } from '@/core/records/uploadRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useAppNavigation } from '@/navigation/navigation';
import { withCameraAccess, withPhotoAccess } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';

/** The picker takes a moment to come. */
const oneStart = { wait: 2000, restarts: true };
/** Lets the user pick or take the first photos of an album; `onReady` gets them when the preview is done. */
export function useFirstPhotos(onReady: (items: UploadItem[]) => void) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const toast = useToast();
  const hasStorage = useHasStorage();
  const navigation = useAppNavigation();

  // Storage is checked first, so the offline toast appears only when there is room.
  function mayAdd() {
    if (!hasStorage()) return false;
    const isConnected = selectIsConnected(getState());
    if (!isConnected) toast.offline();
    return isConnected;
  }
  // Runs as the `resolve` of either request, so the preview opens only once that request has been
  // answered.
  const preview = () =>
    navigation.navigate('UploadPreview', { onFinishPreview: items => onReady(items as UploadItem[]) });

  const pick = (permissionStatus: PermissionStatus) =>
    dispatch({
      type: types.GET_ASSETS,
      payload: { options: { ...defaultPickerOptions(), permissionStatus }, resolve: preview },
    });
  // The action is logged before the checks, so an attempt made offline counts as well.
  function takePicture(cameraPermission: PermissionStatus) {
    analytics.logAction('use_camera');
    if (!mayAdd()) return;
    const options = { ...defaultPickerOptions(), cameraPermission };
    dispatch({ type: types.GET_CAMERA_ASSETS, payload: { options, resolve: preview } });
  }

  // The checks come before the access request, so nobody is asked for photo access when nothing
  // could be added.
  const openGallery = useGuardedPress(() => {
    if (mayAdd()) withPhotoAccess(pick, navigation);
  }, oneStart);
  // Here access comes first; `takePicture` makes the checks itself once it has the permission
  // status.
  const openCamera = useGuardedPress(() => {
    withCameraAccess(takePicture, navigation);
  }, oneStart);
  return { openGallery, openCamera };
}
