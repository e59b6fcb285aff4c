import { callApi } from './callApi';
import { createFeedbackMember } from './feedbackApi';

/** Every exchange with the service and the outside photo sources goes through a member of this record. */
export const Lumora = {
  feedback: createFeedbackMember(callApi),
};
