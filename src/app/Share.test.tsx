import { fireEvent, render, screen } from '@testing-library/react-native';
import { shareExtensionHost } from '@/platform/shareExtensionHost';
import { Share } from './Share';

jest.mock('@/kit/fonts/loadFonts', () => ({ loadFonts: async () => undefined }));
jest.mock('@/platform/shareExtensionHost', () => ({ shareExtensionHost: { close: jest.fn() } }));
jest.mock('./navigators/Navigator', () => ({ Navigator: () => null }));
jest.mock('./store', () => {
  let bringBack = () => {};
  return {
    store: jest.requireActual('redux').createStore(jest.requireActual('@/state/reducer').reducer),
    restored: new Promise<void>(resolve => {
      bringBack = resolve;
    }),
    bringBack: () => bringBack(),
    serveRequests: jest.fn(),
  };
});

test('a share sheet opens its own page behind the saved state, and leads back', async () => {
  render(<Share />);
  expect(screen.getByText('Loading...')).toBeTruthy();
  jest.requireMock('./store').bringBack();
  fireEvent.press(await screen.findByText('Cancel'));
  expect(shareExtensionHost.close).toHaveBeenCalledTimes(1);
});
