/*
 * Tracks whether the scanner may use the camera, starting as 'asking'. On mount it dispatches a
 * request for the TV sessions, and either of its callbacks leads to the permission request. A
 * later return of focus checks the permission again, then asks anew or closes the screen. Camera
 * errors count as refusal, which brings up the retry button.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { GET_TV_SESSIONS } from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import {
  cameraPermissionCheck,
  getCameraPermissionStatus,
  getRequiredCameraPermissions,
} from '@/navigation/permissionHelpers';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { permissions } from '@/platform/permissions';
import { useAppDispatch } from '@/state/useAppDispatch';

async function isCameraGranted() {
  const { permissionCodes } = getRequiredCameraPermissions(true);
  // A failed check becomes an empty set of statuses instead of a rejection in the focus listener.
  const statuses = await permissions.checkMultiple(permissionCodes).catch(() => ({}));
  return getCameraPermissionStatus(statuses) === 'granted';
}

/** The scanner's way to the camera. Whoever comes back from the guide without having allowed it leaves the sheet. */
export function useCameraAccess() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const [access, setAccess] = useState<'asking' | 'allowed' | 'refused'>('asking');
  // Stays false until the first request has been answered, so the focus event of the screen's own
  // opening neither checks nor closes anything.
  const hasAsked = useRef(false);

  async function requestPermission() {
    setAccess('asking');
    // A rejected request yields undefined and so ends as 'refused', never stuck on 'asking'.
    const status = await cameraPermissionCheck(undefined, navigation, 'TvScan', true).catch(() => undefined);
    setAccess(status === 'granted' ? 'allowed' : 'refused');
    hasAsked.current = true;
  }

  // Lets the effect call the latest requestPermission without listing it as a dependency, which
  // would repeat the dispatch and the listener on every render.
  const ask = useEffectEvent(requestPermission);
  useEffect(() => {
    let isShown = true;
    // The callbacks and the awaited check may finish after unmounting; the flag then keeps them
    // from opening a permission request.
    const askIfShown = () => void (isShown && ask());
    dispatch({ type: GET_TV_SESSIONS, payload: { resolve: askIfShown, reject: askIfShown } });
    const stopListening = navigation.addListener('focus', async () => {
      if (!hasAsked.current) return;
      if (await isCameraGranted()) askIfShown();
      else close();
    });
    return () => {
      isShown = false;
      stopListening();
    };
  }, [dispatch, navigation, close]);

  return { access, requestPermission, onCameraError: () => setAccess('refused') };
}
