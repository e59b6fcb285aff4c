import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Platform } from 'react-native';
import { store } from '@/app/store';
import { resetDayLatches } from '@/platform/dayLatch';
import { seededIn } from '../journeys/routes/seeded';
import { device } from './standIns/device';
import { Directory, Paths } from './standIns/fileSystem';
import { SERVICE_ORIGIN } from './standIns/network';
import { shareFromElsewhere } from './standIns/sharing';
import { doWindowsMove } from './standIns/windows';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  reopen,
  restart,
  runApplication,
  signIn,
} from './support/application';
import { photo, video } from './support/picks';

const service = runApplication();

/** Nobody chooses photos in another application in less time. */
const CHOOSING_MS = 500;

async function share(...files: Parameters<typeof shareFromElsewhere>) {
  const end = Date.now() + CHOOSING_MS;
  await eventually(() => expect(Date.now() > end && !doWindowsMove()).toBe(true));
  await act(() => shareFromElsewhere(...files));
}

const arrivedIn = (album: string) => {
  const { world } = service();
  const { items } = seededIn(world, SERVICE_ORIGIN).playlist(album);
  return items.flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? []);
};

const names = (album: string) => arrivedIn(album).map(({ filename }) => filename);

/** What still lies on the phone of what was shared, or of what was picked and exported, too. */
function keptFiles(...names: string[]) {
  const folders = ['shared', ...names].map(name => new Directory(Paths.cache, name));
  return folders.flatMap(folder => (folder.exists ? folder.list() : [])).length;
}

const choose = async (name: RegExp) =>
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name, disabled: false })));

test('a photo and a video that another application shares reach an album, with caption, date and length', async () => {
  await press('Skip');
  await signIn('hannah');
  const files = [await photo('Lake.jpg'), video('Waves.mp4', 90)];
  await share(...files);
  fireEvent.changeText(await eventually(() => screen.getByTestId('tiCaption0')), 'At the lake');
  await press('Next');
  await choose(/^Empty for Now/);
  await press('Send');
  await eventually(() => screen.getByTestId('tabPhotos'));

  const arrived = (name: string) => arrivedIn('Empty for Now').find(({ filename }) => filename === name);
  const takenAt = Date.parse('2021-07-04T18:30:00+02:00');
  expect(arrived('Lake.jpg')).toMatchObject({ caption: 'At the lake', takenAt });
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
  await share(shared);
  await press('Next');
  await choose(/^Living Room/);
  await press('Send');
  await eventually(() => screen.getByTestId('Send'));

  await press('Send');
  await eventually(() => expect(names('Empty for Now')).toContain('Picked.jpg'));
  expect(names('Empty for Now')).not.toContain('Shared.jpg');
  expect(names('Living Room')).toContain('Shared.jpg');
});

const large = (name: string) => photo(name, 4000, 3000);

/** Ends while the photos are still being prepared. */
async function sendToLivingRoom() {
  await press('Next');
  await choose(/^Living Room/);
  await press('Send');
  expect(store.getState().upload.items).toEqual([]);
}

async function shareAndSend(...fileNames: string[]) {
  const files = await Promise.all(fileNames.map(large));
  await share(...files);
  await sendToLivingRoom();
}

async function shareAndCancel() {
  const unwanted = await photo('Unwanted.jpg');
  await share(unwanted);
  await eventually(() => expect(screen.queryAllByTestId(/^tiCaption/)).toHaveLength(1));
  await press('Cancel');
}

test('a share is still there when the system has taken the screens', async () => {
  const shared = await photo('Harbour.jpg');
  await share(shared);
  await eventually(() => screen.getByTestId('tiCaption0'));
  await reopen();
  await sendToLivingRoom();
  await eventually(() => expect(names('Living Room')).toContain('Harbour.jpg'));
});

test('of photos whose screens go while they are being prepared, those that can be read arrive', async () => {
  const broken = { ...video('Broken.heic', 2), type: 'image', mimeType: 'image/heic' } as const;
  const whole = await large('Whole.jpg');
  await share(broken, whole);
  await sendToLivingRoom();
  await reopen();
  await eventually(() => expect(names('Living Room')).toContain('Whole.jpg'));
});

