import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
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
  runApplication,
  signIn,
  startAnew,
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

async function pickPhoto() {
  device.picks = [await photo('Lake.jpg')];
  await press('gallerySource');
  await allowAccess();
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

test('a new album comes about once, with its photo, in whatever step the application has ended', async () => {
  const steps = [nameAlbum, pickPhoto, chooseFrames];
  for (const count of [1, 2, 3]) {
    for (const step of steps.slice(0, count)) await step();
    await startAnew();
  }

  const albums = () => service().world.playlists.filter(({ name }) => name === 'Trip');
  async function send() {
    for (const step of steps) await step();
    await press('done');
  }
  await endDuring(service(), { method: 'POST', path: '/v3/playlists', task: send });
  await eventually(() => expect(albums()).toHaveLength(1));

  await endDuring(service(), { method: 'POST', path: '/v3/photos/upload', task: send });
  await eventually(() => expect(albums().map(({ items }) => items.length)).toEqual([1]));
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
