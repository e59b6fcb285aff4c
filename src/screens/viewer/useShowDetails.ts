import { useStore } from 'react-redux';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useAppNavigation } from '@/navigation/navigation';
import { useToastErrorI18n } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { openingGuard } from './viewerAction';

/** Opens what the service knows about a photo. */
export function useShowDetails(pictureId: number | undefined) {
  const navigation = useAppNavigation();
  const toastError = useToastErrorI18n();
  const { getState } = useStore<RootState>();
  return useGuardedPress(() => {
    if (!selectIsConnected(getState())) return toastError('common.noInternetConnection');
    const { firstName, lastName } = getState().user;
    navigation.navigate('ExifDetailsDialog', { pictureId, userFullName: `${firstName} ${lastName}` });
  }, openingGuard);
}