/** The captions would let it be sent again. */
async function leaveWithBackKey() {
  await act(async () => void DeviceEventEmitter.emit('hardwareBackPress', {}));
}

test('whoever goes back on the captions gives the share up', async () => {
  const unwanted = await photo('Unwanted.jpg');
  await share(unwanted);
  await eventually(() => screen.getByTestId('tiCaption0'));
  await (Platform.OS === 'android' ? leaveWithBackKey() : press('Cancel'));
  await eventually(() => expect(screen.queryByTestId('tiCaption0')).toBeNull());
  expect(device.shared).toEqual([]);
});

const endings = {
  'another share comes': shareAndCancel,
  ...(Platform.OS === 'android' && { 'somebody goes back': leaveWithBackKey }),
  'the system takes the screens': reopen,
  // That start renews the session, which cancels what is in the queue.
  'the process ends until the next day': () => restart(resetDayLatches),
};

const moments = ['prepared', 'sent'] as const;

test.each(Object.entries(endings).flatMap(([what, end]) => moments.map(moment => ({ what, end, moment }))))(
  'shared photos arrive once, and are not offered again, when $what while they are being $moment',
  async ({ what, end, moment }) => {
    const sent = [1, 2, 3].map(index => `${what}, ${moment} ${index}.jpg`);
    const letGo = service().desk.holdBack('/api/v3/photos/upload');
    await shareAndSend(...sent);
    if (moment === 'sent') await eventually(() => expect(store.getState().upload.items).toHaveLength(3));
    await end();
    service().desk.clearFaults();
    letGo();
    await arriveAt('Photos');
    await eventually(() => expect(names('Living Room')).toEqual(expect.arrayContaining(sent)));
    await eventually(() => expect(store.getState().upload.items).toEqual([]));
    expect(names('Living Room').filter(name => sent.includes(String(name)))).toHaveLength(3);
    expect(screen.queryByTestId('tiCaption0')).toBeNull();
    expect(device.shared).toEqual([]);
  },
);

test('photos that waited beneath a share arrive when they are sent during its upload', async () => {
  await arriveAt('Photos');
  device.picks = [await photo('Small.jpg'), await large('Large.jpg')];
  await press('plusButton');
  await press('Photos');
  await arriveAt('UploadPreview');
  await press('PhotoSend');
  await choose(/^Empty for Now/);
  const letGo = service().desk.holdBack('/api/v3/photos/upload');
  await shareAndSend('Shared first.jpg');
  await eventually(() => expect(store.getState().upload.items).toHaveLength(1));
  await shareAndCancel();
  await press('Send');
  await eventually(() => expect(store.getState().upload.items).toHaveLength(2));
  expect(names('Living Room')).not.toContain('Shared first.jpg');
  service().desk.clearFaults();
  letGo();
  await eventually(() =>
    expect(names('Empty for Now')).toEqual(expect.arrayContaining(['Small.jpg', 'Large.jpg'])),
  );
  expect(names('Living Room')).toContain('Shared first.jpg');
});

test('an upload that came from a share survives the next share and a restart, and leaves no file behind', async () => {
  await arriveAt('Photos');
  service().desk.addFault({ path: '/api/v2/photos/receivers', drop: true, times: 1000 });
  const files = [await photo('Forest.jpg'), video('Brook. Take 2', 2)];
  await share(...files);
  await press('Next');
  await choose(/^Empty for Now/);
  await press('Send');
  await eventually(() => expect(store.getState().upload.items).toHaveLength(2));

  const other = await photo('Unwanted.jpg');
  await share(other);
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
  await share(shared);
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

test('photos arrive from a share that has started the application and is left while they are being prepared', async () => {
  await arriveAt('Photos');
  const files = [await large('Cliff.jpg'), await large('Cave.jpg')];
  await restart(() => shareFromElsewhere(...files));
  await sendToLivingRoom();
  await shareAndCancel();
  await eventually(() =>
    expect(names('Living Room')).toEqual(expect.arrayContaining(['Cliff.jpg', 'Cave.jpg'])),
  );
  await arriveAt('Photos');
  await restart();
  await eventually(() => expect(keptFiles('exports', 'ImagePicker', 'uploads')).toBe(0));
});
