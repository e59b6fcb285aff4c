import { buildValue } from '@/platform/buildConfig';
import { formatUrl, linkedRoute } from './linkTable';

jest.mock('@/platform/buildConfig');

const values: Record<string, string> = {
  APP_ID: 'org.example.app',
  APP_DEEPLINK_SCHEME: 'app',
  MOBILE_APP_PAGE_URL: 'https://service.example/pages/mobile-app',
  TEST_RELEASES_URL: 'https://releases.example/',
};
beforeEach(() => jest.mocked(buildValue).mockImplementation(key => values[key]));

test.each([
  ['app://photos', 'Photos', undefined],
  ['https://service.example/pages/mobile-app/frames/', 'Frames', undefined],
  ['org.example.app://playlist/12/item/3', 'PlaylistContentViewer', { playlistId: 12, index: 3 }],
  ['app://playlist/12', 'PlaylistLoader', { playlistId: 12 }],
  ['app://playlist//12/add?from=mail', 'PlaylistLoader', { playlistId: 12, param: 'add' }],
  ['app://playlist/abc', 'PlaylistLoader', { playlistId: Number.NaN }],
  ['app://giftinvite/A%2FB', 'GiftInviteLoader', { contributorCode: 'A/B' }],
  ['app://giftinvite/50%', 'GiftInviteLoader', { contributorCode: '50%' }],
  ['app://tips', 'Tips', undefined],
  ['app://tips/frames', 'Tips', { section: 'frames' }],
  ['app://webview/https://a.example/b?c=d', 'WebView', { url: 'https://a.example/b?c=d' }],
  ['app://webview/https%3A%2F%2Fa.example%2Fb', 'WebView', { url: 'https://a.example/b' }],
  ['app://brazecontent/7/https:/a.example', 'BrazeContent', { id: '7', url: 'https://a.example' }],
  [
    'app://brazecontent/params?url=https%3A%2F%2Fa.example%2F%3Fid%3D1%26b%3D%2525&&id=Y2%2B%3D',
    'BrazeContent',
    { id: 'Y2+=', url: 'https://a.example/?id=1&b=%25' },
  ],
])('%s opens %s', (link, name, params) => {
  expect(linkedRoute(link)).toMatchObject({ name, params });
});

test.each([
  'app://nowhere',
  'app://photos/12',
  'app://playlistinvite',
  'other://photos',
  'https://service.example/photos',
  'app://webview/javascript:alert(1)',
  'app://webview/intent://scan',
  'app://brazecontent/7/file:///etc/passwd',
  'app://brazecontent/params?url=javascript%3Aalert(1)&&id=7',
])('%s opens nothing', link => {
  expect(linkedRoute(link)).toBeUndefined();
});

test.each([
  [
    'org.example.app://google/link?deep_link_id=https%3A%2F%2Fservice.example%2Fpages%2Fmobile-app%2Fme',
    'app://me',
  ],
  ['org.example.app://link?deep_link_id=%E0%A4%A', '%E0%A4%A'],
  ['https://service.example/pages/mobile-app/playlistinvite/7', 'app://playlistinvite/7'],
  ['https://releases.example/apps/releases/41/frames', 'app://frames'],
  ['app://activity', 'app://activity'],
])('%s is unwrapped to %s', (url, link) => {
  expect(formatUrl(url)).toBe(link);
});
