import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname } from 'node:path';
import { waitFor } from '@testing-library/react-native/pure';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';
import sharp from 'sharp';
import { imagePickerMember } from '@/api/imagePickerApi';
import type { PickerOptions } from '@/core/records/assetRecords';
import { editorConfiguration } from '@/core/upload/editorConfiguration';
import { fileDownload } from '@/platform/fileDownload';
import { imageTools } from '@/platform/imageTools';
import { mediaPicker } from '@/platform/mediaPicker';
import { cameraNotes } from '@/platform/mediaPicker/phone/cameraNotes';
import { videoEditing } from '@/platform/videoEditing';
import { takeVideoStill } from '@/platform/videoStill';
import { leaveApplication, returnToApplication } from './standIns/appState';
import { callsOf, device, pathOf } from './standIns/device';
import { File, Paths } from './standIns/fileSystem';
import { bitmaps } from './standIns/imageManipulator';
import { SERVICE_ORIGIN } from './standIns/network';
import { trimmer, videoEditor } from './standIns/videoTools';
import { photo, video } from './support/picks';

const permissionDenied = { title: '', text: '', reTryTitle: '', okTitle: '' };
const limits = {
  maxVideoLength: 5,
  fileSizeLimit: 12_000_000,
  widthLimit: 1000,
  heightLimit: 1000,
  quality: 100,
};

function pick(picks: ImagePickerAsset[], pickerOptions: PickerOptions = {}) {
  device.picks = [...picks];
  return mediaPicker.launchImageLibrary({ pickerOptions, permissionDenied });
}

async function pickAndExport(picks: ImagePickerAsset[]) {
  const itemOptions = await pick(picks);
  const assets = itemOptions.map(({ uri }) => uri);
  return mediaPicker.exportAssets({ exportOptions: { ...limits, assets, itemOptions } });
}

const sizeOf = (uri: string) => readFileSync(pathOf(uri)).length;

afterEach(() => jest.restoreAllMocks());
afterAll(() => rmSync(device.folder, { recursive: true }));

test('two videos that are cut within one second keep their own content', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const picks = [video('first.mp4', 10), video('second.mp4', 90)];
  const exported = await pickAndExport(picks);

  expect(exported.map(({ fullFilePath }) => sizeOf(fullFilePath))).toEqual(
    picks.map(({ uri }) => sizeOf(uri)),
  );
  expect(exported.map(({ meta }) => meta?.duration)).toEqual([5, 5]);
});

test.each(['the user returns', 'the export is cancelled'])(
  'a video during whose cut an iPhone was left is cut again, and nothing hangs on, when %s',
  async end => {
    const { trim } = trimmer;
    const cuts = jest.spyOn(trimmer, 'trim').mockImplementationOnce(uri => {
      const cut = trim(uri);
      leaveApplication();
      return cut;
    });
    const exporting = pickAndExport([video('long.mp4', 10)]).catch(() => []);
    await waitFor(() => expect(cuts).toHaveBeenCalled(), { timeout: 30_000 });
    const isCancelled = end !== 'the user returns';
    if (isCancelled) await mediaPicker.cancel({});
    else returnToApplication();
    expect(await exporting).toHaveLength(isCancelled ? 0 : 1);
    returnToApplication();
    expect(await pickAndExport([video('next.mp4', 2)])).toHaveLength(1);
    expect(cuts).toHaveBeenCalledTimes(Platform.OS === 'ios' && !isCancelled ? 2 : 1);
  },
);

test('a video that lies in the cloud is picked with the others', async () => {
  const away = video('away.mov', 2);
  device.inCloud.add(away.uri);
  expect(await pick([await photo('here.jpg'), away])).toMatchObject([
    { fileName: 'here.jpg' },
    { fileName: 'away.mov', duration: 2 },
  ]);
});

test.each(['granted', 'limited'] as const)('a video from the cloud is told of (%s)', async access => {
  device.access.set('ios.permission.PHOTO_LIBRARY', access);
  const heard = jest.fn();
  const subscription = mediaPicker.addListener('didSelectVideoICloud', heard);
  device.inCloud.add('cloudy');
  await pick([
    { ...video('away.mov', 2), assetId: 'cloudy' },
    { ...video('here.mov', 2), assetId: 'here' },
  ]);
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(heard).toHaveBeenCalledTimes(Platform.OS === 'ios' && access === 'granted' ? 1 : 0);
  expect(callsOf('system.asks')).toEqual([]);
  subscription.remove();
  device.access.clear();
});

test('what native code says of an item that it cannot read is put into other words', async () => {
  device.picks = [await photo('here.jpg'), { ...(await photo('gone.jpg')), uri: 'file:///gone.jpg' }];
  const failure = new Promise(resolve => {
    void imagePickerMember.getAssets({}, true, () => resolve('picked'), resolve);
  });
  expect(await failure).toMatchObject({ message: 'Could not process item' });
});

