/*
 * Runs the playlist handlers, and those of albums, shared playlists, casting, captions and likes,
 * against a simulated service. The helper request finds the handler bound to an action, answers
 * its calls by path and records the calls, the actions sent and what the caller was told. Two
 * tables cover plain successes and refusals; the tests after them follow lost connections,
 * batches, the settling time of frame assignments and likes. A run has to be awaited through its
 * task before its records are complete.
 */
import { callApi } from '@/api/callApi';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { connectionLost, kindOf } from '@/core/failure';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { SubmissionError } from '@/core/submissionError';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { albumBindings } from '../albums/albumSagas';
import { castBindings } from '../casting/castSagas';
import { sharedPlaylistBindings } from '../members/sharedPlaylistSagas';
import { runHandler } from '../testing/runHandler';
import { captionBindings } from '../viewer/captionSagas';
import { likeBindings } from '../viewer/likeSagas';
import { framePlaylistBindings } from './framePlaylistSagas';
import { playlistContentBindings } from './playlistContentSagas';
import { playlistBindings } from './playlistSagas';

// Jest lifts this call above the imports, so the sagas already get the mocked callApi when they
// load.
jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));
const service = jest.mocked(callApi);
/**
 * Kept in a constant because the removal test checks what was logged.
 */
const logEvent = jest.spyOn(analytics, 'logEvent');

/**
 * A binding missing from this list cannot be tested here, since request searches nothing else.
 */
const bindings = [
  ...playlistBindings,
  ...playlistContentBindings,
  ...framePlaylistBindings,
  ...albumBindings,
  ...sharedPlaylistBindings,
  ...castBindings,
  ...captionBindings,
  ...likeBindings,
];

/**
 * A plain object rather than an Error, which shows how a handler passes a refusal on:
 * GET_PLAYLISTS rejects with an Error of the same message, while SHARED_PLAYLIST_ADD_AUDIENCE
 * rejects with this object as it is.
 */
const refusal = { name: 'Refused', message: 'Not today' };
/**
 * A symbol equals nothing but itself, so no ordinary response can be taken for a refusal.
 */
const REFUSE = Symbol('refuse');

/** Runs the bound handler against responses by path; what is not listed answers with an empty record. */
function request(action: Action, responses: Record<string, unknown> = {}, slices = {}) {
  const requests: string[] = [];
  // The mock is shared and each call of request replaces its implementation, so a test that makes
  // two requests must await the first before starting the second.
  service.mockImplementation(async (method, path, options) => {
    requests.push(`${method} ${path}`);
    // The playlist list defaults to an array because the handlers call array methods on it; an
    // empty record would make them fail for the wrong reason.
    const respond = responses[String(path)] ?? (String(path) === '/v6/playlists/' ? [] : {});
    // A function is called with the request's options and can refuse by returning REFUSE, or throw
    // an error of its own. Whatever else it returns does not become the answer.
    if (respond === REFUSE || (typeof respond === 'function' && respond(options) === REFUSE)) throw refusal;
    return respond as never;
  });
  // Kind and value are pushed side by side, so a run that resolves with 5 leaves ['resolved', 5],
  // and a caller answered twice would leave four entries.
  const outcome: unknown[] = [];
  const payload = {
    ...(action.payload as object),
    // The callbacks come after the spread so that they are always the recording ones.
    resolve: (value: unknown) => outcome.push('resolved', value),
    reject: (value: unknown) => outcome.push('rejected', value),
  };
  const handler = bindings.find(({ type }) => type === action.type)?.handler;
  // Without this a misspelt or unbound type would surface later as an obscure failure.
  if (!handler) throw new Error(`${action.type} is not bound`);
  // The handlers find the session token 't' in the state. A test's own slices come last and may
  // replace the user slice.
  const run = runHandler(handler, { ...action, payload } as never, { user: { token: 't' }, ...slices });
  return { ...run, requests, outcome };
}

// Both logging calls are silenced before each test, so no event leaves the test run.
beforeEach(() => {
  logEvent.mockReturnValue(undefined);
  jest.spyOn(analytics, 'logAction').mockReturnValue(undefined);
});

