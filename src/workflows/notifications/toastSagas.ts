import type { SagaIterator } from 'redux-saga';
import { call } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import { ToasterService } from '@/core/toasterService';
import i18n from '@/i18n/i18n';
import { latest } from '../binding';
import { requestHandler } from '../requestHandler';

export function* toast({ payload }: ActionOf<'SHOW_TOAST'>): SagaIterator {
  yield* call(ToasterService.toast, payload);
}

export function* showDisplacedToast({ payload }: ActionOf<'SHOW_DISPLACED_TOAST'>): SagaIterator {
  yield* call(ToasterService.toast, payload.config, payload.position);
}

/** A failure may be an error, a text, an answer of the service or nothing at all. */
function errorText(failure: unknown): string {
  const text = String(messageOf(failure) ?? (typeof failure === 'string' ? failure : ''));
  if (/Network request failed|No network/.test(text)) return i18n.t('common.noInternetConnection');
  return text.replace('Error: ', '') || i18n.t('common.errorOccured');
}

export function* toastError({ payload }: ActionOf<'SHOW_TOAST_ERROR'>): SagaIterator {
  yield* call(ToasterService.toast, { ...payload, text: errorText(payload?.text), theme: 'error' as const });
}

export const logAnalytics = requestHandler('LOG_ANALYTICS', {
  send: (token, event) => Lumora.analytics.logAnalytics(token, event),
});

export const toastBindings = [
  latest('SHOW_TOAST', toast),
  latest('SHOW_DISPLACED_TOAST', showDisplacedToast),
  latest('SHOW_TOAST_ERROR', toastError),
  latest('LOG_ANALYTICS', logAnalytics),
];
