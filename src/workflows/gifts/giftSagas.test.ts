import { callApi } from '@/api/callApi';
import * as types from '@/core/actionTypes';
import { runHandler } from '../testing/runHandler';
import { getGreetings, getGreetingsUploadUrlSaga } from './giftGreetingSagas';
import { addGiftContributor, createGiftSaga } from './giftSagas';

jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
const service = jest.mocked(callApi);

const setup = { recipientName: 'Ann', recipientEmail: 'a@b.c' };

test('a new gift brings its playlist, which stands in the state first', async () => {
  service.mockResolvedValue({ giftId: 4, playlistId: 40, giftCode: 'X' });
  const resolve = jest.fn();
  const { sent, task, getState } = runHandler(
    createGiftSaga,
    { type: types.CREATE_GIFT, payload: { setup, resolve } },
    { gifting: { giftSetup: setup } },
  );
  await task.toPromise();
  expect(sent.map(({ type }) => type)).toEqual([types.CREATE_PLAYLIST_SUCCESS, types.CREATE_GIFT_SUCCESS]);
  expect(getState().gifting.gift[4]).toMatchObject(setup);
  expect(resolve.mock.calls[0][0]).toMatchObject({
    playlist: { id: 40, name: "Ann's Gift" },
    gift: { giftId: 4 },
  });
});

test.each([
  [true, { usernames: ['ann', 'bob'] }, [{ success: false, reason: 'full' }]],
  [false, { email: 'ann' }, { id: 1 }],
])('invites contributors, by user name: %p', async (isUsername, body, response) => {
  service.mockResolvedValue(response);
  const resolve = jest.fn();
  const payload = { giftId: 4, ids: ['ann', 'bob'], isUsername, resolve };
  await runHandler(addGiftContributor, { type: types.ADD_GIFT_CONTRIBUTOR, payload }).task.toPromise();
  expect(service.mock.calls[0]?.[2]?.data).toEqual(body);
  const contributors = isUsername ? response : [{ id: 1, success: true }];
  expect(resolve).toHaveBeenCalledWith({ giftId: 4, contributors });
});

test('a failed greeting request names its gift, without the functions of the caller', async () => {
  service.mockRejectedValue({ message: 'no' });
  const reject = jest.fn();
  const { sent, task } = runHandler(getGreetings, {
    type: types.GET_GIFT_GREETINGS,
    payload: { giftId: 4, reject },
  });
  await task.toPromise();
  const failure = { giftId: 4, error: new Error('no') };
  expect(sent).toEqual([{ type: types.GET_GIFT_GREETINGS_ERROR, payload: failure }]);
  expect(reject).toHaveBeenCalledWith(failure);
});

test('the permission to post a file reaches the caller and no action', async () => {
  const uploadInfo = { image: { s3UploadUrl: 'https://files', batchUploadId: 'b' } };
  service.mockResolvedValue(uploadInfo);
  const resolve = jest.fn();
  const payload = { giftId: 4, greetingId: 8, type: 'photo', resolve } as const;
  const { sent, task } = runHandler(getGreetingsUploadUrlSaga, {
    type: types.GET_GREETINGS_UPLOAD_URL,
    payload,
  });
  await task.toPromise();
  expect(resolve).toHaveBeenCalledWith({ giftId: 4, greetingId: 8, uploadInfo });
  expect(JSON.stringify(sent)).not.toContain('https://files');
});
