/*
 * Casts albums from a phone page to TV pages through real QR codes. A TV's screen is saved as a
 * picture that Chromium plays as the phone's camera, so scanning, linking and the slides on the TV
 * are tried together. There is one camera file, and it shows whichever TV was filmed last;
 * `openTv` and `showOtherCode` therefore end with `film`, and the wanted code must be filmed
 * before the scanner opens. The music is checked by recording the players that the page starts.
 */
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import { findChromium } from '../scripts/findChromium';
import type { Service } from '../service/startService';
import { expect, test } from './lumoraTest';
import { arrive, button, goBack, looks, secondPhone, sees, shown } from './people';

/** Chromium plays this file as its camera, and reads it anew each time the camera is switched on. */
const cameraFile = join(tmpdir(), `lumora-camera-${process.pid}.mjpeg`);

// The flags put the file in the camera's place and answer the browser's permission prompt without
// a click.
test.use({
  launchOptions: {
    executablePath: findChromium(),
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${cameraFile}`,
    ],
  },
});
// `browser.newPage` gives each TV a context of its own, which the test must close itself. A TV
// left open would still be running in the next test. The test's own context is left to Playwright.
test.afterEach(async ({ browser, context }) => {
  for (const other of browser.contexts()) if (other !== context) await other.close();
});
// `force` keeps this quiet when no test has filmed anything and the file does not exist.
test.afterAll(() => rmSync(cameraFile, { force: true }));

async function film(tv: Page) {
  // A new code may take the place of the one that is being read.
  const code = tv.getByAltText('Code to scan');
  // `decode` rejects when the image gets a new source meanwhile, so it is tried until one code is
  // completely drawn. A screenshot before that could hold an empty frame.
  await expect(() => code.evaluate((image: HTMLImageElement) => image.decode())).toPass();
  // With `css` scale one pixel of the picture is one CSS pixel, so a TV gives a frame of 640 by
  // 480 whatever the device's pixel density.
  await tv.screenshot({ path: cameraFile, type: 'jpeg', scale: 'css' });
}

/** Switches a TV on and points the camera at it. */
async function openTv(browser: Browser, service: Service, name: string) {
  const tv = await browser.newPage({ viewport: { width: 640, height: 480 }, isMobile: false });
  await tv.goto(`${service.origin}/smart-tv?name=${encodeURIComponent(name)}`);
  await sees(tv, 'link?token=');
  await film(tv);
  return tv;
}

/**
 * Swaps only the image on the TV page, so the camera can be shown codes the TV would never offer.
 * The text is encoded first, so that its own `?` and `=` stay part of the one `data` parameter.
 */
async function showOtherCode(tv: Page, text: string) {
  await tv.getByAltText('Code to scan').evaluate((code: HTMLImageElement, data) => {
    code.src = `/qr-code?data=${data}`;
  }, encodeURIComponent(text));
  await film(tv);
}

const slides = (tv: Page) => tv.locator('#show img');
const choice = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const sheet = (page: Page) => page.getByRole('dialog', { name: 'Cast to TV' });
const tooltip = (page: Page) => shown(page, /Cast this album/);

async function dismissTooltip(page: Page) {
  // `\W+` accepts ordinary spaces, non-breaking ones and line breaks alike, so the check does not
  // depend on how the text is wrapped.
  await expect(tooltip(page)).toHaveText(/^Cast this album to\W+your\W+smart\W+TV\W+now!$/);
  await page.mouse.click(20, 110);
  await expect(tooltip(page)).toHaveCount(0);
}

async function openAlbum(page: Page) {
  await page
    .getByRole('button', { name: /^Living Room/ })
    .first()
    .click();
}

/** From the album to the camera, for somebody who has never cast. */
async function openScanner(page: Page) {
  await button(page, 'Cast to TV').click();
  // The second half of the double press must not reach the next step: "OK" is still waiting
  // afterwards, and the camera has not started.
  await button(page, 'Okay, I can see the QR code').dblclick();
  await expect(button(page, 'OK')).toBeVisible();
  await expect(page.getByTestId('codeCamera')).toHaveCount(0);
  await button(page, 'OK').click();
}

/** The players that the page makes, which never enter the document. */
async function watchAudio(page: Page) {
  // The array stays in the page and only a handle comes back. `play` is fetched before it is
  // covered, and the cover sits on the audio prototype, so videos are not recorded. It has to be
  // in place before the music is chosen.
  const players = await page.evaluateHandle(() => {
    const played: HTMLMediaElement[] = [];
    const { play } = HTMLMediaElement.prototype;
    HTMLAudioElement.prototype.play = function (this: HTMLMediaElement) {
      played.push(this);
      return play.call(this);
    };
    return played;
  });
  // Gives the positions, in seconds, of the players running at this moment. A paused one drops
  // out, so an empty list means silence; one that was started twice would be listed twice.
  return () =>
    players.evaluate(all => all.filter(({ paused }) => !paused).map(({ currentTime }) => currentTime));
}

for (const look of looks) {
  test(`${look}: a TV's code is read, the album plays as chosen, and ending the cast stops it`, async ({
    page,
    browser,
    service,
  }) => {
    // Listening begins before the sign-in, so that the whole journey is covered. Addresses such as
    // `data:` and `blob:` do not start with "http" and are left out. At the end the service's own
    // origin must be the only one.
    const hosts = new Set<string>();
    page.on(
      'request',
      request => request.url().startsWith('http') && hosts.add(new URL(request.url()).origin),
    );
    await arrive(page, service, 'hannah', look);
    const tv = await openTv(browser, service, 'Den TV');
    await openAlbum(page);
    await openScanner(page);

    await button(page, /^Cast duration/).click();
    await choice(page, '10 minutes').click();
    await button(page, /^Slide interval/).click();
    await choice(page, '5 seconds').click();
    await button(page, /^Transition/).click();
    await expect(choice(page, 'Cross Fade')).toBeChecked();
    await choice(page, 'Fold').click();
    await page.getByRole('switch', { name: 'Mute videos' }).click();
    await page.getByRole('switch', { name: 'Shuffle' }).click();

    const playingAt = await watchAudio(page);
    await button(page, /^Music/).click();
    await choice(page, 'Sedative').click();
    await choice(page, 'Happy travel pop').click();
    // A single `true` says two things: the player of the first choice has stopped, and the one
    // still running is past 75.2 seconds.
    await expect.poll(async () => (await playingAt()).map(seconds => seconds > 75.2)).toEqual([true]);
    await button(page, 'Close').click();
    await expect.poll(playingAt).toEqual([]);

    // Waiting starts before the press, since the request may leave at once.
    const link = page.waitForRequest('**/link-smart-tv');
    await button(page, 'Start your cast').click();
    // The choices as they are sent: 10 minutes become 600 seconds, and muted videos become volume
    // 0.
    expect((await link).postDataJSON()).toMatchObject({
      duration: 600,
      transitionInterval: 5,
      transitionType: 'fold',
      musicUrl: 'happy-travel-pop',
      volume: 0,
      shuffle: true,
    });
    await sees(page, 'Playlist linked');
    await sees(page, "'Living Room' on Den TV");
    // The countdown from 600 seconds is already running, so it shows 9 minutes and some seconds.
    await sees(page, /Remaining cast time\s+9’ \d\d”/);
    await expect(button(page, /^Music/)).toBeDisabled();
    await expect(page.getByRole('switch', { name: 'Shuffle' })).toBeDisabled();
    await expect(slides(tv).first()).toBeVisible();

    await button(page, 'End cast').click();
    await expect(sheet(page)).toHaveCount(0);
    await expect(slides(tv)).toHaveCount(0);

    // Neither the introduction nor the guide comes again, and the TV is ready for the next cast.
    await film(tv);
    await button(page, 'Cast to TV').click();
    await expect(button(page, 'Start your cast')).toBeVisible();
    expect([...hosts]).toEqual([service.origin]);
  });

  test(`${look}: an album plays on two TVs, another phone sees both, and one is ended by name`, async ({
    page,
    browser,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    const den = await openTv(browser, service, 'Den TV');
    await openAlbum(page);
    await openScanner(page);
    await page.getByRole('switch', { name: 'Shuffle' }).click();
    await button(page, /^Cast duration/).click();
    await choice(page, 'Unlimited').click();
    await button(page, 'Start your cast').click();
    await sees(page, 'Now casting');
    await expect(shown(page, 'Remaining cast time')).toHaveCount(0);

    // Opening the second TV also points the camera at it, so the next scan reads the attic's code
    // and not the den's.
    const attic = await openTv(browser, service, 'Attic TV');
    await button(page, 'Cast on other devices').click();
    await button(page, 'Start your cast').click();
    await sees(page, "'Living Room' on Attic TV");

    const other = await secondPhone(browser, service, 'hannah', look);
    // The second phone must have received the list of running casts before its cast button is
    // pressed.
    const listed = other.waitForResponse('**/smart-tv-sessions');
    await openAlbum(other);
    await (await listed).finished();
    await button(other, 'Cast to TV').click();
    await sees(other, 'on Attic TV');
    // The slider moves between the casts: the attic's is shown first, and one step to the right
    // brings the den's.
    await other.getByRole('slider').press('ArrowRight');
    await sees(other, 'on Den TV');
    await expect(other.getByRole('switch', { name: 'Shuffle' })).toBeChecked();

    // With two casts running, "End cast" asks which one is meant; the other TV must go on showing
    // slides.
    await button(page, 'End cast').click();
    await button(page, 'Attic TV').click();
    await sees(page, "'Living Room' on Den TV");
    await expect(slides(attic)).toHaveCount(0);
    await expect(slides(den).first()).toBeVisible();
  });

  test(`${look}: a cast that runs out says so and closes the sheet`, async ({ page, browser, service }) => {
    await arrive(page, service, 'hannah', look);
    await openTv(browser, service, 'Den TV');
    // Rewrites the order on its way to 8 seconds, so that the cast runs out within the test. The
    // route must stand before "Start your cast" is pressed.
    await page.route('**/link-smart-tv', route =>
      route.continue({ postData: { ...route.request().postDataJSON(), duration: 8 } }),
    );
    await openAlbum(page);
    await openScanner(page);
    await button(page, 'Start your cast').click();
    await sees(page, 'Session ended');
    await expect(sheet(page)).toHaveCount(0);
  });

  test(`${look}: the link to casting leads to an album's cast button and leaves no way back`, async ({
    page,
    service,
  }) => {
    await arrive(page, service, 'hannah', look);
    service.desk.send('link', { url: 'lumora://zyrcast' });
    await button(page, 'Get started').click();
    await button(page, /^Living Room/).click();
    await dismissTooltip(page);
    await expect(page.getByText('Choose an album')).toHaveCount(0);
    // The page for choosing an album must not be left in the history: one step back from the album
    // shows the tabs.
    await goBack(page);
    await expect(page.getByTestId('tabPhotos')).toBeVisible();
  });
}

