/*
 * Tests the wait between a successful pairing and the naming screen, with a fake web view and fake
 * timers. `pair` renders the screen and plays the page's successful end; the tests then move the
 * clock and answer the recorded `GET_FRAMES` actions by hand.
 */
import { act } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { navigationRef } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import type { WebViewProps } from '@/platform/webView/types';
import { renderScreen } from '@/screens/testing/renderScreen';
import { FramePairingWebView } from './FramePairingWebView';

/**
 * Holds the latest props of the fake web view, through which a test can act as the page. Jest
 * lifts `jest.mock` above the imports and lets its factory use outer variables whose names begin
 * with `mock`.
 */
let mockPage: WebViewProps;
jest.mock('@/platform/webView', () => ({
  WebView(props: WebViewProps) {
    mockPage = props;
    return null;
  },
}));
jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function pair() {
  const params = { webViewUrl: 'https://pairing.example/app/v2/#/input/T/AB12', serial: 'AB12' };
  const view = renderScreen('FramePairingWebView', FramePairingWebView, { params });
  const url = `${config.urls.pairingWebappUrl}/app/v2/mobile/close.html#success||AB12`;
  // The same end is reported twice and has to count once.
  act(() => {
    mockPage.onNavigationStateChange?.({ url, canGoBack: true });
    mockPage.onNavigationStateChange?.({ url, canGoBack: true });
  });
  return { ...view, checks: () => view.sent(types.GET_FRAMES) };
}

test('failed checks keep the wait going, and a long wait opens the way back', async () => {
  const { checks } = pair();
  // Ten rounds of 3000 ms make up the 30 000 ms of patience. Before the tenth round 27 000 ms have
  // passed, so back is still disabled. Rejecting each check is what lets the next one be
  // scheduled.
  for (let count = 1; count <= 10; count++) {
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ disableBackButton: true });
    await pass(3000);
    expect(checks()).toHaveLength(count);
    checks().at(-1)?.payload?.reject?.();
  }
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ disableBackButton: false });
});

test('an answer that comes after leaving starts nothing', async () => {
  const { checks, unmount } = pair();
  await pass(3000);
  unmount();
  // An empty list would normally schedule another check 3000 ms later; the 10 000 ms that follow
  // leave ample time for it to show up.
  checks()[0]?.payload?.resolve?.({ frames: [] });
  await pass(10_000);
  expect(checks()).toHaveLength(1);
});
