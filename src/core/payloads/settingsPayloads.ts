import type { Feedback } from '@/core/records/feedbackRecords';
import type { Callbacks, ErrorPayload } from '../action';

export interface SettingsPayloads {
  SUBMIT_FEEDBACK: { feedback: Feedback } & Callbacks;
  SUBMIT_FEEDBACK_SUCCESS: undefined;
  SUBMIT_FEEDBACK_ERROR: ErrorPayload;
}
