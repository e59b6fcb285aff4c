import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { seededIn } from '../journeys/routes/seeded';
import { device } from './standIns/device';
import { openLink } from './standIns/linking';
import { SERVICE_ORIGIN } from './standIns/network';
import { allowAccess, arriveAt, eventually, press, runApplication, signIn } from './support/application';
import { photo, video } from './support/picks';

const service = runApplication();

const arrivedIn = (album: string) => {
  const { world } = service();
  const { items } = seededIn(world, SERVICE_ORIGIN).playlist(album);
  return items.flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []);
};

const choose = async (name: RegExp) =>
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name, disabled: false })));

test('a photo and a video that another application shares reach an album, with caption and length', async () => {
  await press('Skip');
  await signIn('hannah');
  device.shared = [await photo('Lake.jpg'), video('Waves.mp4', 90)];
  await act(async () => openLink('lumora://expo-sharing'));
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

  device.shared = [await photo('Shared.jpg')];
  await act(async () => openLink('lumora://expo-sharing'));
  await press('Next');
  await choose(/^Living Room/);
  await press('Send');
  await eventually(() => expect(device.shared).toEqual([]));

  await press('Send');
  const names = (album: string) => arrivedIn(album).map(({ filename }) => filename);
  await eventually(() => expect(names('Empty for Now')).toContain('Picked.jpg'));
  expect(names('Empty for Now')).not.toContain('Shared.jpg');
  expect(names('Living Room')).toContain('Shared.jpg');
});
