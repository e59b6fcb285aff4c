import type { TransportAnswer } from './types';

const LONGEST_PAUSE = 5000;
const TRIES_OF_A_FAILING_SERVICE = 5;

const isServiceFailing = ({ status }: TransportAnswer) => status >= 500 || status === 408 || status === 429;

/** Ends early when the signal is aborted. */
export function pause(milliseconds: number, signal: AbortSignal) {
  return new Promise<void>(resolve => {
    const finish = () => {
      clearTimeout(timer);
      signal.removeEventListener('abort', finish);
      resolve();
    };
    const timer = setTimeout(finish, milliseconds);
    signal.addEventListener('abort', finish);
  });
}

/**
 * A lost connection is no result: the request is repeated until a response comes or the job is cancelled.
 * A service that answers with failures gets a few tries.
 */
export async function askUntilAnswered(
  ask: () => Promise<TransportAnswer>,
  signal: AbortSignal,
): Promise<TransportAnswer> {
  let failures = 0;
  for (let attempt = 0; ; attempt += 1) {
    const answer = await ask().catch(() => undefined);
    if (signal.aborted) return { status: 0, body: undefined };
    if (answer && !isServiceFailing(answer)) return answer;
    if (answer) failures += 1;
    if (answer && failures === TRIES_OF_A_FAILING_SERVICE) return answer;
    await pause(Math.min(1000 * 2 ** attempt, LONGEST_PAUSE), signal);
  }
}
