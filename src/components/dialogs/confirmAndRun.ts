import type { Action } from '@/core/action';
import { SHOW_TOAST_ERROR } from '@/core/actionTypes';
import i18n, { type TextKey, type TextOptions } from '@/i18n/i18n';
import type { Navigation, OpenPage } from '@/navigation/navigation';

type Settle = (value?: unknown) => void;

export interface ConfirmedRequest {
  titleTl: TextKey;
  descriptionTl: TextKey;
  descriptionParam: TextOptions;
  confirmTl: TextKey;
  /** The request; it answers the two callbacks. */
  request: (callbacks: { resolve: Settle; reject: Settle }) => Action;
  onSuccess?: () => void;
  onError?: () => void;
  /** Where the question was asked; a refused request leads back there. */
  origin?: OpenPage;
  /** The page to return to after a success. */
  destination?: OpenPage;
}

interface Surroundings {
  navigation: Navigation;
  dispatch: (action: Action) => void;
  isConnected: () => boolean;
}

/** Asks first, runs the request behind the busy card, and says why when it was refused. */
export function confirmAndRun(question: ConfirmedRequest, surroundings: Surroundings) {
  const { titleTl, descriptionTl, descriptionParam, confirmTl, request, onSuccess, onError } = question;
  const { destination = 'Photos', origin = destination } = question;
  const { navigation, dispatch, isConnected } = surroundings;
  const run = () =>
    navigation.navigate('Loader', {
      callback: (resolve: Settle, reject: Settle) =>
        isConnected()
          ? dispatch(request({ resolve, reject }))
          : reject(i18n.t('common.noInternetConnection')),
      resolve() {
        navigation.returnTo(destination);
        onSuccess?.();
      },
      reject(reason: unknown) {
        // A forced sign-out gives no reason, and has words of its own.
        if (reason) dispatch({ type: SHOW_TOAST_ERROR, payload: { text: reason } });
        navigation.returnTo(origin);
        onError?.();
      },
    });
  navigation.navigate('Dialog', {
    titleTl,
    descriptionTl,
    descriptionParam,
    buttons: [
      { key: 'cancel', tl: 'common.cancel' },
      { key: 'confirm', tl: confirmTl, color: 'red', onPress: run },
    ],
    cancelButtonIndex: 0,
  });
}
