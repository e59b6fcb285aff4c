import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { CodeCameraProps } from '@/platform/codeCamera/types';
import { renderScreen } from '../testing/renderScreen';
import { TvScan } from './TvScan';

let mockCamera: CodeCameraProps | undefined;
jest.mock('@/platform/codeCamera', () => ({
  CodeCamera(props: CodeCameraProps) {
    mockCamera = props;
    return null;
  },
}));
jest.mock('@/navigation/permissionHelpers', () => ({ cameraPermissionCheck: async () => 'granted' }));

beforeEach(() => {
  jest.useFakeTimers();
  mockCamera = undefined;
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = (given: Action[] = []) => renderScreen('TvScan', TvScan, { params: { playlistId: 7 }, given });

function listed(secondsLeft: number): Action {
  const now = Date.now() / 1000;
  const session = { token: 'den', playlistId: 7, linkedAt: now - 300, endAt: now + secondsLeft };
  return { type: types.GET_TV_SESSIONS_SUCCESS, payload: [session] };
}

async function openCamera() {
  const sheet = open();
  fireEvent.press(screen.getByText('Okay, I can see the QR code'));
  fireEvent.press(screen.getByText('OK'));
  await act(async () => sheet.sent(types.GET_TV_SESSIONS)[0]?.payload?.reject?.(new Error('Down')));
  await wait(1000);
  return sheet;
}

test('the camera scans although the sessions failed, and rests after a minute', async () => {
  await openCamera();
  expect(mockCamera?.scan).toBe(true);
  await wait(59_000);
  expect(mockCamera?.scan).toBe(false);
  expect(screen.getByText('Tap to start scanning')).toBeTruthy();
});

test('the first of two codes counts, and a double tap starts one cast with the default options', async () => {
  const sheet = await openCamera();
  act(() => {
    for (const token of ['den', 'attic']) mockCamera?.onCode(`tv.example/link?token=${token}`);
  });
  for (const _tap of [1, 2]) {
    fireEvent.press(screen.getByText('Start your cast'));
    await wait(1000);
  }
  expect(sheet.sent(types.LINK_PLAYLIST_TO_TV).map(({ payload }) => payload)).toMatchObject([
    {
      tvLoginToken: 'den',
      duration: 300,
      transitionInterval: 10,
      transitionType: 'crossFade',
      musicUrl: 'ambient-piano',
      volume: 100,
      shuffle: false,
    },
  ]);
});

test('a cast that ended while the sheet was closed says so and closes it', () => {
  const sheet = open([listed(-5)]);
  expect(sheet.sent(types.SHOW_TOAST_ERROR)[0]?.payload.text).toBe('Session ended');
  expect(sheet.openRoutes()).toEqual(['Home']);
});

test('a cast that runs out while the sheet is open closes it as soon as the service lists it no more', async () => {
  const sheet = open([listed(40)]);
  await wait(45_000);
  expect(sheet.openRoutes()).toEqual(['Home', 'TvScan']);
  sheet.dispatch({ type: types.GET_TV_SESSIONS_SUCCESS, payload: [] });
  expect(sheet.openRoutes()).toEqual(['Home']);
});

test('a refused end is said, the sessions are fetched again and the sheet stays', async () => {
  const sheet = open([listed(200)]);
  fireEvent.press(screen.getByText('End cast'));
  await act(async () => sheet.sent(types.QUIT_TV_SESSION)[0]?.payload.reject?.(new Error('Not now')));
  expect(sheet.sent(types.SHOW_TOAST_ERROR).map(({ payload }) => payload.text)).toEqual(['Not now']);
  expect(sheet.sent(types.GET_TV_SESSIONS)).toHaveLength(2);
  expect(sheet.openRoutes()).toEqual(['Home', 'TvScan']);
});
