import 'fake-indexeddb/auto';
import { Lumora } from '@/api/lumora';
import { SERVICE_HOST } from '@/api/testing/localBuild';
import { serviceFetch } from '@/api/testing/serviceFetch';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Playlist } from '@/core/records/playlistRecords';
import { crashReports } from '@/platform/crashReports';
import { googleSignIn } from '@/platform/googleSignIn';
import { orderedItems } from '../../service/playlists/playlistItems';
import { type Service, startService } from '../../service/startService';
import { findPerson, framesOf } from '../../service/world/findRecords';
import { restored, serveRequests, store } from './store';

jest.mock('@/platform/buildConfig', () => jest.requireActual('@/api/testing/localBuild'));
jest.mock('@/platform/connectivity', () => ({
  connectivity: { isConnected: async () => true, isInternetReachable: async () => false },
}));
// It never ends by itself.
jest.mock('./connectivityMonitor', () => ({ connectivityMonitor: () => [].values() }));
jest.mock('@/platform/stateStorage', () => jest.requireActual('@/platform/stateStorage/index.web'));
jest.mock('@/platform/facebookLogin', () => ({ facebookLogin: { logout: jest.fn() } }));

let service: Service;

beforeAll(async () => {
  service = await startService();
  const reach = serviceFetch(
    SERVICE_HOST,
    () => service.origin,
    () => undefined,
  );
  globalThis.fetch = reach as unknown as typeof fetch;
  await restored;
  serveRequests();
});
afterAll(() => service.close());

/** Sends a request and waits for what its handler answers. */
const ask = (type: string, payload: object = {}) =>
  new Promise((resolve, reject) => {
    store.dispatch({ type, payload: { ...payload, resolve, reject } } as Action);
  });

const phone = { deviceId: 'phone', notificationKey: '', platform: 'android', model: 'm', version: '1' };
const signIn = (username: string) => ask(types.SUBMIT_LOGIN, { ...phone, username, password: 'lumora123' });

async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise(resolve => setTimeout(resolve, 20));
}

const requestsFor = (path: string) => service.desk.requests.filter(({ url }) => url.includes(path));

test('two people use one phone after each other, and each finds their own', async () => {
  await signIn('hannah');
  const { token } = store.getState().user;
  await googleSignIn.signIn();
  await Promise.all([ask(types.GET_PLAYLISTS_RESOLVER), ask(types.GET_FRIENDS), ask(types.GET_FRAMES)]);
  expect(JSON.stringify(store.getState())).toContain('Living Room');

  // One response comes when the next person is there, another one tells that the old session has ended.
  service.desk.addFault({ path: '/v2/frames/status', delay: 2000, body: { frames: [{ framePk: 1 }] } });
  service.desk.addFault({ path: '/v1/friends/invites', delay: 2000, status: 401 });
  store.dispatch({ type: types.GET_FRAMES_STATUS });
  store.dispatch({ type: types.GET_FRIENDS_INVITES });
  await ask(types.LOGOUT, phone);
  await until(() => store.getState().user.token === undefined);

  await signIn('maya');
  await until(() => requestsFor('/frames/status').length === 1 && requestsFor('/friends/invites').length > 1);
  await expect(googleSignIn.signInSilently()).rejects.toThrow('sign-in required');
  await ask(types.GET_AVATAR);
  expect(requestsFor('/v3/avatar')).toHaveLength(1);
  const { onboarding, events, ...rest } = store.getState();
  expect(rest.user.username).toMatch(/^maya@/);
  expect(rest.user.token).not.toBe(token);
  expect(rest.frames.frameStatus).toEqual({});
  // The first two keep marks by person, so that nobody is introduced to the same thing again.
  expect(JSON.stringify(rest)).not.toMatch(/hannah|Living Room/i);
});

test('marks that are set in quick succession are all kept with the account', async () => {
  const marks = ['likeTodo', 'joinFrameTodo', 'addPhotoTodo'];
  service.desk.requests.length = 0;
  const written = () => requestsFor('/users/details').filter(({ method }) => method === 'POST').length;
  for (const name of marks) store.dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: [{ name }] });
  await until(() => written() === marks.length);
  const kept = await Lumora.onboarding.getMobileOnboarding(store.getState().user.token ?? '');
  expect(kept).toMatchObject(Object.fromEntries(marks.map(name => [name, true])));
});

