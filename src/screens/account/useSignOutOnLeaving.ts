import { useEffect, useLayoutEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { clearAfterSignOut } from '@/listeners/clearAfterSignOut';
import { useAppNavigation } from '@/navigation/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { useLogout } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

const PAUSE = 150;

/** Whoever leaves the screen, by whatever way back, signs out; a tree that is built anew leaves nobody. */
export function useSignOutOnLeaving() {
  const { addListener } = useAppNavigation();
  const logout = useLogout();
  const { token, loginInfo } = useSelector((state: RootState) => state.user);
  const signOut = useRef<() => Promise<void>>(undefined);
  useLayoutEffect(() => {
    signOut.current = async () => {
      const deviceId = loginInfo?.deviceId ?? (await deviceInfo.uniqueId());
      logout(token, deviceId, () => void clearAfterSignOut());
    };
  });
  useEffect(
    () => addListener('beforeRemove', () => setTimeout(() => void signOut.current?.(), PAUSE)),
    [addListener],
  );
}
