/*
 * Passes toast actions on to ToasterService and sends analytics events to the service. Plain and
 * displaced toasts go through as they came, while an error toast is put into words first,
 * depending on whether the phone is connected.
 */
import type { SagaIterator } from 'redux-saga';
import { call, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import { isReplaced } from '@/core/replaced';
import { ToasterService } from '@/core/toasterService';
import { failureText } from '@/i18n/failureText';
import { selectIsConnected } from '@/state/selectors';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';

function* toast({ payload }: ActionOf<'SHOW_TOAST'>): SagaIterator {
  yield* call(ToasterService.toast, payload);
}

function* showDisplacedToast({ payload }: ActionOf<'SHOW_DISPLACED_TOAST'>): SagaIterator {
  yield* call(ToasterService.toast, payload.config, payload.position);
}

export function* toastError({ payload }: ActionOf<'SHOW_TOAST_ERROR'>): SagaIterator {
  // A replaced text ends the saga here, before the connection is read, and shows no toast.
  if (isReplaced(payload?.text)) return;
  const isConnected = yield* select(selectIsConnected);
  // The payload may carry a raw error as its text, so text and theme are set after the spread and
  // override what came in.
  yield* call(ToasterService.toast, {
    ...payload,
    text: failureText(payload?.text, isConnected),
    theme: 'error' as const,
  });
}

const logAnalytics = requestHandler('LOG_ANALYTICS', {
  send: (token, event) => Lumora.analytics.logAnalytics(token, event),
});

export const toastBindings = [
  latest('SHOW_TOAST', toast),
  latest('SHOW_DISPLACED_TOAST', showDisplacedToast),
  latest('SHOW_TOAST_ERROR', toastError),
  latest('LOG_ANALYTICS', logAnalytics),
];
