/*
 * Tests the statistics facade and its reachability check against a mocked service and a
 * connectivity whose response each test sets. Facade calls return before anything is sent, so each
 * test awaits `networkCheck`: it joins the pending check behind them and ends after their sends
 * have been started or dropped.
 */
import { analyticsService } from '@/platform/analyticsService';
import { connectivity } from '@/platform/connectivity';
import { analytics, networkCheck } from './analytics';

jest.mock('@/platform/analyticsService');
jest.mock('@/platform/connectivity', () => ({ connectivity: { isInternetReachable: jest.fn() } }));

const reachable = jest.mocked(connectivity.isInternetReachable);

test('drops what is logged offline, also once the device is back online', async () => {
  reachable.mockResolvedValue(false);
  analytics.logEvent('create_playlist', { name: 'Summer' });
  // Without this wait, `logAction` below would share the check that answered false and be dropped
  // as well.
  await networkCheck();
  reachable.mockResolvedValue(true);
  analytics.logAction('open_album');
  await networkCheck();
  expect(jest.mocked(analyticsService.logEvent).mock.calls).toEqual([['open_album']]);
});

test('sends ids and properties as texts, and clears the id at sign-out', async () => {
  reachable.mockResolvedValue(true);
  analytics.setUserId(42);
  analytics.setUserId(null);
  analytics.firebaseProps({ count_friends: 3, frame_owner: 'yes' });
  await networkCheck();
  // null has to arrive as null; turned into a text, it would set the id "null" instead of clearing
  // it.
  expect(jest.mocked(analyticsService.setUserId).mock.calls).toEqual([['42'], [null]]);
  expect(jest.mocked(analyticsService.setUserProperty).mock.calls).toEqual([
    ['count_friends', '3'],
    ['frame_owner', 'yes'],
  ]);
});

test('a failure stays away from callers of the facade but reaches callers of the check', async () => {
  reachable.mockResolvedValue(true);
  jest.mocked(analyticsService.logEvent).mockRejectedValueOnce(new Error('refused'));
  analytics.logAction('open_album');
  await expect(networkCheck(() => Promise.reject(new Error('mine')))).rejects.toThrow('mine');
});
