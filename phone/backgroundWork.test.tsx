import { act, screen } from '@testing-library/react-native/pure';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
import { backgroundWork } from '@/platform/backgroundWork';
import { seededIn } from '../journeys/routes/seeded';
import { leaveApplication, returnToApplication } from './standIns/appState';
import backgroundActions from './standIns/backgroundActions';
import { callsOf } from './standIns/device';
import { SERVICE_ORIGIN } from './standIns/network';
import { eventually, press, runApplication, settle, signIn } from './support/application';
import { photo } from './support/picks';

const service = runApplication();

const sleep = (ms: number) => act(() => new Promise(resolve => setTimeout(resolve, ms)));
const notice = { title: 'Upload in progress', text: 'Uploading' };

test('work that ends as soon as it has begun does not end the application', async () => {
  const end = backgroundWork.begin(notice);
  end();
  await eventually(() => expect(backgroundActions.isRunning()).toBe(false));
  await settle();
});

test('work that began too late to go on in the background does so after the next visit', async () => {
  await act(async () => leaveApplication());
  const end = backgroundWork.begin(notice);
  await settle();
  await act(async () => returnToApplication());
  await eventually(() => expect(backgroundActions.isRunning()).toBe(true));
  end();
  await eventually(() => expect(backgroundActions.isRunning()).toBe(false));
});

test('an upload goes on when Android takes down the screens', async () => {
  await press('Skip');
  await signIn('hannah');
  const { id, items } = seededIn(service().world, SERVICE_ORIGIN).playlist('Empty for Now');
  const { uri } = await photo('Lake.jpg');
  service().desk.addFault({ path: '/api/v3/photos/upload', delay: 1500 });
  const sent = { uri, fullFilePath: uri, fileName: 'Lake.jpg', mime: 'image/jpeg' };
  await act(
    async () =>
      void store.dispatch({ type: types.UPLOAD_ITEMS, payload: { items: [sent], playlistIds: [id] } }),
  );
  await eventually(() => expect(callsOf('upload.start')).toHaveLength(1));

  screen.unmount();
  await sleep(500);
  expect(backgroundActions.isRunning()).toBe(true);
  for (let tries = 0; backgroundActions.isRunning() && tries < 150; tries += 1) await sleep(200);
  // The service takes a moment to put the photo into its album.
  await sleep(500);
  expect(items).toHaveLength(1);
  expect(backgroundActions.isRunning()).toBe(false);
});