test('an album that one of two frames refuses is said to play on the other one', async () => {
  await signIn('hannah');
  await ask(types.GET_PLAYLISTS);
  const framesByAlbum = () => store.getState().playlists.playlistFrameIds;
  const playlistId = store.getState().playlists.playlists.find(({ id }) => !framesByAlbum()[id])?.id ?? 0;
  const hannah = findPerson(service.world, 'hannah');
  const frameIds = hannah ? framesOf(service.world, hannah).map(({ id }) => id) : [];
  const [refusing, slow] = frameIds;
  service.desk.addFault({ path: `shared-frames/${refusing}/playlists`, status: 500 });
  service.desk.addFault({ path: `shared-frames/${slow}/playlists`, delay: 500 });
  const assignment = { frameIds: [refusing, slow], playlistIds: [playlistId], operation: 'add' };
  await expect(ask(types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT, assignment)).rejects.toBeTruthy();
  await until(() => !!framesByAlbum()[playlistId]?.length);
  expect(framesByAlbum()[playlistId]).toEqual([slow]);
});

test('a page of a conversation arrives although the conversation is read again meanwhile', async () => {
  await signIn('hannah');
  await ask(types.GET_FRIENDS);
  const friend = {
    username: service.world.people.find(({ username }) => username.startsWith('oliver'))?.username,
  };
  const answered: string[] = [];
  const read = (name: string, nextTimestamp: number | null) =>
    ask(types.GET_FRIEND_ACTIVITIES, { friend, nextTimestamp }).then(() => answered.push(name));
  await Promise.all([read('older page', Date.now()), read('refresh', null)]);
  expect(answered).toContain('older page');
});

test('a fault that escapes its handler reaches the developers', async () => {
  const shown = jest.spyOn(console, 'error').mockReturnValue(undefined);
  const recorded = jest.spyOn(crashReports, 'recordError').mockReturnValue(undefined);
  // A record where a list is promised.
  await expect(ask(types.UPDATE_BENEFICIARY)).rejects.toThrow(TypeError);
  expect([shown.mock.calls.length, recorded.mock.calls.length]).toEqual([1, 1]);
});

describe('a list that is read several times at once', () => {
  const albums = (...ids: number[]) => ids.map(id => ({ id, name: `Album ${id}` }));
  const listed = () => store.getState().playlists.playlists.map(({ id }) => id);
  /** Each reading waits for its response, which is given here. */
  function holdReadings() {
    const respond: ((ids: number[]) => void)[] = [];
    jest
      .spyOn(Lumora.playlists, 'getPlaylists')
      .mockImplementation(() => new Promise(done => respond.push(ids => done(albums(...ids)))));
    return respond;
  }
  afterEach(() => jest.restoreAllMocks());

  test('keeps the newest response, which all who asked before get', async () => {
    const respond = holdReadings();
    const older = ask(types.GET_PLAYLISTS_RESOLVER);
    const newer = ask(types.GET_PLAYLISTS);
    const newest = ask(types.GET_PLAYLISTS);
    respond[1]?.([1, 2]);
    await newer;
    respond[0]?.([1]);
    expect(await older).toMatchObject({ playlists: albums(1, 2) });
    expect(listed()).toEqual([1, 2]);
    respond[2]?.([2, 3]);
    await newest;
    expect(listed()).toEqual([2, 3]);
  });

  test('is read again when an album was made meanwhile', async () => {
    const respond = holdReadings();
    const reading = ask(types.GET_PLAYLISTS);
    store.dispatch({ type: types.CREATE_PLAYLIST_SUCCESS, payload: { playlist: albums(4)[0] } } as Action);
    respond[0]?.([1]);
    respond[1]?.([1, 4]);
    await reading;
    expect(listed()).toEqual([1, 4]);
  });

  test('is read again when its order was changed meanwhile', async () => {
    await signIn('hannah');
    const { playlists } = (await ask(types.GET_PLAYLISTS)) as { playlists: Playlist[] };
    const playlistId = playlists.find(({ name }) => name === 'Every Photo We Have')?.id;
    const readPage = (offset: number) => ask(types.GET_PLAYLIST_CONTENT, { playlistId, offset, size: 48 });
    const shown = () =>
      store.getState().playlists.playlistContent[Number(playlistId)]?.slides?.map(({ dbId }) => dbId);
    await readPage(0);

    let letGo = () => {};
    const isLetGo = new Promise<void>(done => {
      letGo = done;
    });
    const { getPlaylistContent } = Lumora.playlists;
    jest.spyOn(Lumora.playlists, 'getPlaylistContent').mockImplementationOnce(async (...asked) => {
      const page = await getPlaylistContent(...asked);
      await isLetGo;
      return page;
    });
    const reading = readPage(48);
    await ask(types.SET_PLAYLIST_SORT, { playlistId, order: 'LEAST_RECENTLY_ADDED' });
    letGo();
    await reading;
    const album = service.world.playlists.find(({ id }) => id === playlistId);
    const inOrder = album ? orderedItems(album) : [];
    expect(shown()).toEqual(inOrder.slice(0, 96).map(({ pictureId }) => pictureId));
  });
});
