import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { systemAlert } from '../systemAlert';
import { createMediaPicker } from './createMediaPicker';
import { fitInside, trimWindow } from './fitInside';
import { ExportError, type ExportOptions, type Pick, type PickerDevice } from './types';

jest.mock('../systemAlert', () => ({ systemAlert: { alert: jest.fn() } }));

const permissionDenied = { title: '', text: '', reTryTitle: '', okTitle: '' };
const exportOptions: ExportOptions = {
  assets: [],
  itemOptions: [],
  maxVideoLength: 15,
  fileSizeLimit: 12_000_000,
  widthLimit: 4000,
  heightLimit: 4000,
  quality: 100,
};

let serial = 0;
/** A file as the system hands it over: under a new URL each time. */
function choose(name: string): Pick {
  serial += 1;
  const type = name.startsWith('v') ? 'video' : 'image/jpeg';
  return { identity: name, asset: { uri: `${name}#${serial}`, type, fileName: name, duration: 20 } };
}

function setUp(device: Partial<PickerDevice>) {
  const nothing = async () => undefined;
  return createMediaPicker({
    hasOneCamera: true,
    canCutVideos: true,
    chooseFiles: nothing,
    takePicture: nothing,
    exportItem: async ({ uri }) => ({ fullFilePath: `export/${uri}` }),
    isThere: () => true,
    deleteCopies: nothing,
    saveToCameraRoll: nothing,
    ...device,
  });
}

const limits: PickerOptions = {
  maximumImageCount: 3,
  maximumVideoCount: 1,
  maxItems: 4,
  imageSelectionLimit: 'too many photos',
  videoSelectionLimit: 'too many videos',
};

test.each<[string, PickerOptions, string[], string[], string[]]>([
  ['all fit', limits, ['a', 'v1'], ['a', 'v1'], []],
  [
    'photos and videos have limits of their own',
    limits,
    ['a', 'v1', 'v2', 'b'],
    ['a', 'v1', 'b'],
    ['too many videos'],
  ],
  [
    'one message for all that exceed',
    limits,
    ['a', 'b', 'c', 'd', 'e'],
    ['a', 'b', 'c'],
    ['too many photos'],
  ],
  ['the sum is limited too', { ...limits, maxItems: 2 }, ['a', 'b', 'c'], ['a', 'b'], ['too many photos']],
  ['a single pick', { multiple: false }, ['a', 'b'], ['a'], []],
])('limits: %s', async (_name, pickerOptions, chosen, accepted, alerts) => {
  const picker = setUp({ chooseFiles: async () => chosen.map(choose) });
  const picks = await picker.launchImageLibrary({ pickerOptions, permissionDenied });
  expect(picks.map(({ fileName }) => fileName)).toEqual(accepted);
  expect(jest.mocked(systemAlert.alert).mock.calls.map(([title]) => title)).toEqual(alerts);
});

test('a file that is chosen again is the same asset and takes no place', async () => {
  let chosen = ['a', 'b'];
  const picker = setUp({ chooseFiles: async () => chosen.map(choose) });
  const first = await picker.launchImageLibrary({ pickerOptions: limits, permissionDenied });
  chosen = ['b', 'c', 'd'];
  const pickerOptions = { ...limits, assets: first.map(({ uri }) => uri) };
  const second = await picker.launchImageLibrary({ pickerOptions, permissionDenied });
  expect(second.map(({ fileName }) => fileName)).toEqual(['b', 'c']);
  expect(second[0]).toBe(first[1]);
});

test('a closed picker rejects with "cancel"', async () => {
  await expect(setUp({}).launchCamera({ pickerOptions: {}, permissionDenied })).rejects.toThrow('cancel');
});

const assetsNamed = (...names: string[]): PickedAsset[] => names.map(uri => ({ uri }));

test('an export answers its caller before it reports its end; a failed item does not stop the others', async () => {
  const log: string[] = [];
  const picker = setUp({
    exportItem: async ({ uri }) => {
      if (uri === 'b') throw new ExportError('FORMAT_NOT_SUPPORTED', 'heic');
      return { fullFilePath: uri };
    },
  });
  picker.addListener('error', ({ uri, index, message }) => log.push(`error ${uri} ${index} ${message}`));
  const completed = new Promise<void>(resolve => {
    picker.addListener('completed', ({ responses }) => {
      log.push(`completed ${responses.length}`);
      resolve();
    });
  });
  const itemOptions = assetsNamed('a', 'b', 'c');
  const exported = await picker.exportAssets({ exportOptions: { ...exportOptions, itemOptions } });
  log.push(`resolved ${exported.map(({ fullFilePath }) => fullFilePath)}`);
  await completed;
  expect(log).toEqual(['error b 1 heic', 'resolved a,c', 'completed 2']);
});

test('a cancelled export rejects, and reports no end', async () => {
  const log: string[] = [];
  const picker = setUp({
    exportItem: (_item, _options, signal) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('aborted')))),
  });
  for (const name of ['completed', 'error', 'cancelled'] as const)
    picker.addListener(name, () => log.push(name));
  const exporting = picker.exportAssets({
    exportOptions: { ...exportOptions, itemOptions: assetsNamed('a') },
  });
  await picker.cancel({});
  await expect(exporting).rejects.toThrow('export cancelled');
  expect(log).toEqual(['cancelled']);
});

test.each([
  [6000, 3000, {}, 4000, 2000],
  [3000, 6000, { maxWidth: 2560, maxHeight: 2560 }, 1280, 2560],
  [800, 600, {}, 800, 600],
])('%d × %d with %j becomes %d × %d', (width, height, options, newWidth, newHeight) => {
  expect(fitInside(width, height, { ...exportOptions, ...options })).toMatchObject({
    width: newWidth,
    height: newHeight,
  });
});

test.each([
  ['short, untouched', { duration: 10, startTime: 0, endTime: 10 }, undefined],
  ['too long, untouched', { duration: 90 }, { startTime: 0, endTime: 15 }],
  ['trimmed', { duration: 90, startTime: 70, endTime: 75 }, { startTime: 70, endTime: 75 }],
  [
    'window longer than allowed',
    { duration: 90, startTime: 10, endTime: 60 },
    { startTime: 10, endTime: 25 },
  ],
])('video window: %s', (_name, item, expected) => {
  expect(trimWindow(item, 15)).toEqual(expected);
});
