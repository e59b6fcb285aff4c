/*
 * Checks what survives in the browser's IndexedDB between starts of the application. The tests
 * quit the page, read or rewrite the saved entries directly, and start again. They cover a start
 * without the service, a change of person, an upgrade from version 39 and a state that cannot be
 * parsed.
 */
import type { Page } from '@playwright/test';
import { expect, openLogin, quit, restart, signIn, start, test } from './lumoraTest';

/** Hands the entries of the saved state, or of another database, to `work`; its `result` comes back. */
const withEntries = (page: Page, work: string, database = 'lumora-state') =>
  page.evaluate(`new Promise((resolve, reject) => {
    const request = indexedDB.open('${database}');
    request.onerror = reject;
    request.onsuccess = () => {
      const database = request.result;
      const transaction = database.transaction('entries', 'readwrite');
      const entries = transaction.objectStore('entries');
      const read = key => new Promise(done => { entries.get(key).onsuccess = event => done(event.target.result); });
      let result;
      transaction.oncomplete = () => { database.close(); resolve(result); };
      (async () => { ${work} })();
    };
  })`);

/**
 * Walks the store with a cursor and collects every entry under its key. The promise resolves when
 * the transaction completes, so the result is whole by then; an empty store gives undefined.
 */
const readEntries = (page: Page) =>
  withEntries(
    page,
    `entries.openCursor().onsuccess = ({ target: { result: cursor } }) => {
      if (!cursor) return;
      result = { ...result, [cursor.key]: cursor.value };
      cursor.continue();
    };`,
  ) as Promise<Record<string, string>>;

test('a new start shows what was there although the service does not answer', async ({ page }) => {
  // Waiting for index 10 means that the eleventh picture shows, so more than the first few items
  // must be there.
  const openAlbum = async () => {
    await page.getByLabel('Living Room', { exact: true }).first().click();
    await expect(page.getByTestId('contentList').locator('img').nth(10)).toBeVisible();
  };
  await openLogin(page);
  await signIn(page, 'hannah');
  await openAlbum();
  await quit(page);
  // Only the application's own files and images still load; every data request fails. What the
  // second start shows must therefore come from the saved state.
  await page.route(
    url => !url.pathname.startsWith('/app/'),
    route => (route.request().resourceType() === 'image' ? route.continue() : route.abort()),
  );
  await start(page);
  await openAlbum();
});

test('the next person finds nothing of the last one, who finds their marks again', async ({
  page,
  service,
}) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  // The mark is stored under the person's address, which is how it can outlive a change of person
  // without applying to the next one.
  const mark = '"firstFramePaired":{"hannah@';
  // Polled because saving may come later than the screen it belongs to.
  await expect.poll(async () => (await readEntries(page)).onboarding).toContain(mark);
  // Invalid tokens make the reload end at the login, so hannah leaves without pressing a sign-out
  // button.
  service.world.tokens.revokeAll();
  await page.reload();
  await expect(page.getByTestId('login')).toBeVisible();

  await signIn(page, 'maya');
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
  // After this restart the screen is built from what was saved under maya, which would bring back
  // anything left of hannah.
  await restart(page);
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
  await expect(page.getByText('Living Room')).toBeHidden();
  const entries = await readEntries(page);
  expect(entries.onboarding).toContain(mark);
  // Albums, frames, friends and members: one of these names stands with each of hers.
  expect(JSON.stringify(entries).match(/Living Room|Brooks|Daniel/)).toBeNull();
});

test('the state of an earlier version keeps the person signed in', async ({ page }) => {
  await openLogin(page);
  // The wait is set up before signing in and awaited afterwards; otherwise the first request with
  // a token could pass unnoticed.
  const signedIn = page.waitForRequest(request => !!request.headers().authorization);
  await signIn(page, 'hannah');
  const token = (await signedIn).headers().authorization?.replace('Bearer ', '');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  await quit(page);
  // Version 39 kept the token with the rest and one choice of photo size for everybody.
  await withEntries(
    page,
    `const change = async (key, fields) =>
      entries.put(JSON.stringify({ ...JSON.parse(await read(key)), ...fields }), key);
    await change('settings', { optimizeUpload: false });
    await change('user', { token: '${token}' });
    entries.put('39', 'version');`,
  );
  // Empties the separate store for secrets, so that the token in the old user entry is the only
  // way to stay signed in.
  await withEntries(page, 'entries.clear();', 'lumora-secrets');
  // The first start converts the old state, and the second shows that the converted state works as
  // well.
  for (const _start of ['first', 'second']) {
    await start(page);
    await expect(page.getByText('Living Room').first()).toBeVisible();
    await quit(page);
  }
  // After the upgrade the single photo-size choice is an object with one value, false, and the
  // token no longer stands in the user entry.
  const { version, settings = '', user } = await readEntries(page);
  expect(version).toBe('40');
  expect(Object.values(JSON.parse(settings).optimizeUpload)).toEqual([false]);
  expect(user).not.toContain(token);
});

test('a saved state that cannot be read opens the application like a new one', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', error => errors.push(error));
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  await quit(page);
  // Each entry is replaced by text that is not valid JSON, so no part of the state can be read
  // back.
  for (const key of Object.keys(await readEntries(page))) {
    await withEntries(page, `entries.put('{"broken', ${JSON.stringify(key)});`);
  }
  await start(page);
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Living Room').first()).toBeVisible();
  // Restarting once more shows that the broken entries were replaced by a state that can be read.
  await restart(page);
  await expect(page.getByText('Living Room').first()).toBeVisible();
  // The listener has been there since before the first login, so an uncaught error in any of the
  // starts counts.
  expect(errors).toEqual([]);
});
