/*
 * Checks which picture URLs of a slide get the session token appended.
 */
import { getGooglePhotosSlideUrl } from './googlePhotoUrls';

// The service's address is fixed here, so its origin is what the rows are measured against.
jest.mock('@/platform/appConfig', () => ({ config: { urls: { mobileApi: 'https://api.example/v' } } }));

const PATH = '/google-photos/media-items/7';

// The third row's host merely begins with the service's name, and in the fourth that name stands
// before an @, where it is user information and not the host. The last row has the right origin
// but not the relay's path.
test.each([
  [`https://api.example${PATH}`, 't', `https://api.example${PATH}?token=t`],
  [`https://api.example${PATH}`, undefined, `https://api.example${PATH}`],
  [`https://api.example.evil.example${PATH}`, 't', `https://api.example.evil.example${PATH}`],
  [`https://api.example@evil.example${PATH}`, 't', `https://api.example@evil.example${PATH}`],
  ['https://api.example/other.jpg', 't', 'https://api.example/other.jpg'],
])('the picture %s with the session %s is read from %s', (previewUrl, token, expected) => {
  const slide = { uniqueHtmlId: '1:1', category: 'google' as const, previewUrl };
  expect(getGooglePhotosSlideUrl(slide, token).previewUrl).toBe(expected);
});
