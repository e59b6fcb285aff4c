import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Platform } from 'react-native';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { callsOf, device } from './standIns/device';
import { Directory, Paths } from './standIns/fileSystem';
import { SERVICE_ORIGIN } from './standIns/network';
import { tapPush } from './standIns/notifications';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  reopen,
  restart,
  runApplication,
  settle,
  signIn,
  type,
} from './support/application';
import { photo } from './support/picks';

const service = runApplication();

const isAndroid = Platform.OS === 'android';

/** One that takes a while to be scaled down. */
/** Until the last upload has ended, the application refuses new photos. */
const uploadHasEnded = () => eventually(() => expect(store.getState().upload.items).toEqual([]));

async function takePhoto(name: string) {
  await uploadHasEnded();
  if (currentRouteName() !== 'Photos') act(() => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');
  device.picks = [await photo(name, 6000, 4500)];
  await press('plusButton');
  await press('TakeAPhoto');
  await allowAccess();
  if (isAndroid) await press('camera-photo');
  await arriveAt('UploadPreview');
}

async function send() {
  await press('PhotoSend');
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name: /^Empty for Now/ })));
  await press('Send');
}

function arrived(name: string) {
  const { world } = service();
  const { items } = seededIn(world, SERVICE_ORIGIN).playlist('Empty for Now');
  return items.filter(({ pictureId }) => world.pictures.get(pictureId)?.filename === name);
}

/** From the preview to the question whether the photo may go, and back from that. */
async function goBack() {
  for (const _page of ['preview', 'question']) {
    await act(async () => void DeviceEventEmitter.emit('hardwareBackPress', {}));
    await settle();
  }
}

const ways = {
  'the system takes the screens': () => reopen(),
  ...(isAndroid && { 'the user goes back': goBack }),
  'the process ends': () => restart(),
};

test('signs in', async () => {
  await press('Skip');
  await signIn('hannah');
});

describe.each(Object.entries(ways))('when %s', (way, leave) => {
  test.each([
    ['before it is sent', async () => undefined],
    ['while it is being prepared', () => press('PhotoSend')],
  ])('a photo that was just taken is still there: %s', async (when, begin) => {
    const name = `${way} ${when}.jpg`;
    await takePhoto(name);
    await begin();
    await leave();
    await arriveAt('UploadPreview');
    expect(screen.getAllByTestId(/^thumb\d/)).toHaveLength(1);
    await send();
    await eventually(() => expect(arrived(name)).toHaveLength(1));
  });

  test('a photo that is being sent arrives once, and is not offered again', async () => {
    const name = `${way} during the upload.jpg`;
    await takePhoto(name);
    service().desk.addFault({ path: '/api/v3/photos/upload', delay: 1000 });
    await send();
    await eventually(() => expect(service().desk.pendingFaults()).toEqual([]));
    await leave();
    await eventually(() => expect(arrived(name)).toHaveLength(1));
    await settle();
    expect(currentRouteName()).toBe('Photos');
    expect(store.getState().assets.assets).toEqual([]);
    expect(arrived(name)).toHaveLength(1);
  });
});

test('what was done to a photo that was taken for an album survives the process, but for the album', async () => {
  await uploadHasEnded();
  act(() => frontNavigation.navigate('Photos'));
  device.picks = [await photo('Taken.jpg')];
  for (const button of ['Living Room', 'btnAddPhotosAndVideos', 'btnTakeAPhoto']) await press(button);
  if (isAndroid) await press('camera-photo');
  await arriveAt('UploadPreview');
  device.picks = [await photo('Chosen.jpg')];
  await press('PhotoAdd');
  await allowAccess();
  await eventually(() => expect(screen.getAllByTestId(/^thumb\d/)).toHaveLength(2));
  await press('thumb0');
  await press('Caption');
  await type('tiAddOrEditCaption', 'At the lake');
  await press('check');
  await arriveAt('UploadPreview');
  expect(callsOf('analytics.logEvent').map(([event]) => event)).toContain('add_comment');

  await restart();
  await arriveAt('UploadPreview');
  expect(screen.getAllByTestId(/^thumb\d/)).toHaveLength(2);
  await send();
  await eventually(() => expect([...arrived('Taken.jpg'), ...arrived('Chosen.jpg')]).toHaveLength(2));
  const pictures = [...service().world.pictures.values()];
  expect(pictures.find(({ filename }) => filename === 'Taken.jpg')?.caption).toBe('At the lake');
});

test.each([
  ['a comment', 'zyrFriendComment', '', ''],
  ['photos in an album', 'zyrDataUpdate', 'sharedPlaylists', 'item-upload'],
  ['an e-mail', 'zyrDataUpdate', 'emailPhotoRequests', 'email-requests-received'],
])('a photo that was taken goes for a notification about %s only when told to', async (...push) => {
  const [about, zyrEvent, zyrObject, action] = push;
  await takePhoto(`Before ${about}.jpg`);
  const payload = { zyrObject, details: { action, notificationFeedId: 'n1' } };
  await restart(() => tapPush({ title: 'Lumora', body: '', data: { zyrEvent, payload } }));
  await eventually(() => screen.getByTestId('Discard'));
  act(() => frontNavigation.goBack());
  await arriveAt('UploadPreview');
  await press('headerBack');
  await press('Discard');
  await arriveAt('Photos');
});

test('what is chosen after the tap on a reminder joins a photo that was taken before', async () => {
  await takePhoto('Before the reminder.jpg');
  device.picks = [await photo('After it.jpg')];
  await restart(() => tapPush({ title: 'Lumora', body: '', data: { zyrEvent: 'zyrUploadPrompt' } }));
  await eventually(() => expect(screen.getAllByTestId(/^thumb\d/)).toHaveLength(2));
  await press('headerBack');
  await press('Discard');
  await arriveAt('Photos');
});

if (isAndroid) {
  test('a photo that was taken is still there when the process ends behind the picker for more', async () => {
    await takePhoto('Taken before.jpg');
    await restart(async () => {
      device.pendingPicks = [await photo('Chosen then.jpg')];
    });
    await arriveAt('UploadPreview');
    expect(screen.getAllByTestId(/^thumb\d/)).toHaveLength(2);
    await send();
    const both = () => [...arrived('Taken before.jpg'), ...arrived('Chosen then.jpg')];
    await eventually(() => expect(both()).toHaveLength(2));
  });
}

const copies = () => new Directory(Paths.cache, 'ImagePicker').list();

test.each([
  [
    'was discarded',
    async () => {
      await press('headerBack');
      await press('Discard');
      await arriveAt('Photos');
    },
  ],
  ['has lost its file', async () => copies().forEach(file => void file.delete())],
  [
    'was taken for a profile picture',
    async () => {
      device.picks = [await photo('Face.jpg')];
      const options = { mediaType: 'photo', multiple: false } as const;
      await act(async () => void store.dispatch({ type: types.GET_CAMERA_ASSETS, payload: { options } }));
      await eventually(() => expect(store.getState().assets.assets[0]?.fileName).toBe('Face.jpg'));
    },
  ],
  [
    'belongs to somebody else',
    async () => {
      await act(async () => void store.dispatch({ type: types.LOGOUT, payload: {} }));
      await signIn('daniel');
    },
  ],
])('a photo that %s is not offered, and leaves no file behind', async (_reason, prepare) => {
  await takePhoto('Unwanted.jpg');
  await prepare();
  await restart();
  await arriveAt('Photos');
  await eventually(() => expect(copies()).toEqual([]));
  expect(currentRouteName()).toBe('Photos');
});
