/*
 * Runs the gifting member over a recording callApi and compares both the request it made and the
 * value it returned. The table covers ordinary calls; a last test covers a refusal.
 */
import { createGiftingMember } from './giftingApi';
import { recordingCallApi } from './testing/recordingCallApi';

type Gifting = ReturnType<typeof createGiftingMember>;

/**
 * The ids 4 and 8 reappear in the expected paths, such as /v3/gifts/4/greetings/8/media.
 */
const greeting = { giftId: 4, greetingId: 8 };
const details = { recipientEmail: 'a@b.c', recipientName: 'Ann', relationship: 'Aunt', occasion: 'Birthday' };

/**
 * One array stands in for single records as well as lists, since both kinds of reader let it
 * through unchanged.
 */
const response = [{ giftId: 4 }];

// A row has a name, the call, the recorded request and the expected result. The request is method
// with path, then the token, then the data if there is any. The result is true where the member
// discards the answer. Spreading in a resolve function adds a property that the type does not
// know, to show that it is not sent.
test.each<[string, (gifting: Gifting) => Promise<unknown>, unknown[], unknown]>([
  ['gifts', g => g.getGifts('T'), ['GET /v3/gifts', 'T'], response],
  [
    'a new gift, with its five details only',
    g => g.createGift('T', { ...details, occasionTimezone: 'UTC', ...{ resolve: () => {} } }),
    ['POST /v3/gifts', 'T', { ...details, occasionTimezone: 'UTC' }],
    response,
  ],
  [
    'a change',
    g => g.updateGift('T', 4, { occasionDate: '' }),
    ['POST /v3/gifts/4/', 'T', { occasionDate: '' }],
    true,
  ],
  ['a deletion', g => g.deleteGift('T', 4), ['DELETE /v3/gifts/4/', 'T'], true],
  [
    'a new greeting',
    g => g.createGreetings('T', { giftId: 4, message: 'Hi' }),
    ['POST /v3/gifts/4/greetings', 'T', { message: 'Hi' }],
    response,
  ],
  [
    'a changed greeting',
    g => g.updateGreetings('T', { ...greeting, message: 'Hi' }),
    ['POST /v3/gifts/4/greetings/8', 'T', { message: 'Hi' }],
    response,
  ],
  [
    'the place for a video',
    g => g.getUploadURL('T', { ...greeting, type: 'video' }),
    ['GET /v3/gifts/4/greetings/8/video-upload-url', 'T'],
    response,
  ],
  [
    'removing the media',
    g => g.deleteGreetingMedia('T', greeting),
    ['DELETE /v3/gifts/4/greetings/8/media', 'T'],
    response,
  ],
  [
    'removing a contributor',
    g => g.removeGiftContributor('T', 4, 6),
    ['DELETE /v3/gifts/4/contributors/6', 'T'],
    true,
  ],
  [
    'an invitation whose code would change the path',
    g => g.getGiftInvite('T', 'a/../b'),
    ['GET /v3/gifts/contributors/a%2F..%2Fb', 'T'],
    response,
  ],
  [
    'declining',
    g => g.declineGiftInvite('T', 'abc'),
    ['POST /v3/gifts/my-invitations', 'T', { contributorCode: 'abc', isAccept: false }],
    response,
  ],
  [
    'redeeming a code',
    g =>
      g.redeemGiftCode('T', { frameId: 'f1', giftEmail: 'a@b.c', giftCode: 'X', ...{ resolve: () => {} } }),
    ['POST /v3/gifts/redeem', 'T', { frameId: 'f1', giftEmail: 'a@b.c', giftCode: 'X' }],
    response,
  ],
  ['the gift of a frame', g => g.getFrameGift('T', 'f1'), ['GET /v3/frames/f1/gifts', 'T'], response],
  [
    'a flag',
    g => g.setGiftFlags('T', 4, { isCompleted: true }),
    ['POST /v3/gifts/4/flags', 'T', { isCompleted: true }],
    response,
  ],
])('asks for %s', async (_name, ask, request, result) => {
  const { callApi, requests } = recordingCallApi(response);
  expect(await ask(createGiftingMember(callApi))).toEqual(result);
  // The outer array makes this a check on the number of requests as well: exactly one for each
  // call.
  expect(requests).toEqual([request]);
});

test('a refused change is a failure with the message of the service', async () => {
  // With true as second argument the recorded call is refused with this object, which has to come
  // out as an Error with the same message.
  const gifting = createGiftingMember(recordingCallApi({ message: 'no' }, true).callApi);
  await expect(gifting.deleteGift('T', 4)).rejects.toEqual(new Error('no'));
});
