import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { GET_EXIF_DATA } from '@/core/actionTypes';
import { fullNameOf } from '@/core/fullNameOf';
import { isReplaced } from '@/core/replaced';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useLatest } from '@/kit/useLatest';
import { useAppNavigation } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { openingGuard } from './viewerAction';

/**
 * Opens what the service knows about a photo. The dialog waits for the response here, not over the photo, where it
 * would take every touch before there is anything to see.
 */
export function useShowDetails(pictureId: number | undefined) {
  const navigation = useAppNavigation();
  const toast = useToast();
  const { dispatch, getState } = useStore<RootState, Action>();
  const shown = useLatest(pictureId);

  async function open() {
    const { user, playlists } = getState();
    const isKnown = pictureId === undefined || !!playlists.exifData?.[pictureId];
    const reading = isKnown
      ? Promise.resolve()
      : dispatchPromise({ type: GET_EXIF_DATA, payload: { pictureId } }, dispatch);
    const failure = await reading.catch((reason: unknown) => ({ reason }));
    if (isReplaced(failure?.reason) || shown.current !== pictureId || !navigation.isFocused()) return;
    const userFullName = fullNameOf(user);
    navigation.navigate('ExifDetailsDialog', { pictureId, userFullName, isUnknown: !!failure });
  }
  return useGuardedPress(() => {
    if (!selectIsConnected(getState())) return toast.offline();
    void open();
  }, openingGuard);
}
