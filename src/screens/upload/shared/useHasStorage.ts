import { useStore } from 'react-redux';
import { frontNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectIsStorageFull } from '@/state/selectors';

/** True while the account has room for more; otherwise the user is told that it is full. */
export function useHasStorage() {
  const { getState } = useStore<RootState>();
  return () => {
    const isFull = selectIsStorageFull(getState());
    if (isFull) frontNavigation.navigate('StorageFullDialog');
    return !isFull;
  };
}