const typesOf = (sent: Action[]) => sent.map(({ type }) => type);
/**
 * Reads the error that formError stored for the form as a whole.
 */
const formErrorOf = (value: unknown) => (value as SubmissionError).errors._error;

const invites = { memberIds: [8], invites: [{ memberId: 8 }] };
const name = 'Trip';

/**
 * A row holds the action, the types it must send in this order, and the value its caller must
 * receive. Paths not listed answer with an empty record, which is why playlistId and status are
 * undefined in some rows.
 */
const served: [Action, string[], unknown][] = [
  [{ type: types.GET_PLAYLISTS }, [types.GET_PLAYLISTS_SUCCESS], { playlists: [] }],
  [
    { type: types.RENAME_PLAYLIST, payload: { playlistId: 1, name } },
    [types.RENAME_PLAYLIST_SUCCESS],
    undefined,
  ],
  [
    { type: types.DELETE_SHARED_PLAYLIST, payload: { playlistId: 1 } },
    [types.DELETE_PLAYLIST_SUCCESS, types.GET_USER_PROFILE],
    undefined,
  ],
  [
    {
      type: types.CREATE_DYNAMIC_PLAYLIST,
      payload: { name, playlistName: name, size: 5, albumId: 'a', frameIds: [3, 4] },
    },
    [
      types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
      types.CREATE_DYNAMIC_PLAYLIST_SUCCESS,
      types.GET_DYNAMIC_PLAYLISTS,
      types.GET_PLAYLISTS,
    ],
    { playlistId: undefined, frameIds: [3, 4], name },
  ],
  [
    { type: types.CHECK_PLAYLIST_STATUS, payload: { playlistId: 1, trackerId: 'a' } },
    [],
    { status: undefined },
  ],
  [
    { type: types.CREATE_ALBUM, payload: { name } },
    [types.CREATE_ALBUM_SUCCESS, types.GET_ALBUMS_SUCCESS],
    undefined,
  ],
  [
    { type: types.ACCEPT_SHARED_PLAYLIST_INVITE, payload: invites },
    [types.ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS],
    undefined,
  ],
  [
    { type: types.REMOVE_SHARED_PLAYLIST_AUDIENCE, payload: { playlistId: 1, selectedMemberId: 2 } },
    [
      types.SHARED_PLAYLIST_MEMBERS_SUCCESS,
      types.GET_PLAYLISTS_SUCCESS,
      types.REMOVE_SHARED_PLAYLIST_AUDIENCE_SUCCESS,
      types.GET_USER_PROFILE,
    ],
    undefined,
  ],
  [
    { type: types.LEAVE_SHARED_PLAYLIST, payload: { playlistId: 1 } },
    [types.LEAVE_SHARED_PLAYLIST_SUCCESS, types.DELETE_PLAYLIST_SUCCESS, types.GET_PLAYLISTS],
    undefined,
  ],
  [
    { type: types.QUIT_TV_SESSION, payload: { tvLoginToken: 'c', playlistId: 1 } },
    [types.QUIT_TV_SESSION_SUCCESS],
    undefined,
  ],
  [
    {
      type: types.UPDATE_UPLOAD_CONTENT_CAPTION,
      payload: { caption: 'c', itemId: 2, contentId: 1, contentGroup: 'album', category: 'zyr' },
    },
    [types.UPDATE_CONTENT_CAPTION_SUCCESS],
    { contentId: 1, itemId: 2, caption: 'c' },
  ],
  [
    {
      type: types.UPDATE_UPLOAD_CONTENT_CAPTION,
      payload: { caption: 'c', itemId: 2, contentId: 1, category: 'zyr' },
    },
    [types.SET_ACTIVITY_FEED_PHOTO_CAPTION, types.GET_PLAYLIST_CONTENT_SUCCESS],
    { contentId: 1, itemId: 2, caption: 'c' },
  ],
];

/**
 * These paths need arrays where the default would be an empty record.
 */
const albumLists = {
  '/d/v2/albums/web/json/': [],
  '/d/v2/albums/email/json/': [],
  '/d/album/create/json/': [{ id: 1 }],
};