test('a foreign code is passed over, a broken and an expired one get a word', async ({
  page,
  browser,
  service,
}) => {
  await arrive(page, service, 'hannah');
  const tv = await openTv(browser, service, 'Den TV');
  // Closes the sheet, changes the code and opens the camera again, in this order, because the file
  // is read anew only when the camera is switched on.
  const scanAnew = async (text: string) => {
    // A press near the corner, since the middle of the backdrop may lie under the sheet.
    await page.getByTestId('dialogBackdrop').click({ position: { x: 20, y: 20 } });
    await showOtherCode(tv, text);
    await button(page, 'Cast to TV').click();
  };
  await showOtherCode(tv, 'https://shop.example/offer?token=1');
  await openAlbum(page);
  await openScanner(page);
  // More than two seconds of video have then gone past the scanner, so its silence about the
  // foreign code means something.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(2);
  await sees(page, 'Scan QR code');

  // The bracket is never closed, so this cannot be parsed as an address.
  await scanAnew('https://[/link?token=1');
  await sees(page, 'Invalid QR');

  // The address has no scheme and still passes the scanner; its token is refused only when the
  // cast is started.
  await scanAnew('tv.example/link?token=spent');
  await expect(button(page, 'Start your cast')).toBeVisible();
  // The refusal leads back to the scanner. With the spent code still before the camera, it would
  // be read again at once.
  await showOtherCode(tv, 'nothing of ours');
  await button(page, 'Start your cast').click();
  await sees(page, 'Invalid token');
  await sees(page, 'Scan QR code');
});

test('a refused camera offers to ask again; back from the guide without it, the sheet closes', async ({
  page,
  service,
}) => {
  // Sets through the service's desk how the phone answers a request for the camera.
  const answerCamera = (camera: string) =>
    page.request.post(`${service.origin}/desk/state`, { data: { permissions: { camera } } });
  await answerCamera('denied');
  await arrive(page, service, 'hannah');
  await openAlbum(page);
  await openScanner(page);
  await button(page, 'Access camera permission').waitFor();

  // After "denied" the app may ask again. With "blocked" the same button ends at a guide, and
  // closing that must close the whole sheet.
  await answerCamera('blocked');
  await button(page, 'Access camera permission').click();
  await button(page, 'Close').click();
  await expect(sheet(page)).toHaveCount(0);
  await expect(button(page, 'Cast to TV')).toBeVisible();
});
