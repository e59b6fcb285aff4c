import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { useHasStorage } from '@/screens/upload/shared/useHasStorage';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';

/**
 * True when something may leave the phone now; otherwise the user is told why not. `onOnline` runs before the
 * storage is checked.
 */
export function useMaySend() {
  const toast = useToast();
  const isConnected = useSelector(selectIsConnected);
  const hasStorage = useHasStorage();
  return (onOnline?: () => void) => {
    Keyboard.dismiss();
    if (!isConnected) {
      toast.offline();
      return false;
    }
    onOnline?.();
    return hasStorage();
  };
}
