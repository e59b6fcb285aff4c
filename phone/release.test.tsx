import { screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import { device } from './standIns/device';
import { eventually, press, runApplication, signIn, startAnew } from './support/application';

const VERSION = '17.4.1';

jest.mock('../package.json', () => ({ ...jest.requireActual('../package.json'), version: '17.4.1' }));

const service = runApplication();

test('a release whose version the service has come to demand is let in', async () => {
  const lowest = {
    [`minimum_os_version_${Platform.OS}`]: '1',
    [`minimum_mobile_app_version_${Platform.OS}`]: VERSION,
  };
  service().desk.addFault({ path: '/api/flags', body: lowest, times: Number.POSITIVE_INFINITY });
  await press('Skip');
  await signIn('hannah');
  await startAnew();
  await eventually(() => expect(store.getState().app.minimumVersions).toEqual(lowest));
  expect(screen.queryByText('Update now')).toBeNull();
});

test.each([
  ['without a configuration', {}],
  ['made with other values', { expoClient: { extra: { build: { APP_ID: 'other' } } } }],
])('an over-the-air update %s leaves everybody signed in, with their albums', async (_, extra) => {
  device.update = { id: 'update', runtimeVersion: VERSION, metadata: {}, extra };
  await startAnew();
  await press('tabPhotos');
  await eventually(() => screen.getByLabelText('Living Room'));
});
