import type { Browser, Page } from '@playwright/test';
import { withoutRecording } from './withoutRecording';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  args: { name?: string };
  /** Microseconds of computing, without the time that other programs took. */
  tdur?: number;
}

/** A page that sets this mark is done: what it computes later does not count. */
export const DONE = 'lumora-done';

/** Every piece of work that kept the page from answering meanwhile, in ms of computing. */
export async function workOfPage(
  browser: Browser,
  page: Page,
  action: () => Promise<void>,
): Promise<number[]> {
  await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing'] });
  await withoutRecording(page, action);
  const trace = await browser.stopTracing();
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(trace.toString());
  const threads = traceEvents.filter(
    ({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain',
  );
  const isPages = ({ pid, tid }: TraceEvent) =>
    threads.some(thread => thread.pid === pid && thread.tid === tid);
  const end = traceEvents.find(({ name }) => name === DONE)?.ts ?? Number.POSITIVE_INFINITY;
  return traceEvents
    .filter(event => event.name === 'ThreadControllerImpl::RunTask' && isPages(event) && event.ts < end)
    .sort((a, b) => a.ts - b.ts)
    .map(({ tdur = 0 }) => tdur / 1000);
}
