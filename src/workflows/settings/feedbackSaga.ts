import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { username } from '@/state/account/userSelectors';
import { latest } from '../binding';
import { formError } from '../formError';
import { requestHandler } from '../requestHandler';

export const submitFeedback = requestHandler('SUBMIT_FEEDBACK', {
  send: (token, { feedback }, state) =>
    Lumora.feedback.submitFeedback(token, username(state) ?? '', feedback),
  succeeded: () => ({ type: types.SUBMIT_FEEDBACK_SUCCESS }),
  failed: error => ({ type: types.SUBMIT_FEEDBACK_ERROR, payload: { error } }),
  reject: formError,
});

export const feedbackBindings = [latest('SUBMIT_FEEDBACK', submitFeedback)];
