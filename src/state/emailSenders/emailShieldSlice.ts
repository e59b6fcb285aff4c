import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type {
  EmailRequestImage,
  EmailSenderLists,
  EmailSenderRequests,
  ValidatingRequest,
} from '@/core/records/emailSenderRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';

/** What one sender has e-mailed. */
export interface SenderItems {
  slides: PlaylistSlide[];
  /** Where the next page starts; 0 when the whole list was fetched. */
  offset: number;
}

export interface EmailShieldState {
  meta: { loading: boolean; error: unknown };
  /** `requests.data` is absent until the first response. */
  data: EmailSenderLists & { requests: EmailSenderRequests };
  requestsByUser: Record<string, SenderItems>;
  /** In the order of the sender's request ids. */
  imagesByRequester: Record<string, EmailRequestImage[]>;
  /** Newest first */
  validatingRequest: ValidatingRequest[];
}

const loading = { loading: true, error: null };
const settled = { loading: false, error: null };

const initialState: EmailShieldState = {
  meta: settled,
  data: { allowed: [], blocked: [], requests: {} },
  requestsByUser: {},
  imagesByRequester: {},
  validatingRequest: [],
};

/** Loading lasts until the following fetch has answered. */
function removeWaitingSender(state: EmailShieldState, email: string): EmailShieldState {
  const { requests } = state.data;
  const waiting = requests.data ?? [];
  const index = waiting.findIndex(({ senderEmail }) => senderEmail === email);
  const data = waiting.filter((_sender, at) => at !== index);
  return { ...state, data: { ...state.data, requests: { ...requests, data } }, meta: loading };
}

/** A page that does not follow the held ones is left out. */
function foldItems(
  held: SenderItems | undefined,
  { slides, offset }: ActionOf<'GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_SUCCESS'>['payload'],
): SenderItems {
  if (offset === undefined) return { slides, offset: 0 };
  if (offset === 0 || !held) return { slides, offset: offset + slides.length };
  if (offset !== held.offset) return held;
  return { slides: [...held.slides, ...slides], offset: offset + slides.length };
}

export function emailShield(state: EmailShieldState = initialState, action: Action): EmailShieldState {
  switch (action.type) {
    case types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS:
    case types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS:
    case types.REJECT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS:
      return removeWaitingSender(state, action.payload.email);

    case types.GET_EMAIL_SHIELD_REQUESTS:
    case types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER:
    case types.GET_EMAIL_SHIELD_SENDERS:
    case types.GET_EMAIL_SHIELD_REQUESTER_IMAGES:
      return { ...state, meta: loading };
    case types.GET_EMAIL_SHIELD_REQUESTS_ERROR:
    case types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_ERROR:
    case types.GET_EMAIL_SHIELD_SENDERS_ERROR:
    case types.GET_EMAIL_SHIELD_REQUESTER_IMAGES_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };

    case types.GET_EMAIL_SHIELD_REQUESTS_SUCCESS:
      return { ...state, data: { ...state.data, requests: action.payload.requests }, meta: settled };
    case types.GET_EMAIL_SHIELD_SENDERS_SUCCESS: {
      const { allowed, blocked } = action.payload;
      return { ...state, data: { ...state.data, allowed, blocked }, meta: settled };
    }
    case types.GET_EMAIL_SHIELD_REQUESTER_IMAGES_SUCCESS: {
      const { email, images } = action.payload;
      const imagesByRequester = { ...state.imagesByRequester, [email]: images };
      return { ...state, imagesByRequester, meta: settled };
    }
    case types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_SUCCESS: {
      const { email } = action.payload;
      const items = foldItems(state.requestsByUser[email], action.payload);
      return { ...state, requestsByUser: { ...state.requestsByUser, [email]: items }, meta: settled };
    }
    case types.ERASE_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER: {
      const erased: SenderItems = { slides: [], offset: 0 };
      return { ...state, requestsByUser: { ...state.requestsByUser, [action.payload.email]: erased } };
    }

    case types.SET_EMAIL_SHIELD_VALIDATING_REQUEST:
      return { ...state, validatingRequest: [action.payload, ...state.validatingRequest] };
    case types.REMOVE_EMAIL_SHIELD_VALIDATING_REQUEST: {
      const { email } = action.payload;
      return { ...state, validatingRequest: state.validatingRequest.filter(entry => entry.email !== email) };
    }
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