test('an iPhone knows which videos have no sound, for their editor refuses them', async () => {
  const silent = video('silent.mp4', 2);
  const file = new File(silent.uri);
  file.write(
    Buffer.from(readFileSync(pathOf(silent.uri)).toString('latin1').replace('soun', 'text'), 'latin1'),
  );
  const picks = await pick([video('loud.mp4', 2), silent]);
  expect(picks.map(({ hasAudio }) => hasAudio)).toEqual(
    Platform.OS === 'ios' ? [1, 0] : [undefined, undefined],
  );
});

test('a video is edited after another one was cut', async () => {
  await pickAndExport([video('long.mp4', 10)]);
  const { uri } = video('waves.mp4', 10);
  const edited = videoEditing.editor?.open(uri, { uri, ...editorConfiguration('video', false) });
  await waitFor(() => expect(videoEditor.config()).toBeDefined(), { timeout: 30_000 });
  await videoEditor.save(video('edited.mp4', 2));
  const duration = Platform.OS === 'ios' ? { duration: 2 } : { NEW_OUT: [{ duration: 2 }] };
  expect(await edited).toMatchObject(duration);
});

test.each(['granted', 'limited'] as const)(
  'an iPhone tells when it got what has no date of its own, and asks for nothing, with %s access',
  async access => {
    device.access.set('ios.permission.PHOTO_LIBRARY', access);
    device.keptSince.set('any', Date.parse('2020-02-03T04:05:06Z'));
    const picks = await pick([
      { ...(await photo('screenshot.png')), exif: {}, assetId: 'any' },
      { ...video('clip.mp4', 2, new Date('1904-01-01')), assetId: 'any' },
      { ...(await photo('dated.jpg')), assetId: 'any' },
    ]);
    const kept = Platform.OS === 'ios' && access === 'granted' ? device.keptSince.get('any') : undefined;
    const taken = Date.parse('2021-07-04T18:30:00+02:00');
    expect(picks.map(({ timestamp }) => timestamp)).toEqual([kept, kept, taken]);
    expect(callsOf('system.asks')).toEqual([]);
    device.access.clear();
  },
);

test('a photo that fits goes as it is', async () => {
  const [sent] = await pickAndExport([await photo('small.jpg', 800, 600)]);
  expect(sent).toMatchObject({
    fullFilePath: expect.stringContaining('/ImagePicker/'),
    meta: { width: 800 },
  });
});

test('what is only called a JPEG becomes one', async () => {
  const picked = await photo('live.jpg', 800, 600);
  await sharp(readFileSync(pathOf(picked.uri)))
    .webp()
    .toFile(pathOf(picked.uri));
  const [sent] = await pickAndExport([picked]);
  expect((await sharp(pathOf(sent?.fullFilePath ?? '')).metadata()).format).toBe('jpeg');
});

test('a shared video is cut whatever its name', async () => {
  const { uri } = video('waves.mp4', 10);
  const named = new File(Paths.cache, 'Trip 100% #1 2026-01-02 at 10.11.12.mp4');
  await new File(uri).copy(named);
  const itemOptions = [{ uri: named.uri, type: 'video/mp4', duration: 10 }];
  const [sent] = await mediaPicker.exportAssets({ exportOptions: { ...limits, assets: [], itemOptions } });
  expect(sizeOf(sent?.fullFilePath ?? '')).toBe(sizeOf(uri));
});

test('a photo is not lost when the application ends behind the camera', async () => {
  device.picks = [await photo('fresh.jpg')];
  device.access.set(`${Platform.OS}.permission.CAMERA`, 'granted');
  device.endsBehindCamera = true;
  void mediaPicker.launchCamera({ pickerOptions: {}, permissionDenied });
  await waitFor(() => expect(device.picks).toEqual([]), { timeout: 30_000 });

  const [found] = await mediaPicker.interruptedPicks();
  expect(await sharp(pathOf(found?.uri ?? '')).metadata()).toMatchObject({ width: 1600 });
  const timestamp = Date.parse('2021-07-04T18:30:00+02:00');
  expect(found).toMatchObject({ type: 'image/jpeg', timestamp });
  expect(await mediaPicker.interruptedPicks()).toEqual([]);
  device.endsBehindCamera = false;
});

test.each([
  ['a large picture', 8],
  ['what fills the beginning of the file', 200_000],
])('what the camera wrote behind %s is found, too', async (_, filling) => {
  const noise = { type: 'gaussian', mean: 128, sigma: 60 } as const;
  // Such a file is built like an iPhone's, but for its picture.
  const content = await sharp({ create: { width: 400, height: 400, channels: 3, background: 'teal', noise } })
    .withExif({ IFD2: { DateTimeOriginal: '2021:07:04 18:30:00' } })
    .avif({ quality: 95, effort: 0 })
    .toBuffer();
  // Phones tell its place from the beginning of the file, and not in two parts.
  const place = content.indexOf('iloc') + 34;
  content.writeUInt32BE(content.readUInt32BE(place) + filling, place + 6);
  content.fill(0, place, place + 4);
  const free = Buffer.alloc(filling);
  free.writeUInt32BE(filling);
  free.write('free', 4);
  const start = content.readUInt32BE(0);
  const file = new File(Paths.cache, 'large.heic');
  file.write(Buffer.concat([content.subarray(0, start), free, content.subarray(start)]));
  expect(await cameraNotes(file.uri)).toMatchObject({ DateTimeOriginal: '2021:07:04 18:30:00' });
});

