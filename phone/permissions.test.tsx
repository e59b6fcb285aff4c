import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { pushKeys } from '../service/account/signInRoutes';
import { newFrames } from '../service/desk/desk';
import appState from './standIns/appState';
import { callsOf, device, type Subject } from './standIns/device';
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
import { photo } from './support/picks';

const timesAsked = (about: Subject) => callsOf('system.asks').filter(([subject]) => subject === about).length;

device.answers.notifications = 'refuse';
const { read } = device;
let answer = () => {};
device.read = () =>
  new Promise<void>(done => {
    answer = done;
  });
const service = runApplication();

test('the first start asks for notifications once; refused, they can be allowed later without a new sign-in', async () => {
  // An iPhone's first screen asks along. Android calls no timer beneath a question, and the screen comes after it.
  if (Platform.OS === 'ios') await press('Skip');
  await eventually(() => expect(timesAsked('notifications')).toBe(1));
  device.read = read;
  answer();
  if (Platform.OS === 'android') await press('Skip');
  await eventually(() => expect(device.refusals.get('notifications')).toBe(1));
  expect(timesAsked('notifications')).toBe(1);
  await signIn('daniel');
  const knownDevices = [...service().world.store(pushKeys).values()].flatMap(keys => [...keys]);
  expect(knownDevices).toEqual([`${Platform.OS}-push-token`]);
  // The signed-in screens ask, too, and Android would take a second refusal for the last word.
  expect(timesAsked('notifications')).toBe(1);
});

test('a camera that is closed without a photo leads back to the album that was being made', async () => {
  await press('Do it later');
  act(() => frontNavigation.navigate('NewPlaylist'));
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiPlaylistName')), 'Summer');
  await press('cameraSource');
  await allowAccess();
  if (Platform.OS === 'android') await press('camera-photo');
  await eventually(() => expect(callsOf('picker.open')).toHaveLength(1));
  await eventually(() => expect(appState.currentState).toBe('active'));
  await settle();
  expect(currentRouteName()).toBe('NewPlaylist');
});

test('the first photos for a frame lead to their preview, also when the phone shows only some', async () => {
  device.access.clear();
  device.answers.photos = 'select some';
  device.picks = [await photo('lake.jpg')];
  act(() => frontNavigation.navigate('FrameCreatePlaylist', { playlistName: 'Den' }));
  await press('Confirm');
  await allowAccess();
  await arriveAt('UploadPreview');
});

test('the first search finds the frames and the name of the Wi-Fi network', async () => {
  device.nearby = newFrames;
  act(() => frontNavigation.navigate('FramePairing'));
  await eventually(() => screen.getByTestId('btnPairFrame0'));
  expect(store.getState().app.ssid).toBe('Maple Street');
});

test.each(['in the same run', 'after the next start'])('the camera opens %s', async moment => {
  if (moment === 'after the next start') await restart();
  else act(() => frontNavigation.navigate('Photos'));
  const openedBefore = callsOf('picker.open').length;
  await press('tabMe');
  await press('Your profile');
  await press('camera');
  device.picks = [await photo('me.jpg')];
  await press('Take a photo');
  await allowAccess();
  await eventually(() => expect(callsOf('picker.open')).toHaveLength(openedBefore + 1));
});