test.each(served)('%j is served', async (action, expected, value) => {
  const { sent, outcome, task } = request(action, albumLists);
  await task.toPromise();
  expect(typesOf(sent)).toEqual(expected);
  // Comparing the whole list also proves that the caller was answered exactly once.
  expect(outcome).toEqual(['resolved', value]);
});

/**
 * A row holds the action, the path that refuses, the types sent and what the caller hears. A
 * refusal is not a rejection for all of them: reading the members of a shared playlist still
 * resolves, with undefined.
 */
const refused: [Action, string, string[], unknown[]][] = [
  [
    { type: types.GET_PLAYLISTS },
    '/v6/playlists/',
    [types.GET_PLAYLISTS_ERROR],
    ['rejected', new Error('Not today')],
  ],
  [
    { type: types.SHARED_PLAYLIST_MEMBERS, payload: { playlistId: 1 } },
    '/v3/shared/playlists/1/members',
    [types.SHARED_PLAYLIST_MEMBERS_FAILURE],
    ['resolved', undefined],
  ],
  [
    { type: types.SHARED_PLAYLIST_ADD_AUDIENCE, payload: { playlistId: 1, allSelected: [] } },
    '/v3/shared/playlists/1/members',
    [types.SHARED_PLAYLIST_ADD_AUDIENCE_ERROR],
    ['rejected', refusal],
  ],
  [
    { type: types.REJECT_SHARED_PLAYLIST_INVITE, payload: invites },
    '/v3/shared/playlists/invites',
    [types.SHOW_TOAST, types.REJECT_SHARED_PLAYLIST_INVITE_ERROR],
    ['rejected', undefined],
  ],
  [
    { type: types.LEAVE_SHARED_PLAYLIST, payload: { playlistId: 1 } },
    '/v3/shared/playlists/1/members/self',
    [types.SHOW_TOAST, types.LEAVE_SHARED_PLAYLIST_FAILURE, types.GET_PLAYLISTS],
    ['rejected', undefined],
  ],
];

test.each(refused)('%j refused at %s', async (action, path, expected, respond) => {
  // The refused path is set last, so it overrides the list of playlists when both are the same
  // path. In the other rows the service still lists playlist 1.
  const { sent, outcome, task } = request(action, { '/v6/playlists/': [{ id: 1, name }], [path]: REFUSE });
  await task.toPromise();
  expect(typesOf(sent)).toEqual(expected);
  expect(outcome).toEqual(respond);
});

test('a guest whose removal the lost connection ends reads so in the language of the application', async () => {
  const remove: Action = {
    type: types.REMOVE_SHARED_PLAYLIST_CONTENT,
    payload: { playlistId: 1, itemIds: ['2:1'] },
  };
  // It throws an ordinary Error with the message of a failed connection, instead of the refusal,
  // and does so on both paths that the test lists for removing items.
  const lost = () => {
    throw new Error('Network request failed');
  };
  const { sent, task } = request(remove, {
    '/v3/playlists/1/items': lost,
    '/v3/shared/playlists/1/items': lost,
  });
  await task.toPromise();
  const text = i18n.t('common.noInternetConnection');
  expect(sent[0]).toEqual({ type: types.SHOW_TOAST, payload: { text, icon: 'invalid' } });
});

test('a playlist is not created under a name that the service already has', async () => {
  const create: Action = { type: types.CREATE_PLAYLIST, payload: { name } };
  const taken = request(create, { '/v6/playlists/': [{ id: 9, name }] });
  await taken.task.toPromise();
  // A single request proves that creation was not even tried once the name turned up in the list.
  expect(taken.requests).toEqual(['GET /v6/playlists/']);
  expect(typesOf(taken.sent)).toEqual([types.CREATE_PLAYLIST_ERROR]);
  expect(formErrorOf(taken.outcome[1])).toEqual(new Error('That album name already exists'));

  // 'trip' differs from 'Trip' in its first letter only, which is enough for the name to count as
  // free.
  const free = request(create, { '/v6/playlists/': [{ name: 'trip' }], '/v3/playlists': { playlistId: 9 } });
  await free.task.toPromise();
  // The service answers with playlistId 9 alone, and the caller receives a playlist with that id
  // and the requested name.
  expect(free.outcome).toMatchObject(['resolved', { playlist: { id: 9, name } }]);
});

