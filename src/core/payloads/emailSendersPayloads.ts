import type {
  EmailRequestImage,
  EmailSenderLists,
  EmailSenderRequests,
  ValidatingRequest,
} from '@/core/records/emailSenderRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { Callbacks, ErrorPayload } from '../action';

type SenderDecision = { email: string } & Callbacks;

export interface EmailSendersPayloads {
  /** Whether photos from new e-mail senders wait for approval. */
  SET_EMAIL_SHIELD_STATUS: { status: boolean } & Callbacks;

  GET_EMAIL_SHIELD_REQUESTS: Callbacks<{ requests: EmailSenderRequests }> | undefined;
  /** For callers that wait for the response: a newer one does not cancel it. */
  GET_EMAIL_SHIELD_REQUESTS_WITH_RESOLVE: Callbacks<{ requests: EmailSenderRequests }> | undefined;
  GET_EMAIL_SHIELD_REQUESTS_SUCCESS: { requests: EmailSenderRequests };
  GET_EMAIL_SHIELD_REQUESTS_ERROR: ErrorPayload;
  GET_EMAIL_SHIELD_REQUESTER_IMAGES: { email: string; requestIds: (number | string)[] };
  GET_EMAIL_SHIELD_REQUESTER_IMAGES_SUCCESS: { email: string; images: EmailRequestImage[] };
  GET_EMAIL_SHIELD_REQUESTER_IMAGES_ERROR: ErrorPayload;
  GET_EMAIL_SHIELD_SENDERS: Callbacks<EmailSenderLists> | undefined;
  GET_EMAIL_SHIELD_SENDERS_SUCCESS: EmailSenderLists;
  GET_EMAIL_SHIELD_SENDERS_ERROR: ErrorPayload;

  /** These three concern senders who have been decided on. */
  BLOCK_EMAIL_SHIELD_SENDER: SenderDecision;
  UNBLOCK_EMAIL_SHIELD_SENDER: SenderDecision;
  /** Deletes what the sender has e-mailed. */
  ERASE_EMAIL_SHIELD_SENDER: SenderDecision;
  GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER: { email: string; size?: number; offset?: number };
  GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_SUCCESS: {
    email: string;
    slides: PlaylistSlide[];
    offset?: number;
  };
  GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_ERROR: ErrorPayload;
  ERASE_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER: { email: string };

  /** These three answer a waiting sender; the results name the sender and what else the request carried. */
  ACCEPT_EMAIL_SHIELD_SENDER_REQUEST: SenderDecision;
  ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS: { email: string };
  BLOCK_EMAIL_SHIELD_SENDER_REQUEST: SenderDecision;
  BLOCK_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS: { email: string };
  REJECT_EMAIL_SHIELD_SENDER_REQUEST: SenderDecision;
  REJECT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS: { email: string };

  SET_EMAIL_SHIELD_VALIDATING_REQUEST: ValidatingRequest;
  REMOVE_EMAIL_SHIELD_VALIDATING_REQUEST: { email: string };
}
