import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Navigation } from '@/navigation/navigation';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';

/** Connects the application to the push facility. */
export const pushNotifications = {
  /** The last registration; sign-in sends its key to the service. */
  info: { key: '' },

  configure(dispatch: Dispatch<Action>, _navigation: Navigation) {
    push.configure({
      onRegister({ token }) {
        pushNotifications.info.key = token;
        dispatch({ type: types.RESET_NOTIFICATION });
      },
      onNotification(payload) {
        dispatch({ type: types.BROADCAST_NOTIFICATION, payload });
      },
    });
  },

  async checkPermission(): Promise<boolean> {
    return push.checkPermissions().then(
      ({ alert }) => alert,
      () => false,
    );
  },

  clearAll: () => localNotifications.clearAll(),
};
