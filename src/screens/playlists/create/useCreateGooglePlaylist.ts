import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import { connectGooglePhotos } from '@/screens/playlists/shared/connectGooglePhotos';
import type { RootState } from '@/state/rootState';

/** Starts an album that follows Google Photos; where that was a getting-started step, its list follows. */
export function useCreateGooglePlaylist() {
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  return () =>
    connectGooglePhotos(store, navigation, todos => {
      if (todos.onboardingKey.length > 0) gettingStarted.openListSoon(todos);
    });
}
