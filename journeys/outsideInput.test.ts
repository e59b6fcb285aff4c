/*
 * Confronts the application with input it does not control: responses whose texts and people are
 * null, and a linked page that tries to navigate the whole window. In both cases the application
 * has to stay on the screen and keep working.
 */
import { expect, openLogin, signIn, test } from './lumoraTest';

/**
 * Case matters here: firstName matches by its ending, while username does not.
 */
const TEXTS_AND_PEOPLE =
  /^(name|caption|owner|contributors|invites|cover_urls|on_frames|model|color|avatar|\w*Name)$/;

test('albums are drawn although names and people are null', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', error => errors.push(error));
  await page.route(/\/api\/v\d\/(playlists|frames|friends|shared)/, async route => {
    const response = await route.fetch();
    // The reviver meets every key at any depth, so nested people lose their names too.
    const json = JSON.parse(await response.text(), (name, value) =>
      TEXTS_AND_PEOPLE.test(name) ? null : value,
    );
    await route.fulfill({ response, json });
  });
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByText('Shared by Me').first()).toBeVisible();
  // Proves that the nulls arrived, as the test would otherwise pass on untouched data.
  await expect(page.getByText('Living Room')).toHaveCount(0);
  await page.getByText('Shared by Me').first().click({ force: true });
  await expect(page.getByTestId('contentList').locator('img').first()).toBeVisible();
  await expect(page.getByText('An error has occurred')).toHaveCount(0);
  expect(errors).toEqual([]);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a linked page cannot replace the application, and the next link takes its place', async ({
  page,
  service,
}) => {
  // The page's only button shows its own address, which later tells the second page from the
  // first, and pressing it asks the top window to leave.
  await page.route('http://pages.example/*', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button onclick="top.location = 'http://pages.example/trap'">${route.request().url()}</button>`,
    }),
  );
  const follow = (name: string) =>
    service.desk.send('link', {
      url: `lumora://webview/${encodeURIComponent(`http://pages.example/${name}`)}`,
    });
  await openLogin(page);
  await signIn(page, 'hannah');
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
  const button = page.frameLocator('iframe').getByRole('button');
  follow('first');
  await button.click();
  follow('second');
  await expect(button).toHaveText(/second/);
  expect(page.url()).toContain('/app/');
});
