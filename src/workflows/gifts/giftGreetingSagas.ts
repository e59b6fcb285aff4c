/*
 * Sends the requests about gifts: their greetings and media, invitations to contribute, gift codes
 * and the gift that belongs to a frame. Many handlers pack the service's answer together with the
 * ids from the request, and this one object then serves both as the payload of the success action
 * and as the value for the caller. Failures are shaped by failedRequest or errorRecord, and a
 * handler may use one for the store and the other for the caller. The bindings at the end connect
 * the handlers to their action types through latestByKey.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { failedRequest } from '../failedRequest';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';
import { unlessDone } from '../unlessDone';

const createGreetings = requestHandler('CREATE_GIFT_GREETINGS', {
  // The message comes from the request and not from the answer, so store and caller learn what was
  // written without searching the greetings for it.
  send: async (token, { giftId, message }) => ({
    giftId,
    greetings: await Lumora.gifting.createGreetings(token, { giftId, message }),
    message,
  }),
  succeeded: payload => ({ type: types.CREATE_GIFT_GREETINGS_SUCCESS, payload }),
  // Passes on the object that send built, so the caller sees the same giftId, greetings and
  // message as the store.
  resolve: response => response,
  // failedRequest also receives the action, so the error payload can draw on the request as well
  // as on the error. It serves as reject too.
  failed: (error, action) => ({
    type: types.CREATE_GIFT_GREETINGS_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

/**
 * Exported in addition to being bound below, so other modules can use the handler directly.
 */
