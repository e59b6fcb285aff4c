/*
 * Checks the frames member against a recording `callApi`: which requests it sends, what it makes
 * of the answers and how it fails. A table covers calls that send one request; separate tests
 * cover assigning playlists to several frames, the assumed state of a frame, and the messages of
 * failures.
 */
import { config } from '@/platform/appConfig';
import { createFramesMember } from './framesApi';
import { recordingCallApi } from './testing/recordingCallApi';

type Frames = ReturnType<typeof createFramesMember>;

/**
 * Builds a fresh member for each call, so the recorded requests belong to that call alone. It
 * returns them with the result, since most tests compare both.
 */
async function send(response: unknown, ask: (frames: Frames) => Promise<unknown>) {
  const { callApi, requests } = recordingCallApi(response);
  const result = await ask(createFramesMember(callApi));
  return { requests, result };
}

/**
 * The expected options of requests that go to another host; they stand where other rows have the
 * token.
 */
const specs = { baseUrl: config.urls.specsApi };
/**
 * One answer for most rows: `getFrames` takes `frames` out of it, `getFrameSettings` takes
 * `settings`, and other members hand on the whole.
 */
const response = {
  frames: [{ id: 7, frameId: 'f7', name: 'Hall', model: 'K15T-01' }],
  settings: { frame: {} },
};
/**
 * Carries both `id` and `framePk`, because removed frames are checked by the one and invitations
 * by the other.
 */
const list = [{ id: 5, framePk: 5, name: 'Hall' }];
const command = { category: 'carousel', data: '{}' };

// A row holds its name, the call, the expected request and the expected result. `true` or
// undefined as result shows that the member does not pass the answer on. In the last row the slash
// and the question mark are escaped, so '../1?x' stays a single segment, `..%2F1%3Fx`, and cannot
// lead to another address.
test.each<[string, (frames: Frames) => Promise<unknown>, unknown[], unknown]>([
  ['frames', f => f.getFrames('T'), ['GET /v2/frames/', 'T'], response.frames],
  ['removed frames', f => f.getUnsharedFrames('T'), ['GET /v3/shared-frames/unshared', 'T'], list],
  [
    'dropping a removed frame',
    f => f.removeUnsharedFrame('T', 5),
    ['DELETE /v3/shared-frames/unshared/5/', 'T'],
    undefined,
  ],
  ['playlists', f => f.getSharedFramePlaylists('T', 5), ['GET /v3/shared-frames/5/playlists/', 'T'], list],
  ['invitations', f => f.getFrameInvites('T'), ['GET /v3/shared-frames/invites/', 'T'], list],
  ['members', f => f.getFrameMembers('T', 5), ['GET /v3/shared-frames/5/members', 'T'], response],
  [
    'a typed address',
    f => f.inviteFrameAudience('T', { existingFriend: false, allSelected: 'a@b.c' }, 5),
    ['POST /v3/shared-frames/5/members', 'T', { add: [{ email: 'a@b.c' }] }],
    response,
  ],
  [
    'picked friends',
    f => f.inviteFrameAudience('T', { existingFriend: true, allSelected: [{ username: 'ann' }] }, 5),
    ['POST /v3/shared-frames/5/members', 'T', { add: [{ username: 'ann' }] }],
    response,
  ],
  [
    'an admin who is one no longer',
    f => f.demoteFrameAdmin('T', { selectedMemberId: 3 }, 5),
    ['POST /v3/shared-frames/5/members/roles', 'T', { demote: [{ memberId: 3 }] }],
    response,
  ],
  [
    'a new admin',
    f => f.appointFrameAdmin('T', { selectedMemberId: 3 }, 5),
    ['POST /v3/shared-frames/5/members/roles', 'T', { promote: [{ memberId: 3 }] }],
    response,
  ],
  [
    'removing a member',
    f => f.removeFrameMember('T', { selectedMemberId: 3 }, 5),
    ['POST /v3/shared-frames/5/members', 'T', { remove: [{ memberId: 3 }] }],
    response,
  ],
  [
    'leaving',
    f => f.leaveSharedFrame('T', { selectedMemberId: 3 }, 5),
    ['DELETE /v3/shared-frames/5/members/self', 'T'],
    response,
  ],
  [
    'accepting',
    f => f.acceptFrameInvite('T', 9),
    ['POST /v3/shared-frames/invites', 'T', { accept: [{ memberId: 9 }] }],
    response,
  ],
  ['models, without a token', f => f.getSpecs(), ['GET /v1/frame-models/', specs], response],
  ['colours', f => f.getSpecColors(), ['GET /v1/frame-colors', specs], response],
  [
    'the older assignment',
    f => f.update('T', [1, 2], 3),
    ['POST /d/frame/update/', 'T', { frame_pk: '1,2', slideshow_list: '3', operation: 'update' }],
    true,
  ],
  [
    'a command',
    f => f.sendFrameCommand('T', 5, command),
    ['POST /v3/shared-frames/5/command', 'T', command],
    true,
  ],
  ['settings', f => f.getFrameSettings('T', 5), ['GET /v1/frames/5/settings', 'T'], response.settings],
  [
    'shared settings',
    f => f.getSharedFrameSettings('T', 5),
    ['GET /v3/shared-frames/5/settings', 'T'],
    response,
  ],
  [
    'name and place',
    f => f.setFrameInfo('T', 5, 'Hall', 'Home'),
    ['POST /v3/shared-frames/5/settings', 'T', { name: 'Hall', location: 'Home', data: {} }],
    true,
  ],
  [
    'unpairing',
    f => f.unpair('T', 5, 'secret'),
    ['POST /v1/frames/5/unpair', 'T', { password: 'secret' }],
    response,
  ],
  [
    'the last frame',
    f => f.updateLastAccessedFrame('T', 'last_accessed_frame', 5),
    ['POST /v1/users/details', 'T', { name: 'last_accessed_frame', value: 5 }],
    response,
  ],
  [
    'a serial number that would change the path',
    f => f.sendFramePairingEvent('T', '../1?x'),
    ['POST /v1/frames/serial/..%2F1%3Fx/event', 'T', { type: 'showPairingSerialPage' }],
    response,
  ],
])('asks for %s', async (_name, ask, request, result) => {
  // Compares by identity: rows that expect this very `list` are answered with it, all others with
  // `response`. A new row for a list must therefore use the constant and not an equal copy.
  expect(await send(result === list ? list : response, ask)).toEqual({ requests: [request], result });
});

