/*
 * Runs an action while the page's processor is throttled to a quarter of its speed, and passes on
 * its result.
 */
import type { Page } from '@playwright/test';

const SLOWDOWN = 4;

/** With the processor slowed as a phone's. */
export async function slowly<Result>(page: Page, action: () => Promise<Result>) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const result = await action();
  // Rate 1 lifts the throttling, which would otherwise slow later steps.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return result;
}
