import { act, fireEvent, screen, within } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
import { frontNavigation, navigationRef } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { leaveApplication, returnToApplication } from './standIns/appState';
import backgroundActions from './standIns/backgroundActions';
import { deliverCards } from './standIns/braze';
import { callsOf, device } from './standIns/device';
import { openLink } from './standIns/linking';
import { SERVICE_ORIGIN } from './standIns/network';
import { deliverPush, tapPush } from './standIns/notifications';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  restart,
  runApplication,
  settle,
  signIn,
} from './support/application';
import { photo, video } from './support/picks';

const service = runApplication();
const seeded = () => seededIn(service().world, SERVICE_ORIGIN);

async function goHome() {
  act(() => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');
}

async function sendPicks() {
  await goHome();
  await press('plusButton');
  await press('Photos');
  await allowAccess();
  await arriveAt('UploadPreview');
  await press('PhotoSend');
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name: /^Empty for Now/ })));
  await press('Send');
}

const pushAbout = (playlistId: number, action: string) => ({
  title: 'Lumora',
  body: 'News of your album',
  data: {
    zyrEvent: 'zyrDataUpdate',
    payload: { zyrEvent: 'zyrDataUpdate', zyrObject: 'sharedPlaylists', details: { action, playlistId } },
  },
});

test('a first start leads through the welcome pages and the sign-in to the albums', async () => {
  await press('Skip');
  await signIn('hannah');
  await press('tabPhotos');
  await eventually(() => screen.getByLabelText('Living Room'));

  expect(store.getState().user.profile).toMatchObject({ first_name: 'Hannah', notificationStatus: true });
  expect([...device.keychain.values()].join()).toContain(store.getState().user.token);
});

test('the reporting services learn who it is, and of the token for pushes', async () => {
  const id = String(seeded().person('hannah').id);
  await eventually(() => expect(callsOf('analytics.setUserId')).toContainEqual([id]));

  expect(callsOf('braze.initialize')).toEqual([[`${Platform.OS}-key`, 'sdk.braze.example']]);
  expect(callsOf('braze.changeUser')).toContainEqual([id]);
  expect(callsOf('braze.registerPushToken')).toContainEqual([`${Platform.OS}-push-token`]);
});

test('content cards reach the application', async () => {
  const card = (title: string, created: number) => ({
    id: title,
    title,
    created,
    expiresAt: -1,
    extras: { type: 'tips' },
  });
  act(() => deliverCards([card('Newer', 20), card('Older', 10)]));
  await eventually(() =>
    expect(store.getState().braze.contentCards?.map(({ id }) => id)).toEqual(['Older', 'Newer']),
  );
});

test('an album opens, and a photo of it in the viewer', async () => {
  await goHome();
  await press('Living Room');
  await arriveAt('PlaylistContent');
  const [cell] = within(await eventually(() => screen.getByTestId('contentList'))).getAllByLabelText(
    /^1 of /,
  );
  if (cell) fireEvent.press(cell);
  await arriveAt('PlaylistContentViewer');
  await eventually(() => screen.getByTestId('galleryPager'));
});

test('the next page of an album comes although a photo before it has been opened meanwhile', async () => {
  await goHome();
  const letCome = service().desk.holdBack('offset=48');
  await press('Every Photo We Have');
  const photo = await eventually(() => {
    const grid = screen.getByTestId('contentList');
    fireEvent.scroll(grid, { nativeEvent: { contentOffset: { x: 0, y: 1500 } } });
    return within(grid).getByLabelText('48 of 48');
  });
  fireEvent.press(photo);
  await eventually(() => screen.getByTestId('galleryPager'));
  letCome();
  const { id } = seeded().playlist('Every Photo We Have');
  const loaded = () => store.getState().playlists.playlistContent[id]?.slides?.length;
  await eventually(() => expect(loaded()).toBeGreaterThan(48));
});