test('whoever waits for a new playlist hears that the response was lost, in the words of their language', async () => {
  // The list is read without trouble and the creation itself loses its response, so the failure
  // falls where the album may already exist.
  const lose = () => {
    throw connectionLost();
  };
  const create: Action = { type: types.CREATE_PLAYLIST, payload: { name } };
  const { outcome, task } = request(create, { '/v3/playlists': lose });
  await task.toPromise();
  // The kind must survive the change of wording in creationError, as it tells whoever waits that
  // the playlist was not refused.
  expect(kindOf(outcome[1])).toBe('lost');
  expect(formErrorOf(outcome[1])).toMatchObject({ message: i18n.t('common.noInternetConnection') });
});

describe('removing items', () => {
  // The ids run from '0:1' to '119:1', enough for more than two batches of 50.
  const slides = Array.from({ length: 120 }, (_, index): PlaylistSlide => ({ uniqueHtmlId: `${index}:1` }));
  const path = '/v3/playlists/1/items';
  // Returns the parameters of the calls to one path in the order they were made; reads of the
  // playlist use other paths and are left out.
  const batches = (at = path) =>
    service.mock.calls
      .filter(call => String(call[1]) === at)
      .map(([, , options]) => options?.params as { id: string[]; delPhoto?: boolean });
  // Fields given by a test override these defaults.
  const remove = (more: object): Action => ({
    type: types.REMOVE_PLAYLIST_CONTENT,
    payload: { playlistId: 1, itemIds: [], isMultiple: true, slides, ...more },
  });

  test('a select-all goes out in batches and goes on after a refused one', async () => {
    // Without the first three slides the batches hold 3 to 52, 53 to 102 and 103 to 119, so '60:1'
    // makes the middle one fail. For the others the function returns false, which is not a
    // refusal.
    const refuseOne = ({ params }: { params: { id: string[] } }) => params.id.includes('60:1') && REFUSE;
    const all = remove({ selectAll: true, unselectedItems: slides.slice(0, 3) });
    const { sent, outcome, task } = request(all, { [path]: refuseOne });
    await task.toPromise();
    expect(batches().map(({ id }) => id.length)).toEqual([50, 50, 17]);
    expect(typesOf(sent)).toEqual([
      types.REMOVE_PLAYLIST_CONTENT_SUCCESS,
      types.GET_PLAYLIST_CONTENT_MINIFRAME,
    ]);
    // The first and last batch were taken: 50 + 17 = 67.
    expect(sent[0]).toHaveProperty('payload.itemIds.length', 67);
    // The caller is told in words how many items are left, so the test looks for the number inside
    // the text.
    expect(formErrorOf(outcome[1])).toContain('50');
    expect(logEvent).toHaveBeenCalledWith('delete_photos_from_playlist', { count: 67, fail: 50 });
  });

  test('a guest takes back many items in the same batches', async () => {
    const itemIds = slides.map(({ uniqueHtmlId }) => uniqueHtmlId);
    const payload = { playlistId: 1, itemIds };
    const { sent, outcome, task } = request({ type: types.REMOVE_SHARED_PLAYLIST_CONTENT, payload });
    await task.toPromise();
    // All 120 ids go out, as 50 + 50 + 20; nothing is compared with a grid here.
    expect(batches('/v3/shared/playlists/1/items').map(({ id }) => id.length)).toEqual([50, 50, 20]);
    // After a complete removal the success action repeats the playlist and all the ids of the
    // request.
    expect(sent[0]).toEqual({ type: types.REMOVE_PLAYLIST_CONTENT_SUCCESS, payload });
    expect(outcome[0]).toBe('resolved');
  });

  test('a permanent deletion leaves out what the grid no longer holds', async () => {
    await request(remove({ delPhoto: true, itemIds: ['1:1', '999:1'] })).task.toPromise();
    // '999:1' is not among the slides and is dropped. The remaining id goes out in one batch that
    // carries delPhoto along.
    expect(batches()).toEqual([{ id: ['1:1'], delPhoto: true }]);
  });
});

