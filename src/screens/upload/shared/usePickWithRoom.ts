import { useStore } from 'react-redux';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import type { PermissionStatus } from '@/platform/permissions/types';
import type { RootState } from '@/state/rootState';
import { selectIsStorageFull } from '@/state/selectors';

/** Opens a picker once the library may be read, provided that the account has room for what is picked. */
export function usePickWithRoom(origin: string, launch: (status: PermissionStatus) => void) {
  const navigation = useAppNavigation();
  const { getState } = useStore<RootState>();
  const pick = (status: PermissionStatus) =>
    selectIsStorageFull(getState()) ? navigation.push('StorageFullDialog') : launch(status);
  return () => withPhotoAccess(pick, navigation, origin);
}