test.each([
  ['the beginning', ''],
  ['the beginning, with a box of long length,', '\0\0\0\x01free\0\0\0\0\0\0\0\x10'],
])('a photo of which only %s was written has no notes', async (_, box) => {
  const file = new File(Paths.cache, 'broken.heic');
  const content = Buffer.alloc(100);
  content.write(`\0\0\0\x18ftypheic\0\0\0\0mif1heic${box}`);
  file.write(content);
  expect(await cameraNotes(file.uri)).toBeUndefined();
});

test('a photo can be saved on a phone that has not granted its photos', async () => {
  const { uri } = await photo('friend.jpg');
  await mediaPicker.saveToCameraRoll(uri, 'photo');
  expect(callsOf('mediaLibrary.create')).toEqual([[uri]]);
});

test('a photo can be saved whatever its name is', async () => {
  const { uri } = await photo('lake.jpg');
  const server = createServer((_request, response) => response.end(readFileSync(pathOf(uri)))).listen();
  server.unref();
  device.serviceOrigin = `http://localhost:${(server.address() as AddressInfo).port}`;
  for (const fileName of ["Mum's lake~2 [1].jpg", 'Lake 1.HEIC']) {
    const download = fileDownload.start({ url: SERVICE_ORIGIN, fileName });
    await mediaPicker.saveToCameraRoll((await download.promise).path, 'photo');
  }
});

test('only the files that are still needed stay', async () => {
  const [kept, dropped] = await pick([await photo('kept.jpg'), await photo('dropped.jpg')]);
  const shared = new File(Paths.cache, 'shared', 'video.mp4');
  mkdirSync(dirname(pathOf(shared.uri)), { recursive: true });
  shared.write('shared');
  await mediaPicker.cleanupTempFiles([kept?.uri ?? '']);
  expect([kept, dropped, shared].map(file => existsSync(pathOf(file?.uri ?? '')))).toEqual([
    true,
    false,
    false,
  ]);
});

test('what was made for the screens or left behind by the trimmer is deleted at the next start, not before', async () => {
  const files = [await takeVideoStill(video('waves.mp4', 2).uri)];
  // Nobody takes the file of a cut that fails.
  const { outputPath } = await trimmer.trim(video('torn.mp4', 10).uri);
  files.push(outputPath);
  const { uri } = await photo('avatar.jpg', 80, 60);
  files.push(await imageTools.render(uri, { size: { width: 40, height: 30 }, format: 'jpeg' }));
  const areThere = () => files.map(file => existsSync(pathOf(file)));
  await mediaPicker.cleanupTempFiles([]);
  expect(areThere()).toEqual([true, true, true]);
  await mediaPicker.cleanupTempFiles([], true);
  expect(areThere()).toEqual([false, false, false]);
});

test.each([
  [3, 'image/png'],
  [4, 'image/jpeg'],
] as const)('a PNG of %i channels is sent as %s, so that none is transparent', async (channels, mime) => {
  const small = await photo('drawing.png', 80, 60);
  await sharp({ create: { width: 80, height: 60, channels, background: '#0000' } })
    .png()
    .toFile(pathOf(small.uri));
  expect(await pickAndExport([{ ...small, mimeType: 'image/png' }])).toMatchObject([{ mime }]);
});

test('large photos are scaled one after the other, and none stays in memory', async () => {
  const picks = await Promise.all(['a', 'b', 'c', 'd'].map(name => photo(`${name}.jpg`, 2000, 1500)));
  const exported = await pickAndExport(picks);

  expect(exported.map(({ fileName }) => fileName)).toEqual(['a.jpg', 'b.jpg', 'c.jpg', 'd.jpg']);
  const last = await sharp(pathOf(exported[3]?.fullFilePath ?? '')).metadata();
  expect(last).toMatchObject({ width: 1000, height: 750 });
  // One photo: its original, the work on it, and the result.
  expect(bitmaps.mostAtOnce).toBeLessThanOrEqual(3);
  expect(bitmaps.held.size).toBe(0);
});

test('a file that is no picture fails alone', async () => {
  const broken = { ...video('broken.heic', 2), type: 'image', mimeType: 'image/heic' } as const;
  const exported = await pickAndExport([broken, await photo('whole.jpg', 2000, 1500)]);

  expect(exported.map(({ fileName }) => fileName)).toEqual(['whole.jpg']);
  expect(bitmaps.held.size).toBe(0);
});

test.each<[PickerOptions, number]>([
  [{ maximumImageCount: 100, maximumVideoCount: 10 }, 100],
  [{ maxItems: 7 }, 7],
  [{ maxItems: 1950 }, 100],
  [{ multiple: false }, 1],
])('with %j the picker takes at most %i items', async (options, selectionLimit) => {
  await pick([await photo('one.jpg')], options);
  expect(callsOf('picker.open').at(-1)).toMatchObject([{ selectionLimit }]);
});
