import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import type { RootState } from '@/state/rootState';

/** Opens the sheet with which the user signs out. It does not wait for the service: whoever is offline may leave, too. */
export function useSignOutSheet() {
  const { navigate } = useAppNavigation();
  const { dispatch, getState } = useStore<RootState, Action>();

  async function signOut() {
    const { token, loginInfo } = getState().user;
    const deviceId = loginInfo?.deviceId ?? (await deviceInfo.uniqueId());
    analytics.logAction('logout');
    dispatch({ type: types.LOGOUT, payload: { ...(token && { token }), deviceId } });
  }
  return () =>
    navigate('BottomSheet', {
      buttons: [
        {
          testID: 'logout',
          tl: 'users.logout',
          textColor: 'red',
          throttleTime: 1000,
          onPress: () => void signOut(),
        },
      ],
    });
}
