import type { Action } from '@/core/action';
import { SHOW_TOAST_ERROR } from '@/core/actionTypes';
import i18n, { type TextKey, type TextOptions } from '@/i18n/i18n';
import type { Navigation } from '@/navigation/navigation';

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
  origin?: 'Photos' | 'PlaylistContent';
}

interface Surroundings {
  navigation: Navigation;
  dispatch: (action: Action) => void;
  isConnected: () => boolean;
}

/** A refused request brings its text in one of several wrappings. */
function textOf(reason: unknown): string | undefined {
  if (typeof reason === 'string') return reason || undefined;
  if (typeof reason !== 'object' || reason === null) return undefined;
  const { errors, _error, message } = reason as Record<string, unknown>;
  return textOf(errors) ?? textOf(_error) ?? textOf(message);
}

/** Asks first, runs the request behind the busy card, and says why when it was refused. */
export function confirmAndRun(question: ConfirmedRequest, surroundings: Surroundings) {
  const { titleTl, descriptionTl, descriptionParam, confirmTl, request, onSuccess, onError } = question;
  const { origin = 'Photos' } = question;
  const { navigation, dispatch, isConnected } = surroundings;
  const run = () =>
    navigation.navigate('Loader', {
      callback: (resolve: Settle, reject: Settle) =>
        isConnected()
          ? dispatch(request({ resolve, reject }))
          : reject(i18n.t('common.noInternetConnection')),
      resolve() {
        navigation.returnTo('Photos');
        onSuccess?.();
      },
      reject(reason: unknown) {
        const text = textOf(reason);
        if (text) dispatch({ type: SHOW_TOAST_ERROR, payload: { text } });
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
