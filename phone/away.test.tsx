import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import { frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { leaveApplication, returnToApplication } from './standIns/appState';
import backgroundActions from './standIns/backgroundActions';
import { device } from './standIns/device';
import { SERVICE_ORIGIN } from './standIns/network';
import { shareFromElsewhere } from './standIns/sharing';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  restart,
  runApplication,
  signIn,
} from './support/application';
import { photo } from './support/picks';

const service = runApplication();

beforeEach(async () => {
  act(returnToApplication);
  if (store.getState().user.token) return act(() => frontNavigation.navigate('Photos'));
  await press('Skip');
  await signIn('hannah');
});

const albumOf = (name: string) => seededIn(service().world, SERVICE_ORIGIN).playlist(name);

test.each([
  ['Activity', '/notification-feed', 'Oliver Brooks'],
  ['FrameSettings', 'frames/*/settings', 'Frame Information'],
] as const)('%s is whole although the phone slept while it was loaded', async (page, path, shown) => {
  const { desk, world } = service();
  const { id: frameId } = seededIn(world, SERVICE_ORIGIN).frame('Kitchen');
  desk.addFault({ method: 'GET', path, delay: 1000 });
  act(() => frontNavigation.navigate(page as 'FrameSettings', { frameId }));
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  act(leaveApplication);
  device.events.emit('process.sleep');
  act(returnToApplication);
  await eventually(() => screen.getAllByText(shown));
});

const large = () => photo('Away.jpg', 4000, 3000);

async function pick() {
  device.picks = [await large()];
  await press('plusButton');
  await press('Photos');
  await allowAccess();
  await arriveAt('UploadPreview');
}

const sendings = {
  async 'picked photos'() {
    await pick();
    act(() => frontNavigation.navigate('UploadPreview', { playlistId: albumOf('Empty for Now').id }));
    await press('PhotoSend');
  },
  async 'shared photos'() {
    const shared = await large();
    await act(() => shareFromElsewhere(shared));
    await press('Next');
    fireEvent.press(
      await eventually(() => screen.getByRole('checkbox', { name: /^Empty for Now/, disabled: false })),
    );
    await press('Send');
  },
};

async function isOver() {
  await eventually(() => expect(backgroundActions.isRunning()).toBe(false));
  expect(store.getState().upload.items).toEqual([]);
  // Left open, a share would close the application in the moment of the return.
  expect(screen.queryByText('Send')).toBeNull();
}

const moments = Platform.OS === 'ios' ? ['sent'] : ['prepared', 'sent'];

test.each(
  Object.entries(sendings).flatMap(([what, send]) => moments.map(moment => ({ what, send, moment }))),
)(
  '$what that are being $moment when the user leaves arrive before the return, and nothing goes on behind them',
  async ({ send, moment }) => {
    const { desk } = service();
    const { items } = albumOf('Empty for Now');
    const before = items.length;
    await send();
    desk.addFault({ path: '/api/v3/photos/upload-completed', delay: 1 });
    desk.addFault({ path: '/api/v3/photos/upload', delay: 1000 });
    if (moment === 'sent') await eventually(() => expect(desk.pendingFaults()).toHaveLength(1));
    act(leaveApplication);
    await eventually(() => expect(items).toHaveLength(before + 1));
    // The service has been told.
    await eventually(() => expect(desk.pendingFaults()).toEqual([]));
    await isOver();
  },
);

const onIPhone = Platform.OS === 'ios' ? test : test.skip;

onIPhone('the service hears of an upload that outlasts the time that the system grants', async () => {
  const { desk } = service();
  desk.addFault({ path: '/api/v3/photos/upload-completed', delay: 1 });
  desk.addFault({ path: '/api/v3/photos/upload', delay: 1000 });
  await sendings['picked photos']();
  await eventually(() => expect(desk.pendingFaults()).toHaveLength(1));
  act(leaveApplication);
  await backgroundActions.stop();
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  act(returnToApplication);
  await isOver();
});

test('a new album gets its photo although the user leaves while it is being made', async () => {
  const { desk, world } = service();
  await press('plusButton');
  await press('LumoraAlbums');
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiAlbumName')), 'Trip');
  await press('Change');
  await arriveAt('NewPlaylistSource');
  device.picks = [await large()];
  await press('gallerySource');
  await allowAccess();
  await arriveAt('UploadPreview');
  await press('PhotoSend');
  await arriveAt('AssignToFrame');
  desk.addFault({ method: 'POST', path: '/v3/playlists', delay: 2000 });
  await press('done');
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  act(leaveApplication);
  // An iPhone sends nothing that begins while the user is away.
  if (Platform.OS === 'ios') act(returnToApplication);
  await eventually(() => expect(world.playlists.find(({ name }) => name === 'Trip')?.items).toHaveLength(1));
  await isOver();
});

/** Ends the application while it goes on with what the last process has left. */
async function endWhilePreparing() {
  let isPreparing = false;
  store.subscribe(() => {
    isPreparing ||= store.getState().assets.meta.loading;
  });
  await eventually(() => expect(isPreparing).toBe(true));
  await restart();
}

test('a share is prepared in three processes; then the user hears that it was not sent', async () => {
  const { items } = albumOf('Living Room');
  const before = items.length;
  const hasFailed = () => eventually(() => screen.getByText('Upload Failed.'));
  for (const ends of [2, 3]) {
    await arriveAt('Photos');
    const shared = await Promise.all([1, 2, 3, 4].map(large));
    await act(() => shareFromElsewhere(...shared));
    await press('Next');
    fireEvent.press(
      await eventually(() => screen.getByRole('checkbox', { name: /^Living Room/, disabled: false })),
    );
    await press('Send');
    await restart();
    for (let end = 1; end < ends; end += 1) await endWhilePreparing();
    if (ends === 3) await hasFailed();
    else await eventually(() => expect(items).toHaveLength(before + shared.length));
  }
  expect(items).toHaveLength(before + 4);
});
