import { useState } from 'react';
import { useAppNavigation } from '@/navigation/navigation';
import { getStoragePermissionStatus, isPermissionsAllowed } from '@/navigation/permissionHelpers';
import { permissions } from '@/platform/permissions';
import type { PermissionCode, PermissionStatus, PermissionStatuses } from '@/platform/permissions/types';

interface GuidedPermissions {
  /** What the check before the guide found. */
  permissionStatus: PermissionStatuses | undefined;
  /** The task that waits for the access. */
  todo: ((status: PermissionStatus) => void) | undefined;
  /** After the task has been started. */
  leave: () => void;
}

/** The state of the permissions while a guide is open, and the two ways to change it. */
export function useGuidedPermissions({ permissionStatus, todo, leave }: GuidedPermissions) {
  const { returnTo } = useAppNavigation();
  const [statuses, setStatuses] = useState(permissionStatus ?? {});

  async function askAgain(codes: PermissionCode[]) {
    const answer = await permissions.requestMultiple(codes).catch(() => undefined);
    if (!answer) return;
    setStatuses(answer);
    if (!isPermissionsAllowed(answer)) return;
    // The camera alone says nothing about photos.
    todo?.(getStoragePermissionStatus(answer) as PermissionStatus);
    leave();
  }

  function openSettings() {
    returnTo('Photos');
    permissions.openSettings().catch(() => undefined);
  }

  return { statuses, askAgain, openSettings };
}
