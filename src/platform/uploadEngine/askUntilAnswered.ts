import type { TransportResponse } from './types';

const LONGEST_PAUSE = 5000;
const MOST_TRIES = 5;

const isServiceFailing = ({ status }: TransportResponse) => status >= 500 || status === 408 || status === 429;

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

/** For a request that never leaves: its file cannot be read, or the disk is too full to pack it. */
const unsendable: TransportResponse = { status: 400, body: undefined };

/**
 * A lost connection is no result: the request is repeated until a response comes or the job is cancelled. A service
 * that answers with failures gets a few tries, and so does a phone that fails although the service can be reached.
 */
export async function askUntilAnswered(
  ask: () => Promise<TransportResponse>,
  signal: AbortSignal,
  isOwnFailure: () => Promise<boolean> = async () => false,
): Promise<TransportResponse> {
  let failures = 0;
  for (let attempt = 0; ; attempt += 1) {
    const response = await ask().catch(() => undefined);
    if (signal.aborted) return { status: 0, body: undefined };
    if (response && !isServiceFailing(response)) return response;
    if (response || (await isOwnFailure())) failures += 1;
    if (failures === MOST_TRIES) return response ?? unsendable;
    await pause(Math.min(1000 * 2 ** attempt, LONGEST_PAUSE), signal);
  }
}
