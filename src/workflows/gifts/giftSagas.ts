import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { parsePlaylist } from '@/core/playlists/playlistFeatures';
import type { ContributorResult } from '@/core/records/giftRecords';
import i18n from '@/i18n/i18n';
import { latest, latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { failedRequest } from '../failedRequest';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { withoutCallbacks } from '../sagaCallbacks';
import { unlessDone } from '../unlessDone';

const nothing = () => undefined;

const getGifts = requestHandler('GET_GIFTS', {
  send: newest.gifts,
  succeeded: gifts => ({ type: types.GET_GIFTS_SUCCESS, payload: { gifts } }),
  resolve: gifts => ({ gifts }),
  failed: error => ({ type: types.GET_GIFTS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

/** A gift brings a playlist of its own, which joins the others at once. */
export const createGiftSaga = requestHandler('CREATE_GIFT', {
  send: async (token, { setup }) => {
    const gift = await Lumora.gifting.createGift(token, setup);
    const { recipientName } = setup;
    const playlist = parsePlaylist({
      id: gift.playlistId as number,
      name: i18n.t('gifting.receiverGiftPlaylistTitle', { recipientName }),
      type: 'normal',
      picture_count: 0,
      on_frames: [],
    });
    return { playlist, gift };
  },
  succeeded: ({ playlist, gift }, { payload: { setup } }) => [
    { type: types.CREATE_PLAYLIST_SUCCESS, payload: { playlist } },
    { type: types.CREATE_GIFT_SUCCESS, payload: { ...gift, setup } },
  ],
  resolve: created => created,
  failed: error => [
    { type: types.CREATE_PLAYLIST_ERROR, payload: errorRecord(error) },
    { type: types.CREATE_GIFT_ERROR, payload: errorRecord(error) },
  ],
  reject: failedRequest,
});

const updateGift = requestHandler('UPDATE_GIFT', {
  send: (token, { giftId, changes }) => Lumora.gifting.updateGift(token, giftId, changes),
  succeeded: (_answer, { payload: { giftId, changes } }) => ({
    type: types.UPDATE_GIFT_SUCCESS,
    payload: { giftId, changes },
  }),
  resolve: (_answer, { payload: { giftId, changes } }) => ({ giftId, changes }),
  failed: error => ({ type: types.UPDATE_GIFT_ERROR, payload: errorRecord(error) }),
  reject: failedRequest,
});

const deleteGift = requestHandler('DELETE_GIFT', {
  send: (token, { giftId }) =>
    unlessDone(Lumora.gifting.deleteGift(token, giftId), async () =>
      (await Lumora.gifting.getGifts(token)).every(({ id }) => id !== giftId),
    ),
  succeeded: (_answer, { payload: { giftId } }) => ({ type: types.DELETE_GIFT_SUCCESS, payload: { giftId } }),
  resolve: (_answer, { payload: { giftId } }) => ({ giftId }),
  failed: error => ({ type: types.DELETE_GIFT_ERROR, payload: errorRecord(error) }),
  reject: failedRequest,
});

const getGiftContributors = requestHandler('GET_GIFT_CONTRIBUTORS', {
  send: async (token, { giftId }) => ({
    giftId,
    giftContributors: await Lumora.gifting.getGiftContributors(token, giftId),
  }),
  succeeded: payload => ({ type: types.GET_GIFT_CONTRIBUTORS_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.GET_GIFT_CONTRIBUTORS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

/** One result for each user name; the single result of an e-mail invitation says less and counts as success. */
const resultsOf = (response: ContributorResult | ContributorResult[]) =>
  Array.isArray(response) ? response : [{ ...response, success: true }];

export const addGiftContributor = requestHandler('ADD_GIFT_CONTRIBUTOR', {
  send: (token, { giftId, ids, isUsername }) =>
    Lumora.gifting.addGiftContributor(token, giftId, isUsername ? { usernames: ids } : { email: ids?.[0] }),
  succeeded: (contributors, { payload: { giftId } }) => ({
    type: types.ADD_GIFT_CONTRIBUTOR_SUCCESS,
    payload: { giftId, contributors },
  }),
  resolve: (contributors, { payload: { giftId } }) => ({ giftId, contributors: resultsOf(contributors) }),
  failed: error => ({ type: types.ADD_GIFT_CONTRIBUTOR_ERROR, payload: errorRecord(error) }),
  reject: (error, { payload }) => ({ ...withoutCallbacks(payload), ...errorRecord(error) }),
});

const removeGiftContributor = requestHandler('REMOVE_GIFT_CONTRIBUTOR', {
  send: (token, { giftId, contributorId }) =>
    unlessDone(Lumora.gifting.removeGiftContributor(token, giftId, contributorId), async () =>
      (await Lumora.gifting.getGiftContributors(token, giftId)).every(
        helper => helper.contributorId !== contributorId,
      ),
    ),
  succeeded: (_answer, { payload: { giftId, contributorId } }) => ({
    type: types.REMOVE_GIFT_CONTRIBUTOR_SUCCESS,
    payload: { giftId, contributorId },
  }),
  resolve: (_answer, { payload: { giftId } }) => ({ giftId }),
  failed: error => ({ type: types.REMOVE_GIFT_CONTRIBUTOR_ERROR, payload: errorRecord(error) }),
  reject: failedRequest,
});

const getGiftFlags = requestHandler('GET_GIFT_FLAGS', {
  send: async (token, { giftId }) => ({ giftId, data: await Lumora.gifting.getGiftFlags(token, giftId) }),
  succeeded: payload => ({ type: types.GET_GIFT_FLAGS_SUCCESS, payload }),
  resolve: response => response,
  failed: error => ({ type: types.GET_GIFT_FLAGS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const setGiftFlags = requestHandler('SET_GIFT_FLAGS', {
  send: (token, { giftId, data }) => Lumora.gifting.setGiftFlags(token, giftId, data),
  succeeded: (_answer, { payload: { giftId, data } }) => ({
    type: types.SET_GIFT_FLAGS_SUCCESS,
    payload: { giftId, data },
  }),
  resolve: (_answer, { payload: { giftId } }) => ({ giftId }),
  failed: error => ({ type: types.SET_GIFT_FLAGS_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

const getFramesNoGiftingSupport = requestHandler('GET_FRAMES_NO_GIFTING_SUPPORT', {
  send: token => Lumora.gifting.getFramesNoGiftingSupport(token),
  succeeded: data => ({ type: types.GET_FRAMES_NO_GIFTING_SUPPORT_SUCCESS, payload: { data } }),
  resolve: data => ({ data }),
  failed: error => ({ type: types.GET_FRAMES_NO_GIFTING_SUPPORT_ERROR, payload: errorRecord(error) }),
  reject: nothing,
});

export const giftBindings = [
  latestByKey('GET_GIFTS', getGifts),
  latest('CREATE_GIFT', createGiftSaga),
  latestByKey('UPDATE_GIFT', updateGift),
  latestByKey('DELETE_GIFT', deleteGift),
  latestByKey('GET_GIFT_CONTRIBUTORS', getGiftContributors),
  latestByKey('ADD_GIFT_CONTRIBUTOR', addGiftContributor),
  latestByKey('REMOVE_GIFT_CONTRIBUTOR', removeGiftContributor),
  latestByKey('GET_GIFT_FLAGS', getGiftFlags),
  latestByKey('SET_GIFT_FLAGS', setGiftFlags),
  latestByKey('GET_FRAMES_NO_GIFTING_SUPPORT', getFramesNoGiftingSupport),
];
