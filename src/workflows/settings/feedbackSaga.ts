/*
 * Sends the feedback entries with the session token and the username from the state; a refusal
 * reaches the form in the shape formError gives it.
 */
import { Lumora } from '@/api/lumora';
import { username } from '@/state/account/userSelectors';
import { latest } from '../binding';
import { formError } from '../formError';
import { requestHandler } from '../requestHandler';

const submitFeedback = requestHandler('SUBMIT_FEEDBACK', {
  send: (token, { feedbacks }, state) =>
    Lumora.feedback.submitFeedback(token, username(state) ?? '', feedbacks),
  reject: formError,
});

export const feedbackBindings = [latest('SUBMIT_FEEDBACK', submitFeedback)];