describe('assigning a playlist to a frame', () => {
  const assignment = { frameIds: [40], playlistIds: [1], operation: 'add' as const };
  const action: Action = { type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT, payload: assignment };
  const path = '/v3/shared-frames/40/playlists';

  test('is confirmed only after older lists have settled', async () => {
    // Faked timers make the five seconds of settling pass at once.
    jest.useFakeTimers();
    const { sent, outcome, task } = request(action);
    // One millisecond short of the settling time, the change is announced but not confirmed. The
    // async form also lets pending promises run, without which the saga would not get as far as
    // its delay.
    await jest.advanceTimersByTimeAsync(4999);
    expect(typesOf(sent)).toEqual([types.FRAME_PLAYLIST_ASSIGNMENT_MODIFY]);
    await jest.advanceTimersByTimeAsync(1);
    await task.toPromise();
    // The announcement was checked above, so it is cut off here.
    expect(typesOf(sent).slice(1)).toEqual([
      types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_SUCCESS,
      types.GET_FRAMES,
    ]);
    // The caller gets the payload back with the two callbacks in it, so the match covers just the
    // assignment's own fields.
    expect(outcome).toMatchObject(['resolved', assignment]);
    // Later tests await runs under real time and would hang on faked timers if they needed one.
    jest.useRealTimers();
  });

  test('is undone at once when the service refuses', async () => {
    // No faked timers are needed, because the refusal comes before the delay and skips it.
    const { sent, outcome, task } = request(action, { [path]: REFUSE });
    await task.toPromise();
    expect(typesOf(sent)).toEqual([
      types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_ERROR,
      types.SHOW_TOAST_ERROR,
      types.GET_FRAMES,
    ]);
    expect(outcome).toMatchObject(['rejected', { ...assignment, error: new Error('Not today') }]);
  });

  test('is noted as a first step when the frame is someone else’s', async () => {
    // Frame 40 is shared and the user is a member, not the owner, with the test group switched on
    // in the settings; markFirstAssignment asks for all of this. The refusal ends the run without
    // the five-second wait.
    const { sent, task } = request(
      action,
      { [path]: REFUSE },
      {
        abtesting: { override: { nfo_invited_mobile_onboarding: 1 } },
        frames: { frame: { 40: { id: 40, sharing: { role: 'member' } } } },
      },
    );
    await task.toPromise();
    // The step comes first among the actions because it is noted before the service is asked.
    expect(sent[0]).toMatchObject({ type: types.SET_MOBILE_ONBOARDING });
  });
});

describe('a like', () => {
  const like = (more: object = {}): Action => ({
    type: types.LIKE_PLAYLIST_CONTENT,
    payload: { playlistId: 1, slides: [{ uniqueHtmlId: '5:1' }], ...more },
  });

  test('is answered by the likes read again, and only when the caller wants them', async () => {
    // With doNotRefreshData left out, the likes are not read again.
    const quiet = request(like());
    await quiet.task.toPromise();
    expect(typesOf(quiet.sent)).toEqual([types.LIKE_PLAYLIST_CONTENT_SUCCESS]);
    // In this case the caller is not answered at all, neither resolved nor rejected.
    expect(quiet.outcome).toEqual([]);

    // An explicit false asks for the likes, and they follow the success action as a second one.
    const fresh = request(like({ doNotRefreshData: false }));
    await fresh.task.toPromise();
    expect(fresh.sent[1]).toMatchObject({
      type: types.GET_PLAYLIST_LIKES,
      payload: { playlistId: 1, data: {} },
    });
  });

  test('hands a refusal back with the caller’s own fields', async () => {
    const { outcome, task } = request(like(), { '/v3/social-data/like/': REFUSE });
    await task.toPromise();
    // A rejection reaches the caller even though the refresh was not requested. The refusal is
    // passed on as it came, next to the playlistId of the request.
    expect(outcome).toMatchObject(['rejected', { playlistId: 1, error: refusal }]);
  });
});
