import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';

/** The toast for a sign-in to an outside source that connected no account. */
export const signInEnded = (reason: string): Action =>
  reason === 'canceled'
    ? { type: types.SHOW_TOAST, payload: { text: i18n.t('contents.signInCancelled') } }
    : { type: types.SHOW_TOAST_ERROR, payload: { text: i18n.t('contents.signInFailed') } };
