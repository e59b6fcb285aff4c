import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { useLogout } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

const PAUSE = 150;

/** Whoever leaves the screen, by whatever way back, signs out; a tree that is built anew leaves nobody. */
export function useSignOutOnLeaving() {
  const { addListener } = useAppNavigation();
  const logout = useLogout();
  const { token, loginInfo } = useSelector((state: RootState) => state.user);
  const signOut = useLastingCallback(async () => {
    const deviceId = loginInfo?.deviceId ?? (await deviceInfo.uniqueId());
    logout(token, deviceId, () => analytics.logAction('logout'));
  });
  useEffect(() => addListener('beforeRemove', () => setTimeout(() => void signOut(), PAUSE)), [addListener]);
}