test('assigns playlists with one request a frame and fails with any of them', async () => {
  const body = { add: [{ playlistId: 3 }] };
  // Two frames and one playlist make two requests with equal bodies, in the order of the frames.
  // The empty answer counts as success.
  const { requests, result } = await send('', f => f.updateShared('T', [7, 9], [3], 'add'));
  expect(requests).toEqual([
    ['POST /v3/shared-frames/7/playlists', 'T', body],
    ['POST /v3/shared-frames/9/playlists', 'T', body],
  ]);
  expect(result).toBe(true);
  const refused = createFramesMember(recordingCallApi({ message: 'no' }, true).callApi);
  await expect(refused.updateShared('T', [7, 9], [3], 'add')).rejects.toThrow('no');
});

// Time 0 loses against any real timestamp, so an assumed value cannot displace a known one when
// the newer of two is chosen.
test('a state that is missing or cannot be read is stamped as older than any real one', async () => {
  const power = { value: 'screenSaver', timestamp: 5 };
  const assumed = { slideshow: { value: -1, timestamp: 0 }, orientation: { value: 1, timestamp: 0 } };
  const { result } = await send({ power }, f => f.getFrameState('T', 7));
  // The power state that did arrive keeps its own time 5; only the two missing parts are filled
  // in.
  expect(result).toEqual({ ...assumed, power });
  const refused = createFramesMember(recordingCallApi(undefined, true).callApi);
  // A refused request still resolves, here with the frame's id and power assumed to be off, so
  // callers get a complete state without handling an error.
  expect(await refused.getFrameState('T', 7)).toEqual({
    frameId: 7,
    ...assumed,
    power: { value: 'off', timestamp: 0 },
  });
});

// The patterns are anchored because a plain string given to `toThrow` matches any message that
// contains it; `/^$/` is what proves the message empty.
test('fails with the message of the refusal, wherever it stands', async () => {
  const refusedWith = (failure: unknown) => createFramesMember(recordingCallApi(failure, true).callApi);
  await expect(refusedWith({ message: 'outer' }).getFrames('T')).rejects.toThrow(/^outer$/);
  // A failure that carries nothing still rejects, with an empty message.
  await expect(refusedWith(undefined).getFrames('T')).rejects.toThrow(/^$/);
  const both = refusedWith({ message: 'outer', error: { message: 'inner' } });
  // Inviting prefers the nested message: of 'outer' and 'inner' only 'inner' is left.
  await expect(both.inviteFrameAudience('T', undefined, 7)).rejects.toThrow(/^inner$/);
  // Frame id 0 is reported by a message of its own, not by the empty text of the refusal.
  await expect(refusedWith('').getFrameSettings('T', 0)).rejects.toThrow('Invalid Frame Id: 0');
});
