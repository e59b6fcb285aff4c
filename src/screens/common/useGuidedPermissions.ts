import { useState } from 'react';
import { hasOpenWork } from '@/components/dialogs/openWork';
import { raisePageShield } from '@/kit/modals/PressShield';
import { useAppNavigation } from '@/navigation/navigation';
import { holdDialogs } from '@/navigation/openWindows';
import type { PermissionGuideParams } from '@/navigation/params/commonRouteParams';
import { getStoragePermissionStatus, isPermissionsAllowed } from '@/navigation/permissionHelpers';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { permissions } from '@/platform/permissions';
import type { PermissionCode, PermissionStatus } from '@/platform/permissions/types';

interface GuidedPermissions extends PermissionGuideParams {
  /** Where the guide leads once access is granted, unless somebody waits beneath it. */
  moveOn?: (() => void) | undefined;
}

/** With a closing screen, iOS takes away whatever was opened over it meanwhile. */
const CLOSING_MS = 600;

/** The state of the permissions while a guide is open, and the two ways to change it. */
export function useGuidedPermissions({ permissionStatus, todo, origin, moveOn }: GuidedPermissions) {
  const { returnTo } = useAppNavigation();
  const close = useCloseScreen();
  const [statuses, setStatuses] = useState(permissionStatus ?? {});

  async function askAgain(codes: PermissionCode[]) {
    const answer = await permissions.requestMultiple(codes).catch(() => undefined);
    if (!answer) return;
    setStatuses(answer);
    if (!isPermissionsAllowed(answer)) return;
    const leave = origin || hasOpenWork() ? close : moveOn;
    const pauseMs = isIOS && leave ? CLOSING_MS : 0;
    if (pauseMs > 0) raisePageShield(pauseMs);
    const stopHolding = holdDialogs();
    leave?.();
    setTimeout(() => {
      stopHolding();
      // The camera alone says nothing about photos.
      todo?.(getStoragePermissionStatus(answer) as PermissionStatus);
    }, pauseMs);
  }

  function openSettings() {
    if (hasOpenWork()) close();
    else returnTo('Photos');
    permissions.openSettings().catch(() => undefined);
  }

  return { statuses, askAgain, openSettings };
}
