/*
 * Checks that postJson rejects when headers arrive but the body never does, whether the time limit
 * or the caller ends the wait.
 */
import { postJson } from './postJson';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const silent = { status: 200, text: () => new Promise<string>(() => {}) };

test.each([
  ['breaks off', () => {}, 130_000],
  ['is cancelled', (job: AbortController) => job.abort(), 0],
])(
  'a response that %s after its headers, of which an iPhone does not tell, is lost',
  async (_what, act, ms) => {
    globalThis.fetch = jest.fn(async () => silent as unknown as Response);
    const job = new AbortController();
    const settled = jest.fn();
    postJson('http://service.example', 'token', {}, job.signal).catch(settled);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(settled).not.toHaveBeenCalled();
    act(job);
    // With the 60,000 ms already spent, 130,000 more pass the limit of 120,000; a cancelled job
    // needs none.
    await jest.advanceTimersByTimeAsync(ms);
    expect(settled).toHaveBeenCalledTimes(1);
  },
);
