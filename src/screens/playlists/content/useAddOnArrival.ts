import { useEffect } from 'react';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

/** Time to see where one has arrived. */
const PAUSE = 2000;

/** Opens the sheet for adding once when the route asks for it, unless the user has gone on by then. */
export function useAddOnArrival(playlistId: number) {
  const navigation = useAppNavigation();
  const { isAdd, mobileOnboarding } = useRouteParams<'PlaylistContent'>();
  useEffect(() => {
    if (!isAdd) return undefined;
    const timer = setTimeout(() => {
      navigation.setParams({ isAdd: false });
      navigation.navigate('PlaylistAddPhotoSheet', { playlistId, mobileOnboarding });
    }, PAUSE);
    const unsubscribe = navigation.addListener('blur', () => {
      clearTimeout(timer);
      navigation.setParams({ isAdd: false });
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [isAdd, mobileOnboarding, navigation, playlistId]);
}