export const getGreetings = requestHandler('GET_GIFT_GREETINGS', {
  send: async (token, { giftId }) => ({
    giftId,
    greetings: await Lumora.gifting.getGreetings(token, giftId),
  }),
  succeeded: payload => ({ type: types.GET_GIFT_GREETINGS_SUCCESS, payload }),
  resolve: response => response,
  failed: (error, action) => ({
    type: types.GET_GIFT_GREETINGS_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

/** The permission to post the file goes to the caller alone. */
export const getGreetingsUploadUrlSaga = requestHandler('GET_GREETINGS_UPLOAD_URL', {
  send: (token, payload) => Lumora.gifting.getUploadURL(token, payload),
  // The first parameter is left unused on purpose: the success action says only for which greeting
  // an upload was granted.
  succeeded: (_uploadInfo, { payload: { giftId, greetingId } }) => ({
    type: types.GET_GREETINGS_UPLOAD_URL_SUCCESS,
    payload: { giftId, greetingId },
  }),
  // This is the one place where uploadInfo leaves the handler, so a caller that gives no callback
  // cannot get at it. The ids come along to match the answer to its greeting.
  resolve: (uploadInfo, { payload: { giftId, greetingId } }) => ({ giftId, greetingId, uploadInfo }),
  failed: (error, action) => ({
    type: types.GET_GREETINGS_UPLOAD_URL_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

const updateGreetingsSaga = requestHandler('UPDATE_GIFT_GREETINGS', {
  // greetingId goes to the service but is not part of the result; store and caller get the gift,
  // the new message and the greetings.
  send: async (token, { giftId, greetingId, message }) => ({
    giftId,
    message,
    greetings: await Lumora.gifting.updateGreetings(token, { giftId, greetingId, message }),
  }),
  succeeded: payload => ({ type: types.UPDATE_GIFT_GREETINGS_SUCCESS, payload }),
  resolve: response => response,
  failed: (error, action) => ({
    type: types.UPDATE_GIFT_GREETINGS_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

const deleteGreetingsSaga = requestHandler('DELETE_GIFT_GREETINGS', {
  // Keeps greetingId in the result, unlike the update, so that the store can tell which greeting
  // was deleted.
  send: async (token, { giftId, greetingId }) => ({
    giftId,
    greetingId,
    greetings: await Lumora.gifting.deleteGreetings(token, { giftId, greetingId }),
  }),
  succeeded: payload => ({ type: types.DELETE_GIFT_GREETINGS_SUCCESS, payload }),
  resolve: response => response,
  failed: (error, action) => ({
    type: types.DELETE_GIFT_GREETINGS_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

const deleteGreetingMediaSaga = requestHandler('DELETE_GIFT_GREETING_MEDIA', {
  // The result has the same shape as that of deleting a whole greeting, so only the action type
  // tells the two apart.
  send: async (token, { giftId, greetingId }) => ({
    giftId,
    greetingId,
    greetings: await Lumora.gifting.deleteGreetingMedia(token, { giftId, greetingId }),
  }),
  succeeded: payload => ({ type: types.DELETE_GIFT_GREETING_MEDIA_SUCCESS, payload }),
  resolve: response => response,
  failed: (error, action) => ({
    type: types.DELETE_GIFT_GREETING_MEDIA_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

const getGiftInvites = requestHandler('GET_GIFT_INVITES', {
  send: newest.giftInvites,
  succeeded: giftInvites => ({ type: types.GET_GIFT_INVITES_SUCCESS, payload: { giftInvites } }),
  // Wrapped under the same key as in the success action, so the caller reads giftInvites from an
  // object and not a bare answer.
  resolve: giftInvites => ({ giftInvites }),
  failed: error => ({ type: types.GET_GIFT_INVITES_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const getGiftInvite = requestHandler('GET_GIFT_INVITE', {
  // The invitation is found by its contributorCode alone; no gift id is needed.
  send: (token, { contributorCode }) => Lumora.gifting.getGiftInvite(token, contributorCode),
  succeeded: giftInvite => ({ type: types.GET_GIFT_INVITE_SUCCESS, payload: { giftInvite } }),
  resolve: giftInvite => ({ giftInvite }),
  failed: error => ({ type: types.GET_GIFT_INVITE_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const acceptGiftInvite = requestHandler('ACCEPT_GIFT_INVITE', {
  send: (token, { contributorCode }) => Lumora.gifting.acceptGiftInvite(token, contributorCode),
  // The code is taken from the request, since the answer is not used. It is what identifies the
  // accepted invitation to the store and, below, to the caller.
  succeeded: (_answer, { payload: { contributorCode } }) => ({
    type: types.ACCEPT_GIFT_INVITE_SUCCESS,
    payload: { contributorCode },
  }),
  resolve: (_answer, { payload: { contributorCode } }) => ({ contributorCode }),
  // The store's error comes from errorRecord while the caller's comes from failedRequest, so the
  // two need not have the same shape.
  failed: error => ({ type: types.ACCEPT_GIFT_INVITE_ERROR, payload: errorRecord(error) }),
  reject: failedRequest,
});

const declineGiftInvite = requestHandler('DECLINE_GIFT_INVITE', {
  send: (token, { contributorCode }) => Lumora.gifting.declineGiftInvite(token, contributorCode),
  // Mirrors the acceptance: the service's answer is dropped, and the request's code names the
  // invitation that was declined.
  succeeded: (_answer, { payload: { contributorCode } }) => ({
    type: types.DECLINE_GIFT_INVITE_SUCCESS,
    payload: { contributorCode },
  }),
  resolve: (_answer, { payload: { contributorCode } }) => ({ contributorCode }),
  failed: error => ({ type: types.DECLINE_GIFT_INVITE_ERROR, payload: errorRecord(error) }),
  reject: failedRequest,
});

const redeemGiftCode = requestHandler('REDEEM_GIFT_CODE', {
  // The payload is spread without its callbacks, so these do not end up in the success action.
  // response is set last and would replace a payload field of that name.
  send: async (token, payload) => ({
    ...withoutCallbacks(payload),
    response: await unlessDone(
      Lumora.gifting.redeemGiftCode(token, payload),
      async () => (await Lumora.gifting.getFrameGift(token, payload.frameId)).giftCode === payload.giftCode,
    ),
  }),
  succeeded: payload => ({ type: types.REDEEM_GIFT_CODE_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.REDEEM_GIFT_CODE_ERROR, payload: errorRecord(error) }),
  reject: failedRequest,
});

const getFrameGift = requestHandler('GET_FRAME_GIFT', {
  // frameId is added from the request, so that the gift can be assigned to its frame whatever the
  // answer contains.
  send: async (token, { frameId }) => ({ frameId, gift: await Lumora.gifting.getFrameGift(token, frameId) }),
  succeeded: payload => ({ type: types.GET_FRAME_GIFT_SUCCESS, payload }),
  resolve: response => response,
  failed: (error, action) => ({ type: types.GET_FRAME_GIFT_ERROR, payload: failedRequest(error, action) }),
  reject: failedRequest,
});

const getFrameGreetings = requestHandler('GET_FRAME_GIFT_GREETINGS', {
  // Here the greetings are looked up by frame, so the result carries frameId where the requests
  // above carry giftId.
  send: async (token, { frameId }) => ({
    frameId,
    greetings: await Lumora.gifting.getFrameGreetings(token, frameId),
  }),
  succeeded: payload => ({ type: types.GET_FRAME_GIFT_GREETINGS_SUCCESS, payload }),
  resolve: response => response,
  failed: (error, action) => ({
    type: types.GET_FRAME_GIFT_GREETINGS_ERROR,
    payload: failedRequest(error, action),
  }),
  reject: failedRequest,
});

/**
 * latestByKey gets only the type and the handler, so what keeps requests apart is decided there
 * and not in this list. A handler added above has no effect on its action until it is entered
 * here.
 */
export const giftGreetingBindings = [
  latestByKey('CREATE_GIFT_GREETINGS', createGreetings),
  latestByKey('GET_GIFT_GREETINGS', getGreetings),
  latestByKey('GET_GREETINGS_UPLOAD_URL', getGreetingsUploadUrlSaga),
  latestByKey('UPDATE_GIFT_GREETINGS', updateGreetingsSaga),
  latestByKey('DELETE_GIFT_GREETINGS', deleteGreetingsSaga),
  latestByKey('DELETE_GIFT_GREETING_MEDIA', deleteGreetingMediaSaga),
  latestByKey('GET_GIFT_INVITES', getGiftInvites),
  latestByKey('GET_GIFT_INVITE', getGiftInvite),
  latestByKey('ACCEPT_GIFT_INVITE', acceptGiftInvite),
  latestByKey('DECLINE_GIFT_INVITE', declineGiftInvite),
  latestByKey('REDEEM_GIFT_CODE', redeemGiftCode),
  latestByKey('GET_FRAME_GIFT', getFrameGift),
  latestByKey('GET_FRAME_GIFT_GREETINGS', getFrameGreetings),
];
