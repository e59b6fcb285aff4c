/*
 * Runs the monitor without a real store: `start` keeps a state that only the network reducer
 * changes, and hands out the callback by which the monitor hears from the device. The ping is a
 * mock and time is faked, so each test decides what the service answers and when.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { connectivity } from '@/platform/connectivity';
import { initialState, network } from '@/state/account/networkSlice';
import { connectivityMonitor } from './connectivityMonitor';

jest.mock('@/platform/connectivity', () => ({
  connectivity: { ping: jest.fn(), subscribe: jest.fn(() => () => undefined) },
}));
jest.useFakeTimers();

const ping = jest.mocked(connectivity.ping);

function start() {
  let state = { network: initialState };
  const task = runSaga(
    {
      channel: stdChannel(),
      dispatch: (action: never) => {
        state = { network: network(state.network, action) };
      },
      getState: () => state,
    },
    connectivityMonitor,
  );
  // `runSaga` goes on to the first wait before it returns, so the monitor has subscribed by now.
  const [report] = jest.mocked(connectivity.subscribe).mock.calls[0] ?? [];
  return {
    report: report as (isConnected: boolean) => void,
    isOnline: () => state.network.isConnected,
    task,
  };
}

test('a connection counts once the service answers; while there is none it is looked for', async () => {
  ping.mockResolvedValueOnce(false).mockResolvedValueOnce(false).mockResolvedValue(true);
  const { report, isOnline, task } = start();
  report(false);
  expect(isOnline()).toBe(false);
  report(true);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(isOnline()).toBe(false);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(isOnline()).toBe(true);
  await jest.advanceTimersByTimeAsync(300_000);
  // One ping for the report and two by the timer; five more minutes online bring no other.
  expect(ping).toHaveBeenCalledTimes(3);
  task.cancel();
});

test('a connection that breaks off while the service is asked is noticed', async () => {
  // The answer takes five seconds, so the second report comes while the first is still being
  // checked.
  ping.mockImplementation(() => new Promise(resolve => setTimeout(() => resolve(true), 5000)));
  const { report, isOnline, task } = start();
  report(true);
  report(false);
  await jest.advanceTimersByTimeAsync(5000);
  // The late yes is followed by the buffered report, which has the last word.
  expect(isOnline()).toBe(false);
  task.cancel();
});
