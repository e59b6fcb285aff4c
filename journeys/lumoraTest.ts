import { test as base, expect, type Page } from '@playwright/test';
import { askedSeed } from '../service/http/slowLine';
import { type Service, startService } from '../service/startService';

interface Fixtures {
  service: Service;
}

/** Each journey has a service, people and pictures of its own; the page starts at the first screen. */
export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names from the pattern
  service: async ({}, use, run) => {
    const slowLine = askedSeed();
    const service = await startService({ processingTime: 50, slowLine });
    await use(service);
    await service.close();
    if (slowLine && run.status !== run.expectedStatus) console.log(`Again with SLOW_LINE=${slowLine}`);
    expect([...service.restless.found]).toEqual([]);
  },
  page: async ({ page, service }, use) => {
    await page.goto(`${service.origin}/app/`);
    await use(page);
  },
});

export { expect };

/** From the first start to the sign-in. Whoever has seen the welcome before is there already. */
export async function openLogin(page: Page) {
  const skip = page.getByText('Skip', { exact: true });
  const login = page.getByTestId('login');
  await expect(skip.or(login).first()).toBeVisible();
  if (await skip.isVisible()) await skip.click();
  await expect(login).toBeVisible();
}

export async function signIn(page: Page, username: string, password = 'lumora123') {
  await page.getByTestId('tiUsername').fill(username);
  await page.getByTestId('tiPassword').fill(password);
  await page.getByTestId('login').click();
}

/** Keeps these requests on their way until `letGo`. */
export async function holdRequests(page: Page, url: string) {
  let letGo = () => {};
  const isLetGo = new Promise<void>(done => {
    letGo = done;
  });
  const held = { count: 0, letGo };
  await page.route(url, async route => {
    held.count += 1;
    await isLetGo;
    await route.continue();
  });
  return held;
}

/** Closes the application as phones do: it goes to the background, saves what has changed and ends. */
export async function quit(page: Page) {
  await page.evaluate(async () => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
    for (const name of ['lumora-secrets', 'lumora-state']) {
      const database = await new Promise<IDBDatabase>((resolve, reject) => {
        const request = indexedDB.open(name);
        request.onsuccess = () => resolve(request.result);
        request.onerror = reject;
      });
      // Transactions follow one another: the first waits for a write that was under way, the second for the last one.
      for (const _write of ['under way', 'last']) {
        await new Promise((resolve, reject) => {
          const transaction = database.transaction('entries', 'readwrite');
          transaction.oncomplete = resolve;
          transaction.onabort = reject;
          transaction.objectStore('entries').count();
        });
      }
      database.close();
    }
  });
  await page.goto(new URL('/reachable', page.url()).href);
}

export const start = (page: Page) => page.goto(new URL('/app/', page.url()).href, { waitUntil: 'commit' });

export async function restart(page: Page) {
  await quit(page);
  await start(page);
}

/** As when the phone is taken out of the pocket again. */
export const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
