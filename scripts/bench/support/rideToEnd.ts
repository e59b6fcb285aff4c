import type { Page } from '@playwright/test';
import { report } from './report';
import { workOfPage } from './workOfPage';

const LONGEST_FRAME_MS = 50;

interface Ride {
  /** Of the list. */
  testID: string;
  /** What the last row says. */
  lastText: RegExp;
  /** What the report calls that row. */
  lastName: string;
}

/** Text, since the compiler would add helpers that the page does not know. */
const script = ({ testID, lastText }: Ride) => `(async list => {
  const frames = [];
  const giveUpAt = performance.now() + 240_000;
  let resting = 0;
  let last = await new Promise(requestAnimationFrame);
  while (last < giveUpAt) {
    const before = list.scrollTop;
    list.scrollTop += 60;
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
    resting = list.scrollTop === before ? resting + 1 : 0;
    if (resting < 30) continue;
    if (${lastText}.test(list.textContent)) return { frames, isAtEnd: true };
    // The end was reached while the last page was still being asked for: drag again.
    list.scrollTop -= 600;
  }
  return { frames, isAtEnd: false };
})(document.querySelector('[data-testid=${testID}]'))`;

/** Scrolls a list that loads in pages to its last row, and reports the longest work on the way. */
export async function rideToEnd(page: Page, ride: Ride) {
  const browser = page.context().browser();
  if (!browser) throw new Error('No browser to measure in');
  let result: { frames: number[]; isAtEnd: boolean } = { frames: [], isAtEnd: false };
  const work = await workOfPage(browser, page, async () => {
    result = await page.evaluate(script(ride));
  });
  const { frames, isAtEnd } = result;
  const longest = Math.round(work.reduce((most, task) => Math.max(most, task), 0));
  const slow = frames.filter(frame => frame > LONGEST_FRAME_MS).length;
  report(ride.lastName, isAtEnd ? 'reached' : 'not reached', 'reached', isAtEnd);
  // Frames also wait for whatever else this computer does, so the limit is for the page's own work.
  report(
    'Longest work while scrolling',
    `${longest} ms, ${work.filter(task => task > LONGEST_FRAME_MS).length} tasks over; ${slow} of ${frames.length} frames over ${LONGEST_FRAME_MS} ms`,
    `at most ${LONGEST_FRAME_MS} ms`,
    longest <= LONGEST_FRAME_MS,
  );
}
