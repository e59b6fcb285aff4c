import { mediaPicker } from '@/platform/mediaPicker';
import { imagePickerMember } from './imagePickerApi';

jest.mock('@/platform/mediaPicker', () => ({
  mediaPicker: {
    exportAssets: jest.fn(async () => []),
    launchImageLibrary: jest.fn(),
    launchCamera: jest.fn(),
  },
}));

const limits = (size: number) => ({ widthLimit: size, heightLimit: size });
const sizes = (size: number) => ({ maxWidth: size, maxHeight: size });

test.each([
  ['as it is', false, false, { ...limits(4000), fileSizeLimit: 12_000_000, quality: 100 }],
  ['optimised', true, false, { ...limits(4000), ...sizes(2560), fileSizeLimit: 12_000_000, quality: 90 }],
  ['for an event', true, true, { ...limits(1200), ...sizes(1200), fileSizeLimit: 1_000_000, quality: 100 }],
])('exports %s', async (_name, optimize, forEvent, expected) => {
  await imagePickerMember.exportAssets([{ uri: 'ph://a' }], optimize, true, 15, forEvent);
  expect(mediaPicker.exportAssets).toHaveBeenCalledWith({
    exportOptions: {
      assets: ['a'],
      itemOptions: [{ uri: 'ph://a', caption: '' }],
      maxVideoLength: 15,
      ...expected,
    },
  });
});

test('offline, the picker stays closed', async () => {
  const onResponse = jest.fn();
  await expect(imagePickerMember.getAssets(undefined, false, onResponse, onResponse)).rejects.toThrow(
    'No Internet Connection',
  );
  expect(mediaPicker.launchImageLibrary).not.toHaveBeenCalled();
});

test.each([
  ['a refused access counts as cancelled', new Error('E: PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED'), 'cancel'],
  [
    'an item that the phone cannot read is not named in the words of its native code',
    Object.assign(new Error('Failed to read picked video'), { code: 'ERR_FAILED_TO_READ_VIDEO' }),
    'Could not process item',
  ],
  ['other failures come as they are', new Error('broken'), 'broken'],
])('after the picker has opened, %s', async (_name, failure, message) => {
  jest.mocked(mediaPicker.launchImageLibrary).mockRejectedValue(failure);
  const reported = new Promise(resolve => {
    void imagePickerMember.getAssets({}, true, () => resolve('picked'), resolve);
  });
  expect(await reported).toMatchObject({ message });
});
