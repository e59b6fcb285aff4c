import { call, put } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import type { EmailSender } from '@/core/records/emailSenderRecords';
import { every, latest, latestPer } from '../binding';
import { inTurn } from '../inTurn';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';
import { unlessDone } from '../unlessDone';

const nothing = () => undefined;

const setEmailShieldStatus = requestHandler('SET_EMAIL_SHIELD_STATUS', {
  send: (token, { status }) =>
    inTurn('account', () =>
      Lumora.settings.changeUserSettings(token, { data: { emailShieldOn: status ? 'true' : 'false' } }),
    ),
  succeeded: (_answer, { payload: { status } }) => ({
    type: types.SET_SETTINGS_SUCCESS,
    payload: { settings: { emailShield: status } },
  }),
});

const getEmailShieldRequests = requestHandler(
  'GET_EMAIL_SHIELD_REQUESTS' as 'GET_EMAIL_SHIELD_REQUESTS' | 'GET_EMAIL_SHIELD_REQUESTS_WITH_RESOLVE',
  {
    send: token => Lumora.emailShield.getRequests(token),
    succeeded: requests => ({ type: types.GET_EMAIL_SHIELD_REQUESTS_SUCCESS, payload: { requests } }),
    resolve: requests => ({ requests }),
    failed: error => ({ type: types.GET_EMAIL_SHIELD_REQUESTS_ERROR, payload: { error } }),
  },
);

const getEmailShieldRequesterImages = requestHandler('GET_EMAIL_SHIELD_REQUESTER_IMAGES', {
  send: (token, { requestIds }) => Lumora.emailShield.getRequesterImages(token, requestIds),
  succeeded: (images, { payload: { email } }) => ({
    type: types.GET_EMAIL_SHIELD_REQUESTER_IMAGES_SUCCESS,
    payload: { email, images },
  }),
  failed: error => ({ type: types.GET_EMAIL_SHIELD_REQUESTER_IMAGES_ERROR, payload: { error } }),
});

const getEmailShieldSenders = requestHandler('GET_EMAIL_SHIELD_SENDERS', {
  *send(token) {
    const allowed = yield* call(Lumora.emailShield.getAllowedSenders, token);
    const blocked = yield* call(Lumora.emailShield.getBlockedSenders, token);
    return { allowed: allowed.data, blocked: blocked.data };
  },
  succeeded: payload => ({ type: types.GET_EMAIL_SHIELD_SENDERS_SUCCESS, payload }),
  resolve: senders => senders,
  failed: error => ({ type: types.GET_EMAIL_SHIELD_SENDERS_ERROR, payload: { error } }),
});

const getEmailShieldRequestsDetailByUser = requestHandler('GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER', {
  send: (token, { email, size, offset }) =>
    Lumora.emailShield.getRequestDetailByUser(token, email, size, offset),
  succeeded: (slides, { payload: { email, offset } }) => ({
    type: types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_SUCCESS,
    payload: { slides, email, offset },
  }),
  failed: error => ({ type: types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER_ERROR, payload: { error } }),
});

const setEmailShieldSenderToBlocked = requestHandler('BLOCK_EMAIL_SHIELD_SENDER', {
  send: (token, { email }) => Lumora.emailShield.blockSender(token, email),
  reject: nothing,
});

const setEmailShieldSenderToUnblocked = requestHandler('UNBLOCK_EMAIL_SHIELD_SENDER', {
  send: (token, { email }) => Lumora.emailShield.unblockSender(token, email),
  reject: nothing,
});

const setEmailShieldSenderToErased = requestHandler('ERASE_EMAIL_SHIELD_SENDER', {
  send: (token, { email }) => Lumora.emailShield.eraseSender(token, email),
  succeeded: (_answer, { payload: { email } }) => ({
    type: types.ERASE_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER,
    payload: { email },
  }),
  reject: nothing,
});

const isAmong = async (senders: Promise<{ data: EmailSender[] }>, email: string) =>
  (await senders).data.some(({ senderEmail }) => senderEmail === email);

const acceptEmailShieldSenderRequest = requestHandler('ACCEPT_EMAIL_SHIELD_SENDER_REQUEST', {
  send: (token, { email }) =>
    unlessDone(Lumora.emailShield.acceptSenderRequest(token, email), () =>
      isAmong(Lumora.emailShield.getAllowedSenders(token), email),
    ),
  succeeded: () => ({ type: types.GET_EMAIL_SHIELD_REQUESTS }),
  *after(_answer, { payload }) {
    yield* put({
      type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS,
      payload: withoutCallbacks(payload),
    });
  },
  reject: nothing,
});

const blockEmailShieldSenderRequest = requestHandler('BLOCK_EMAIL_SHIELD_SENDER_REQUEST', {
  send: (token, { email }) =>
    unlessDone(Lumora.emailShield.blockSenderRequest(token, email), () =>
      isAmong(Lumora.emailShield.getBlockedSenders(token), email),
    ),
  succeeded: () => [{ type: types.GET_EMAIL_SHIELD_SENDERS }, { type: types.GET_EMAIL_SHIELD_REQUESTS }],
  *after(_answer, { payload }) {
    yield* put({ type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS, payload: withoutCallbacks(payload) });
  },
  failed: () => ({ type: types.GET_EMAIL_SHIELD_REQUESTS }),
  reject: nothing,
});

const rejectEmailShieldSenderRequest = requestHandler('REJECT_EMAIL_SHIELD_SENDER_REQUEST', {
  send: (token, { email }) => Lumora.emailShield.rejectSenderRequest(token, email),
  *after(_answer, { payload }) {
    yield* put({
      type: types.REJECT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS,
      payload: withoutCallbacks(payload),
    });
  },
  reject: nothing,
});

export const emailSenderBindings = [
  latest('SET_EMAIL_SHIELD_STATUS', setEmailShieldStatus),
  latest('GET_EMAIL_SHIELD_REQUESTS', getEmailShieldRequests),
  every('GET_EMAIL_SHIELD_REQUESTS_WITH_RESOLVE', getEmailShieldRequests),
  latestPer(['email'], 'GET_EMAIL_SHIELD_REQUESTER_IMAGES', getEmailShieldRequesterImages),
  every('GET_EMAIL_SHIELD_SENDERS', getEmailShieldSenders),
  latestPer(['email'], 'GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER', getEmailShieldRequestsDetailByUser),
  every('BLOCK_EMAIL_SHIELD_SENDER', setEmailShieldSenderToBlocked),
  every('UNBLOCK_EMAIL_SHIELD_SENDER', setEmailShieldSenderToUnblocked),
  every('ERASE_EMAIL_SHIELD_SENDER', setEmailShieldSenderToErased),
  every('ACCEPT_EMAIL_SHIELD_SENDER_REQUEST', acceptEmailShieldSenderRequest),
  every('BLOCK_EMAIL_SHIELD_SENDER_REQUEST', blockEmailShieldSenderRequest),
  every('REJECT_EMAIL_SHIELD_SENDER_REQUEST', rejectEmailShieldSenderRequest),
];
