import { renderHook } from '@testing-library/react-native';
import { config } from '@/platform/appConfig';
import { getContentThumbnailSource, useGetContentThumbnailSource } from './contentSources';

const relay = `${config.urls.mobileApi}/google-photos/media-items/7/t.jpg`;

let mockToken: string | undefined;
jest.mock('react-redux', () => ({ useSelector: () => mockToken }));

test.each([
  [relay, `${relay}?token=secret`],
  ['https://dropbox.test/a%2520b', 'https://dropbox.test/a%20b'],
  ['https://dropbox.test/100%', 'https://dropbox.test/100%'],
])('%s is loaded from %s', (thumbnailUrl, uri) => {
  expect(getContentThumbnailSource({ thumbnailUrl }, 'secret')).toEqual({ uri });
});

test('the next user’s pictures are not loaded with the session of the one before', () => {
  const item = { thumbnailUrl: relay };
  mockToken = 'hannah';
  const { result, rerender } = renderHook(() => useGetContentThumbnailSource(item));
  const first = result.current;
  rerender({});
  expect(result.current).toBe(first);
  for (const [token, uri] of [
    [undefined, relay],
    ['otto', `${relay}?token=otto`],
  ]) {
    mockToken = token;
    rerender({});
    expect(result.current).toEqual({ uri });
  }
});
