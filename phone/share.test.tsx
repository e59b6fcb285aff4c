import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import { seededIn } from '../journeys/routes/seeded';
import { device } from './standIns/device';
import { Directory, Paths } from './standIns/fileSystem';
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
import { photo, video } from './support/picks';

const service = runApplication();

const arrivedIn = (album: string) => {
  const { world } = service();
  const { items } = seededIn(world, SERVICE_ORIGIN).playlist(album);
  return items.flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []);
};

const names = (album: string) => arrivedIn(album).map(({ filename }) => filename);

/** What of shares still lies on the phone. */
function keptFiles() {
  const folder = new Directory(Paths.cache, 'shared');
  return folder.exists ? folder.list().length : 0;
}

const choose = async (name: RegExp) =>
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name, disabled: false })));

test('a photo and a video that another application shares reach an album, with caption and length', async () => {
  await press('Skip');
  await signIn('hannah');
  const files = [await photo('Lake.jpg'), video('Waves.mp4', 90)];
  await act(() => shareFromElsewhere(...files));
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiCaption0')), 'At the lake');
  await press('Next');
  await choose(/^Empty for Now/);
  await press('Send');
  await eventually(() => screen.getByTestId('tabPhotos'));

  const arrived = (name: string) => arrivedIn('Empty for Now').find(({ filename }) => filename === name);
  expect(arrived('Lake.jpg')?.caption).toBe('At the lake');
  expect(arrived('Waves.mp4')?.duration).toBe(90);
  expect(device.shared).toEqual([]);
});

test('what is about to be sent is there again after a share, and arrives itself', async () => {
  device.picks = [await photo('Picked.jpg')];
  await press('plusButton');
  await press('Photos');
  await allowAccess();
  await arriveAt('UploadPreview');
  await press('PhotoSend');
  await choose(/^Empty for Now/);

  const shared = await photo('Shared.jpg');
  await act(() => shareFromElsewhere(shared));
  await press('Next');
  await choose(/^Living Room/);
  await press('Send');
  await eventually(() => expect(device.shared).toEqual([]));

  await press('Send');
  await eventually(() => expect(names('Empty for Now')).toContain('Picked.jpg'));
  expect(names('Empty for Now')).not.toContain('Shared.jpg');
  expect(names('Living Room')).toContain('Shared.jpg');
});

test('an upload that came from a share survives the next share and a restart, and leaves no file behind', async () => {
  await arriveAt('Photos');
  service().desk.addFault({ path: '/api/v2/photos/receivers', drop: true, times: 1000 });
  const files = [await photo('Forest.jpg'), video('Brook. Take 2', 2)];
  await act(() => shareFromElsewhere(...files));
  await press('Next');
  await choose(/^Empty for Now/);
  await press('Send');
  await eventually(() => expect(store.getState().upload.items).toHaveLength(2));

  const other = await photo('Unwanted.jpg');
  await act(() => shareFromElsewhere(other));
  await eventually(() => expect(screen.queryAllByTestId(/^tiCaption/)).toHaveLength(1));
  await press('Cancel');
  // The video waits to be sent; the photo does so as a scaled copy.
  await eventually(() => expect(keptFiles()).toBe(1));

  await restart();
  service().desk.clearFaults();
  await eventually(() =>
    expect(names('Empty for Now')).toEqual(expect.arrayContaining(['Forest.jpg', 'Brook. Take 2'])),
  );
  await eventually(() => expect(keptFiles()).toBe(0));
});

test('a share during which the system ends the application is there again on an iPhone, and forgotten on Android', async () => {
  const shared = await photo('Meadow.jpg');
  await act(() => shareFromElsewhere(shared));
  await eventually(() => screen.getByTestId('tiCaption0'));
  await restart();
  if (Platform.OS === 'android') await eventually(() => expect(keptFiles()).toBe(0));
  if (Platform.OS === 'android') return;
  await press('Next');
  await choose(/^Living Room/);
  await press('Send');
  await eventually(() => expect(names('Living Room')).toContain('Meadow.jpg'));
  await eventually(() => expect(keptFiles()).toBe(0));
});
