import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import type { PermissionStatus } from '@/platform/permissions/types';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';

/** Opens a picker once the library may be read, provided that the account has room for what is picked. */
export function usePickWithRoom(origin: string, launch: (status: PermissionStatus) => void) {
  const navigation = useAppNavigation();
  const hasStorage = useHasStorage();
  const pick = (status: PermissionStatus) => hasStorage() && launch(status);
  return () => withPhotoAccess(pick, navigation, origin);
}
