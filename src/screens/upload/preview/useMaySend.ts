import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected, selectIsStorageFull } from '@/state/selectors';

/**
 * True when something may leave the phone now; otherwise the user is told why not. `onOnline` runs before the
 * storage is checked.
 */
export function useMaySend() {
  const toast = useToast();
  const navigation = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  const isStorageFull = useSelector(selectIsStorageFull);
  return (onOnline?: () => void) => {
    Keyboard.dismiss();
    if (!isConnected) {
      toast.offline();
      return false;
    }
    onOnline?.();
    if (isStorageFull) navigation.navigate('StorageFullDialog');
    return !isStorageFull;
  };
}
