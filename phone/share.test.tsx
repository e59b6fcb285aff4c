import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { seededIn } from '../journeys/routes/seeded';
import { device } from './standIns/device';
import { openLink } from './standIns/linking';
import { SERVICE_ORIGIN } from './standIns/network';
import { eventually, press, runApplication, signIn } from './support/application';
import { photo, video } from './support/picks';

const service = runApplication();

test('a photo and a video that another application shares reach an album, with caption and length', async () => {
  await press('Skip');
  await signIn('hannah');
  device.shared = [await photo('Lake.jpg'), video('Waves.mp4', 90)];
  act(() => openLink('lumora://expo-sharing'));
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiCaption0')), 'At the lake');
  await press('Next');
  await eventually(() => screen.getByRole('checkbox', { name: 'Empty for Now', disabled: false }));
  await press('Empty for Now');
  await press('Send');
  await eventually(() => screen.getByTestId('tabPhotos'));

  const { world } = service();
  const { items } = seededIn(world, SERVICE_ORIGIN).playlist('Empty for Now');
  const arrived = (name: string) =>
    items.map(({ pictureId }) => world.pictures.get(pictureId)).find(found => found?.filename === name);
  expect(arrived('Lake.jpg')?.caption).toBe('At the lake');
  expect(arrived('Waves.mp4')?.duration).toBe(90);
  expect(device.shared).toEqual([]);
});
