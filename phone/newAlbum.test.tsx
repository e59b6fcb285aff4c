import { setTimeout as wait } from 'node:timers/promises';
import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Platform } from 'react-native';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { pictureUrl } from '../service/media/mediaUrls';
import { device } from './standIns/device';
import { SERVICE_ORIGIN } from './standIns/network';
import {
  allowAccess,
  arriveAt,
  endDuring,
  eventually,
  press,
  reopen,
  restart,
  runApplication,
  settle,
  signIn,
  startAnew,
  type,
} from './support/application';
import { photo } from './support/picks';

const service = runApplication();

async function nameAlbum(name = 'Trip') {
  await press('plusButton');
  await press('LumoraAlbums');
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiAlbumName')), name);
  await press('Change');
  await arriveAt('NewPlaylistSource');
}

/** Until an upload has ended, the application refuses new photos. */
const uploadHasEnded = () => eventually(() => expect(store.getState().upload.items).toEqual([]));

async function pickPhoto() {
  await uploadHasEnded();
  device.picks = [await photo('Lake.jpg')];
  await press('gallerySource');
  await allowAccess();
  await arriveAt('UploadPreview');
}

async function takePhoto() {
  await uploadHasEnded();
  device.picks = [await photo('Fresh.jpg')];
  await press('cameraSource');
  await allowAccess();
  if (Platform.OS === 'android') await press('camera-photo');
  await arriveAt('UploadPreview');
}

async function chooseFrames() {
  await press('PhotoSend');
  await arriveAt('AssignToFrame');
}

test('a new album gets its photo although the system takes the screens while it is being made', async () => {
  await press('Skip');
  await signIn('hannah');
  const { desk, world } = service();
  desk.addFault({ method: 'POST', path: '/v3/playlists', delay: 2000 });
  await nameAlbum('Weekend');
  await pickPhoto();
  await chooseFrames();
  await press('done');
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  await reopen();
  const album = await eventually(() => seededIn(world, SERVICE_ORIGIN).playlist('Weekend'));
  await eventually(() => expect(album.items).toHaveLength(1));
});

const RESPONSE_MS = 1500;

test('a new album keeps its photo until the connection is back, however many responses are lost', async () => {
  const { desk, world } = service();
  act(() => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');
  await nameAlbum('Far Away');
  await takePhoto();
  await chooseFrames();
  desk.addFault({ method: 'POST', path: '/v3/playlists', loseResponse: true, delay: RESPONSE_MS });
  await press('done');
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  desk.addFault({ path: '/v6/playlists/', drop: true, times: Number.POSITIVE_INFINITY });
  await reopen();
  await eventually(() => expect(store.getState().assets.newAlbum?.isLeft).toBe(true));
  await settle();
  desk.clearFaults();
  for (const isConnected of [false, true]) {
    act(() => void store.dispatch({ type: types.UPDATE_NETWORK_STATUS, payload: isConnected }));
  }
  await eventually(() => expect(seededIn(world, SERVICE_ORIGIN).playlist('Far Away').items).toHaveLength(1));
});

const ways = {
  'the system takes the screens': () => reopen(),
  'the user goes back': () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress', {})),
  // The service still gets what had left by then.
  'the process ends': () => restart(() => wait(RESPONSE_MS)),
};
const moments = {
  'it is being made': { method: 'POST', path: '/v3/playlists' },
  'the response is lost': { method: 'POST', path: '/v3/playlists', loseResponse: true },
  'its photo is being sent': { method: 'POST', path: '/v3/photos/upload' },
};

describe.each(Object.entries(ways))('when %s', (way, leave) => {
  test.each(Object.entries(moments))(
    'while %s, a new album gets the photo that was taken for it once, and nothing is offered again',
    async (moment, request) => {
      const { desk, world } = service();
      const name = `${way}, ${moment}`;
      act(() => frontNavigation.navigate('Photos'));
      await arriveAt('Photos');
      await nameAlbum(name);
      await takePhoto();
      await chooseFrames();
      desk.addFault({ ...request, delay: RESPONSE_MS });
      await press('done');
      await eventually(() => expect(desk.pendingFaults()).toEqual([]));
      await leave();
      if (way === 'the user goes back' && moment === 'the response is lost') {
        // Whoever still sees the page is told, and presses again.
        await arriveAt('AssignToFrame');
        await press('done');
      }
      const photos = () =>
        world.playlists.filter(album => album.name === name).map(({ items }) => items.length);
      await eventually(() => expect(photos()).toEqual([1]));
      await settle();
      expect(currentRouteName()).not.toBe('UploadPreview');
      expect(store.getState().assets.assets).toEqual([]);
      expect(photos()).toEqual([1]);
    },
  );

  test('while it is being made, an album that is named after its photos gets them once', async () => {
    const { desk, world } = service();
    const name = `${way}, photos first`;
    act(() => frontNavigation.navigate('Photos'));
    await arriveAt('Photos');
    act(() => frontNavigation.navigate('NewPlaylist'));
    await pickPhoto();
    await press('PhotoSend');
    await type('tiPlaylistName', name);
    const loseResponse = way !== 'the user goes back';
    desk.addFault({ method: 'POST', path: '/v3/playlists', loseResponse, delay: RESPONSE_MS });
    await press('Confirm');
    await eventually(() => expect(desk.pendingFaults()).toEqual([]));
    await leave();
    const photos = () =>
      world.playlists.filter(album => album.name === name).map(({ items }) => items.length);
    await eventually(() => expect(photos()).toEqual([1]));
    await settle();
    expect(store.getState().assets.assets).toEqual([]);
  });
});

test('a new album comes about once, with its photo, in whatever step the application has ended', async () => {
  const steps = [nameAlbum, pickPhoto, chooseFrames];
  for (const count of [1, 2, 3]) {
    for (const step of steps.slice(0, count)) await step();
    await startAnew();
  }

  for (const [name, path] of [
    ['Trip', '/v3/playlists'],
    ['Voyage', '/v3/photos/upload'],
  ] as const) {
    async function send() {
      await nameAlbum(name);
      await pickPhoto();
      await chooseFrames();
      await press('done');
    }
    await endDuring(service(), { method: 'POST', path, task: send });
    const albums = () => service().world.playlists.filter(album => album.name === name);
    await eventually(() => expect(albums().map(({ items }) => items.length)).toEqual([1]));
  }
});

test('an import goes on without the application, and nobody is told that it has failed', async () => {
  const { desk, world } = service();
  const { id, items } = seededIn(world, SERVICE_ORIGIN).playlist('Empty for Now');
  const [picture] = world.pictures.values();
  if (!picture) throw new Error('The service has no pictures');
  const uri = pictureUrl(SERVICE_ORIGIN, picture, 'original');
  const photos = [{ fileName: 'Sea.jpg', imageUrl: uri, uri }];
  desk.addFault({ path: '/photos/upload-by-url', delay: 1000 });
  act(() => {
    store.dispatch({
      type: types.UPLOAD_SOCIAL_ASSETS,
      payload: { items: { items: photos, playlistIds: [id] } },
    });
  });
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  await startAnew();
  await eventually(() => expect(store.getState().upload.items).toEqual([]));
  expect(screen.queryByText('Upload Failed.')).toBeNull();
  await eventually(() => expect(items).toHaveLength(1));
});
