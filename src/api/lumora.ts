import { callApi } from './callApi';
import { createEventsMember } from './eventsApi';
import { createFeedbackMember } from './feedbackApi';
import { createFramesMember } from './framesApi';
import { createGiftingMember } from './giftingApi';
import { networkMember } from './networkApi';

/** Every exchange with the service and the outside photo sources goes through a member of this record. */
export const Lumora = {
  feedback: createFeedbackMember(callApi),
  frames: createFramesMember(callApi),
  gifting: createGiftingMember(callApi),
  events: createEventsMember(callApi),
  network: networkMember,
};
