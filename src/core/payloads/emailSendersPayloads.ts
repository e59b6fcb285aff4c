import type { Callbacks } from '../action';

export interface EmailSendersPayloads {
  /** Whether photos from new e-mail senders wait for approval. */
  SET_EMAIL_SHIELD_STATUS: { status: boolean } & Callbacks;
}
