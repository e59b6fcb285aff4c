import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { frontNavigation, type Navigation } from '@/navigation/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import type { RootState } from '@/state/rootState';
import { selectUserToken } from '@/state/selectors';

/** By then the signed-out pages are there. */
const PAGE_CHANGE = 500;

/** Lets the application start afresh, which signs the user out, once they have agreed to it. */
export function resyncApp({ navigate }: Navigation, { dispatch, getState }: Store<RootState, Action>) {
  async function resync() {
    const token = selectUserToken(getState());
    const deviceId = await deviceInfo.uniqueId();
    dispatch({ type: types.LOGOUT, payload: { ...(token && { token }), deviceId } });
    dispatch({ type: types.RESET_ACTION_SUCCESS });
    setTimeout(() => frontNavigation.returnTo('ResyncSuccessDialog'), PAGE_CHANGE);
  }
  navigate('ResyncDialog', { onOK: () => void resync() });
}
