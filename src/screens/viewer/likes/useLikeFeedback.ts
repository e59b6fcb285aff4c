import { useRef } from 'react';
import { useStore } from 'react-redux';
import { useIsOpen } from '@/components/useIsOpen';
import type { Action, Callbacks } from '@/core/action';
import { FAVORITES_PLAYLIST_FULL } from '@/core/commonConstants';
import i18n from '@/i18n/i18n';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import type { LikeRequest } from './usePendingLikes';

const RELOAD_MS = 500;
const DISABLED_PAUSE_MS = 2800;
const MOST_FAVORITES = 2000;

const fieldOf = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

const areFavoritesFull = (failure: unknown) =>
  ['error', 'error', 'errorType'].reduce(fieldOf, failure) === FAVORITES_PLAYLIST_FULL;

/** What every viewer says about its likes; `reload` reads again the lists that a like changes. */
export function useLikeFeedback(reload: () => void, showNotice?: (text: string) => void) {
  const { getState } = useStore<RootState, Action>();
  const toast = useToast();

  const reloadTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useIsOpen();

  function sayFavoritesFull() {
    const text = i18n.t('playlists.favoritesMaxLimitReached', { count: MOST_FAVORITES });
    if (showNotice) return showNotice(text);
    toast.brief(text, { time: 1500, maxShowing: 1, top: '80%' });
  }

  function report(failure?: unknown) {
    if (!getState().user.token) return;
    if (!selectIsConnected(getState())) return toast.offline();
    if (areFavoritesFull(failure)) sayFavoritesFull();
    else toast.fail(i18n.t('common.errorOccured'));
    reload();
  }

  return {
    /** The likes could not be read; nobody misses them once the viewer has closed. */
    reportUnread: () => isOpen.current && report(),
    onPressDisabledLike: useGuardedPress(toast.offline, { wait: DISABLED_PAUSE_MS, restarts: false }),
    /** The callbacks of a like that is being sent. */
    follow({ callback }: Pick<LikeRequest<unknown>, 'callback'>): Required<Callbacks<unknown>> {
      const { token } = getState().user;
      // Also when the viewer has closed by then, so that the favourites show their new count.
      clearTimeout(reloadTimer.current);
      reloadTimer.current = setTimeout(() => getState().user.token === token && reload(), RELOAD_MS);
      return {
        resolve: () => callback(true),
        reject(failure) {
          callback(false);
          report(failure);
        },
      };
    },
  };
}
