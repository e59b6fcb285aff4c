import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { selectIsConnected, selectIsStorageFull } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * True when something may leave the phone now; otherwise the user is told why not. `onOnline` runs before the
 * storage is checked.
 */
export function useMaySend() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isConnected = useSelector(selectIsConnected);
  const isStorageFull = useSelector(selectIsStorageFull);
  return (onOnline?: () => void) => {
    Keyboard.dismiss();
    if (!isConnected) {
      const text = i18n.t('common.noInternetConnection');
      dispatch({ type: types.SHOW_TOAST_ERROR, payload: { text } });
      return false;
    }
    onOnline?.();
    if (isStorageFull) navigation.navigate('StorageFullDialog');
    return !isStorageFull;
  };
}
