import type { Action } from '@/core/action';
import i18n, { type TextKey, type TextOptions } from '@/i18n/i18n';
import type { Navigation, OpenPage } from '@/navigation/navigation';
import type { DialogTexts } from '@/navigation/params/dialogButton';
import { toastsOf } from '@/state/notifications/toastHooks';

type Settle = (value?: unknown) => void;

export interface ConfirmedRequest {
  titleTl: TextKey;
  descriptionTl: TextKey;
  descriptionParam?: TextOptions;
  /** Rendered in place of title and description. */
  contentComponent?: DialogTexts['contentComponent'];
  confirmTl: TextKey;
  /** The request; it answers the two callbacks. */
  request: (callbacks: { resolve: Settle; reject: Settle }) => Action;
  onSuccess?: (() => void) | undefined;
  onError?: (() => void) | undefined;
  /** Asked over a viewer, which may be turned. */
  isRotateEnabled?: boolean | undefined;
  /** Where the question was asked; a refused request leads back there. */
  origin?: OpenPage;
  /** The screen to return to after a success; without it only the question closes. */
  destination?: OpenPage;
}

/** The words and the request, without what follows from the outcome. */
export type Question = Omit<ConfirmedRequest, 'onSuccess' | 'onError' | 'origin' | 'destination'>;

interface Surroundings {
  navigation: Navigation;
  dispatch: (action: Action) => void;
  isConnected: () => boolean;
}

/** Asks first, runs the request behind the busy card, and says why when it was refused. */
export function confirmAndRun(question: ConfirmedRequest, surroundings: Surroundings) {
  const { titleTl, descriptionTl, descriptionParam, confirmTl, request, onSuccess, onError } = question;
  const { destination, origin = destination, isRotateEnabled } = question;
  const { navigation, dispatch, isConnected } = surroundings;
  const run = (close: () => void) =>
    navigation.navigate(isRotateEnabled ? 'ContentViewerLoader' : 'Loader', {
      callback: (resolve: Settle, reject: Settle) =>
        isConnected()
          ? dispatch(request({ resolve, reject }))
          : reject(i18n.t('common.noInternetConnection')),
      resolve() {
        if (destination) navigation.returnTo(destination);
        else close();
        onSuccess?.();
      },
      reject(reason: unknown) {
        // A forced sign-out gives no reason, and has words of its own.
        if (reason) toastsOf(dispatch).fail(reason);
        if (origin) navigation.returnTo(origin);
        else close();
        onError?.();
      },
    });
  navigation.navigate(isRotateEnabled ? 'ContentViewerDialog' : 'Dialog', {
    titleTl,
    descriptionTl,
    descriptionParam,
    contentComponent: question.contentComponent,
    buttons: [
      { key: 'cancel', tl: 'common.cancel' },
      { key: 'confirm', tl: confirmTl, color: 'red', onPress: run },
    ],
    cancelButtonIndex: 0,
  });
}
