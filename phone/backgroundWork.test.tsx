import { act, screen } from '@testing-library/react-native/pure';
import { store } from '@/app/store';
import * as types from '@/core/actionTypes';
import { backgroundWork } from '@/platform/backgroundWork';
import { resetDayLatches } from '@/platform/dayLatch';
import { uploadEngine } from '@/platform/uploadEngine';
import { seededIn } from '../journeys/routes/seeded';
import { leaveApplication, returnToApplication } from './standIns/appState';
import backgroundActions from './standIns/backgroundActions';
import { callsOf } from './standIns/device';
import keychain from './standIns/keychain';
import { SERVICE_ORIGIN } from './standIns/network';
import { eventually, openScreens, pass, press, runApplication, settle, signIn } from './support/application';
import { photo } from './support/picks';

const service = runApplication();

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

async function upload(fileName: string) {
  const { id, items } = seededIn(service().world, SERVICE_ORIGIN).playlist('Empty for Now');
  const { uri } = await photo(fileName);
  const sent = { uri, fullFilePath: uri, fileName, mime: 'image/jpeg' };
  const payload = { items: [sent], playlistIds: [id] };
  await act(async () => void store.dispatch({ type: types.UPLOAD_ITEMS, payload }));
  return items;
}

test('an upload goes on when Android takes down the screens', async () => {
  await press('Skip');
  await signIn('hannah');
  service().desk.addFault({ path: '/api/v3/photos/upload', delay: 1500 });
  const items = await upload('Lake.jpg');
  await eventually(() => expect(callsOf('upload.start')).toHaveLength(1));

  screen.unmount();
  await pass(500);
  expect(backgroundActions.isRunning()).toBe(true);
  for (let tries = 0; backgroundActions.isRunning() && tries < 150; tries += 1) await pass(200);
  // The service takes a moment to put the photo into its album.
  await pass(500);
  expect(items).toHaveLength(1);
  expect(backgroundActions.isRunning()).toBe(false);
});

test('an upload that begins while the renewed session is being written arrives', async () => {
  const { token } = store.getState().user;
  await resetDayLatches();
  let write = () => {};
  jest
    .spyOn(keychain, 'setValueWithKeyAsync')
    .mockReturnValueOnce(new Promise<undefined>(resolve => (write = () => resolve(undefined))));
  openScreens();
  await eventually(() => expect(store.getState().user.token).not.toBe(token));

  service().desk.addFault({ path: '/api/v2/photos/receivers', delay: 1000 });
  const items = await upload('Hill.jpg');
  await eventually(() => expect(uploadEngine.filesToSend()).toHaveLength(1));
  write();
  await eventually(() => expect(store.getState().upload.items).toEqual([]));
  await eventually(() => expect(items).toHaveLength(2));
});
