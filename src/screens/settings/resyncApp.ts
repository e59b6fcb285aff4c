import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { frontNavigation, type Navigation } from '@/navigation/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { systemAlert } from '@/platform/systemAlert';
import type { RootState } from '@/state/rootState';
import { selectUserToken } from '@/state/selectors';

type AppStore = Store<RootState, Action>;

/** By then the signed-out screens are there. */
const PAGE_CHANGE_MS = 500;

async function startAfresh({ dispatch, getState }: AppStore) {
  const token = selectUserToken(getState());
  const deviceId = await deviceInfo.uniqueId();
  dispatch({ type: types.LOGOUT, payload: { ...(token && { token }), deviceId } });
  dispatch({ type: types.RESET_ACTION_SUCCESS });
}

/** Lets the application start afresh, which signs the user out, once they have agreed to it. */
export function resyncApp({ navigate }: Navigation, store: AppStore) {
  async function resync() {
    await startAfresh(store);
    setTimeout(() => frontNavigation.returnTo('ResyncSuccessDialog'), PAGE_CHANGE_MS);
  }
  navigate('ResyncDialog', { onOK: () => void resync() });
}

/** The same, asked and confirmed by alerts of the system. */
export function resyncAppWithAlerts(store: AppStore) {
  async function resync() {
    await startAfresh(store);
    systemAlert.alert(i18n.t('common.resyncSuccessful'));
  }
  systemAlert.alert(
    i18n.t('common.doYouWantToResyncApp'),
    i18n.t('common.resyncingTheAppMightLogOutOfYourCurrentSession'),
    [
      { text: i18n.t('common.cancel'), style: 'cancel' },
      { text: 'OK', onPress: () => void resync() },
    ],
    { cancelable: false },
  );
}
