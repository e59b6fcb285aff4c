import { call } from 'typed-redux-saga';
import { reportFault } from '@/platform/reportFault';

const BATCH = 50;

/** The ids travel in the URL. The batches follow one another; a refused one does not hold back the rest. */
export function* removeInBatches(ids: string[], remove: (batch: string[]) => Promise<unknown>) {
  const removed: string[] = [];
  const failures: unknown[] = [];
  for (let start = 0; start < ids.length; start += BATCH) {
    const batch = ids.slice(start, start + BATCH);
    try {
      yield* call(remove, batch);
      removed.push(...batch);
    } catch (error) {
      reportFault(error);
      failures.push(error);
    }
  }
  return { removed, failure: failures[0] ?? '' };
}
