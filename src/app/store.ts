import { applyMiddleware, createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { connectApi } from '@/api/callApi';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { maskSecrets } from '@/core/maskSecrets';
import { forgetRecent } from '@/core/recentMap';
import i18n, { updateComponentText } from '@/i18n/i18n';
import { languageInTime } from '@/i18n/languageInTime';
import { forgetPictures } from '@/kit/image/forgetPictures';
import { gettingStarted } from '@/navigation/gettingStarted';
import { analytics } from '@/platform/analytics';
import { analyticsService } from '@/platform/analyticsService';
import { appState } from '@/platform/appState';
import { crashReports } from '@/platform/crashReports';
import { marketing } from '@/platform/marketing';
import { stateStorage } from '@/platform/stateStorage';
import { connectForms, discardAllForms } from '@/state/forms/forms';
import { reducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { onLogout } from '@/workflows/account/authSagas';
import { connectUploader } from '@/workflows/upload/uploaderFactory';
import { bindings } from './bindings';
import { connectivityMonitor } from './connectivityMonitor';
import { createRequestGate } from './requestGate';
import { rootSaga } from './rootSaga';
import { restorable } from './savedState/restorable';
import { createSavedState } from './savedState/savedState';
import { readSecrets, watchPhotoTokens } from './savedState/secrets';

function reportEscaped(failure: unknown) {
  console.error(failure);
  const error = failure instanceof Error ? failure : new Error(String(failure));
  crashReports.recordError(error, 'request');
  const { name, message, stack = '' } = error;
  analytics.logEvent('saga_error', { name, message: maskSecrets(message), stack: maskSecrets(stack) });
}

// What is saved is on its way while the store is being built.
stateStorage.open();
const withSecrets = readSecrets();

const requests = createRequestGate();
const workflows = createSagaMiddleware({ onError: reportEscaped, channel: requests.channel });

export const store: Store<RootState, Action> = createStore(restorable(reducer), applyMiddleware(workflows));

connectApi({
  dispatch: store.dispatch,
  isHeartbeatActive: () => store.getState().network.isActiveHeartBeat,
  currentToken: () => store.getState().user.token,
});
connectForms(store.dispatch as never);
connectUploader(store);

/** Sees to what the restored state means outside of it. */
async function settleIn() {
  const { user, settings } = store.getState();
  // Without its token or its name an account is signed out; its albums must not greet the next person.
  if (!user.username !== !user.token) store.dispatch({ type: types.LOGOUT_SUCCESS });
  if (!settings.hasSetLocale || !settings.languageCode) return;
  i18n.locale = settings.languageCode;
  await languageInTime(settings.languageCode);
  updateComponentText();
}

const savedState = createSavedState({
  store,
  storage: stateStorage,
  withSecrets,
  onLateReturn: () => void settleIn(),
});

/** What lies outside the state and still belongs to the person who has signed out. */
function forgetUser() {
  onLogout();
  // Not through the facade, which drops what happens offline.
  analyticsService.setUserId(null).catch(() => undefined);
  crashReports.setUserId('');
  marketing.forgetUser();
  forgetPictures();
  discardAllForms();
  gettingStarted.reset();
  forgetRecent();
}

async function start() {
  await savedState.restore();
  appState.subscribe(status => status !== 'active' && savedState.flush());
  watchPhotoTokens(store);
  const settling = settleIn();
  requests.close();
  await settling;
}

/** Settles when the saved state is back; it never fails. */
export const restored = start();

let isServing = false;

/**
 * Lets the workflows begin, to be called when the first screen is rendered: responses that come earlier would only make it
 * render itself again.
 */
export function serveRequests() {
  if (isServing) return;
  isServing = true;
  workflows.run(rootSaga, {
    bindings,
    monitor: connectivityMonitor,
    onLogout: forgetUser,
    onError: reportEscaped,
  });
  requests.open();
  void savedState.restoreContents();
  analytics.logAction('REHYDRATE_COMPLETE');
}