test('a photo and a video arrive with name, date, length and poster, although the user leaves', async () => {
  const recordedAt = new Date('2022-05-01T09:00:00Z');
  device.picks = [await photo('IMG_0042.jpg'), video('Waves.mp4', 10, recordedAt)];
  service().desk.addFault({ path: '/api/v3/photos/upload', delay: 1500 });
  await sendPicks();
  // An iPhone sends several at once, and finishes them without the script; Android's service keeps that running.
  await eventually(() => expect(callsOf('upload.start')).toHaveLength(Platform.OS === 'ios' ? 2 : 1));
  expect(backgroundActions.isRunning()).toBe(true);

  act(leaveApplication);
  const { items } = seeded().playlist('Empty for Now');
  await eventually(() => expect(items).toHaveLength(2));
  await eventually(() => expect(backgroundActions.isRunning()).toBe(false));
  act(returnToApplication);

  const { pictures, files } = service().world;
  const arrived = (name: string) =>
    items.map(({ pictureId }) => pictures.get(pictureId)).find(found => found?.filename === name);
  expect(arrived('IMG_0042.jpg')).toMatchObject({ takenAt: Date.parse('2021-07-04T16:30:00Z') });
  expect(arrived('Waves.mp4')).toMatchObject({ takenAt: recordedAt.getTime(), duration: 10 });
  expect(files.has(arrived('Waves.mp4')?.key ?? '')).toBe(true);
});

test('an upload that is refused does not keep the phone awake', async () => {
  const startsBefore = callsOf('background.start').length;
  device.picks = [await photo('IMG_0043.jpg')];
  service().desk.addFault({ path: '/api/v2/photos/receivers', status: 403, delay: 300 });
  await sendPicks();
  await eventually(() => expect(callsOf('background.start')).toHaveLength(startsBefore + 1));
  await eventually(() => expect(backgroundActions.isRunning()).toBe(false));
});

test('an upload goes on after the system has ended the application', async () => {
  const { items } = seeded().playlist('Empty for Now');
  const [itemsBefore, startsBefore] = [items.length, callsOf('upload.start').length];
  device.picks = [await photo('IMG_0044.jpg'), await photo('IMG_0045.jpg')];
  service().desk.addFault({ path: '/api/v3/photos/upload', delay: 1500, times: 1 });
  await sendPicks();
  // An iPhone sends both at once.
  const atOnce = Platform.OS === 'ios' ? 2 : 1;
  await eventually(() => expect(callsOf('upload.start')).toHaveLength(startsBefore + atOnce));
  await restart();
  await arriveAt('Photos');
  await eventually(() => expect(store.getState().upload.items).toEqual([]));
  // The service shows a photo once it has processed it.
  await eventually(() => expect(items).toHaveLength(itemsBefore + 2));
});

test('a tapped push starts the application at its album, the icon at the albums', async () => {
  const { id } = seeded().playlist('Brooks Family');
  await restart(() => tapPush(pushAbout(id, 'item-upload')));
  await arriveAt('PlaylistContent');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ playlistId: id });
  await restart();
  await arriveAt('Photos');
});

test('a tapped push opens its album', async () => {
  const { id } = seeded().playlist('Brooks Family');
  act(() => tapPush(pushAbout(id, 'item-upload')));
  await arriveAt('PlaylistContent');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ playlistId: id });
  await goHome();
});

test.each([
  ['in use', returnToApplication],
  ['in the background', leaveApplication],
])('a push is handled once while the application is %s', async (_state, enter) => {
  const { id } = seeded().playlist('Brooks Family');
  act(enter);
  await settle();
  const dispatch = jest.spyOn(store, 'dispatch');
  await act(() => deliverPush(pushAbout(id, 'item-like')));
  await settle();
  const actions = dispatch.mock.calls.map(([action]) => action);
  dispatch.mockRestore();
  act(returnToApplication);

  expect(actions.filter(({ type }) => type === types.BROADCAST_NOTIFICATION)).toHaveLength(1);
  expect(actions).toContainEqual({ type: types.GET_PLAYLIST_LIKES, payload: { playlistId: id } });
});

test('a link in the scheme of the application id opens its page, as a browser writes it', async () => {
  act(() => openLink('com.torvane.lumora://createplaylist'));
  await arriveAt('NewPlaylist');
  await goHome();
});

test('the sign-out leaves no token on the phone', async () => {
  const { token } = store.getState().user;
  act(() => frontNavigation.navigate('More'));
  await press('signOut');
  await press('logout');
  await arriveAt('Login');
  await eventually(() => expect([...device.keychain.values()].join()).not.toContain(token));
});
