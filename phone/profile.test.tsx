import { existsSync } from 'node:fs';
import { fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import sharp from 'sharp';
import { fileDownload } from '@/platform/fileDownload';
import { Downloader } from '@/screens/viewer/shared/downloader';
import { signedUrl } from '../service/media/mediaUrls';
import { findPerson } from '../service/world/findRecords';
import { callsOf, device, pathOf } from './standIns/device';
import { bitmaps } from './standIns/imageManipulator';
import { SERVICE_ORIGIN, send } from './standIns/network';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  runApplication,
  settle,
  signIn,
  startAnew,
} from './support/application';
import { photo } from './support/picks';

jest.mock('@/platform/shopSecret', () => ({
  shopSecret: async () => require('../service/shop/lentShopSecret').lentShopSecret,
}));

const service = runApplication();

test('the shop accepts the token that the phone makes', async () => {
  await press('Skip');
  await signIn('daniel');
  await press('tabMe');
  await press('Shop frames');
  const url = await eventually(() => {
    expect(callsOf('linking.openURL')).toHaveLength(1);
    return String(callsOf('linking.openURL')[0]?.[0]);
  });
  expect(String((await send(url)).body)).toContain('Welcome, Daniel');
});

test('a photo of the gallery becomes the profile picture', async () => {
  await press('Your profile');
  await press('camera');
  device.picks = [await photo('me.jpg', 2001, 1333)];
  await press('Photos');
  await allowAccess();
  await eventually(() => screen.getByText('Adjust the Photo'));
  await press('Done');
  // Its busy card comes when the connection has been tried.
  fireEvent.press(screen.getByText('Change'));
  await arriveAt('ProfileScreen');

  const { avatarKey = '' } = findPerson(service().world, 'daniel') ?? {};
  const { width, height } = await sharp((await send(signedUrl(SERVICE_ORIGIN, avatarKey))).body).metadata();
  expect([width, height]).toEqual(Platform.OS === 'ios' ? [125, 125] : [250, 250]);
  expect(bitmaps.held.size).toBe(0);
});

const urlOfAvatar = () => signedUrl(SERVICE_ORIGIN, findPerson(service().world, 'daniel')?.avatarKey ?? '');

test('a photo is saved whatever its name, and not when that is cancelled', async () => {
  await Downloader.download(urlOfAvatar(), 'photo', "Mum's lake~2 [1] & more.jpg").promise;
  const saved = callsOf('mediaLibrary.create').length;
  expect(saved).toBeGreaterThan(0);

  const { jobId, promise } = Downloader.download(urlOfAvatar(), 'photo', 'lake.jpg');
  Downloader.cancel(jobId);
  await expect(promise).rejects.toThrow('Download has been aborted');
  expect(callsOf('mediaLibrary.create')).toHaveLength(saved);
});

test('a download that nobody takes lies there until the next start', async () => {
  const url = urlOfAvatar();
  const { statusCode, path } = await fileDownload.start({ url, fileName: 'Größe 1.jpg' }).promise;
  expect([statusCode, existsSync(pathOf(path))]).toEqual([200, true]);
  await startAnew();
  await eventually(() => expect(existsSync(pathOf(path))).toBe(false));
});

test('the profile picture goes although "Delete" is pressed again before its page leaves', async () => {
  const { desk, world } = service();
  desk.addFault({ method: 'DELETE', path: '/avatar', status: 500 });
  await press('tabMe');
  await press('Your profile');
  await press('edit');
  await press('Delete');
  await press('dlgDelete');
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  await settle();
  await press('Delete');
  await press('dlgDelete');
  await eventually(() => expect(findPerson(world, 'daniel')?.avatarKey).toBeFalsy());
  fireEvent.press(screen.getByText('Delete'));
  await arriveAt('ProfileScreen');
});
