/*
 * Drives uploads through the real page and checks them in the service's own records, which the
 * tests read and change directly. A run usually picks files through the plus button, ticks albums
 * or friends and presses Send; then the test polls the album until the files stand there. Failures
 * are staged by queueing faults on the service desk, and requests to the upload path use them up
 * in the order they were added, so the order of the faults decides which file meets which trouble.
 * A tapped upload reminder serves as the second way in, while an upload runs or while picks are
 * still unsent.
 */
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { Fault } from '../service/desk/desk';
import type { Service } from '../service/startService';
import { expect, openLogin, restart, signIn, test } from './lumoraTest';

const clip = join(__dirname, '../service/fixtures/clip-2s.mp4');

/**
 * Builds a flat-coloured JPEG in memory, so no picture files are needed. The EXIF date lies far in
 * the past; the first test reads the year 2006 back from the service to show that the date inside
 * the file was used.
 */
async function photo(name: string, background: string, width = 1600, height = 1200) {
  const buffer = await sharp({ create: { width, height, channels: 3, background } })
    .withExif({ IFD2: { DateTimeOriginal: '2006:05:04 12:00:00' } })
    .jpeg()
    .toBuffer();
  // This is the shape that setFiles accepts in place of a path, and the name is what arrivals
  // later searches for.
  return { name, mimeType: 'image/jpeg', buffer };
}

/** The user taps an upload reminder. */
function tapReminder({ desk }: Service) {
  // The reminder names no album and no picture. What it leads to depends on the state of the app:
  // to the monitor during an upload, to a question when picks are waiting.
  const data = { zyrEvent: 'zyrUploadPrompt', payload: { zyrObject: {}, details: {} } };
  desk.send('push', { title: 'Add photos', opened: true, data });
}

/**
 * Resolves to the open file chooser, since a promise returned from an async function is unwrapped.
 * Callers therefore await openFiles first and then call setFiles on the result.
 */
async function openFiles(page: Page) {
  await page.getByTestId('tabPhotos').click();
  await page.getByTestId('plusButton').click();
  // The wait has to begin before the click that opens the chooser, or the event could pass before
  // anyone listens.
  const dialogue = page.waitForEvent('filechooser');
  await page.getByTestId('Photos').click();
  return dialogue;
}

/** The faults meet this upload, not the last words about the one before. */
async function sendToLivingRoom(page: Page, service: Service, names: string[], ...faults: Partial<Fault>[]) {
  // The order of the names is kept, even though the pictures are drawn in parallel, because
  // Promise.all returns its results in the order of its input.
  const photos = await Promise.all(names.map(name => photo(name, 'steelblue')));
  await (await openFiles(page)).setFiles(photos);
  await page.getByTestId('PhotoSend').click();
  await page.getByRole('checkbox', { name: 'Living Room' }).click();
  // Faults are queued just before Send. The spread comes last, so a fault may bring a path of its
  // own in place of the upload path.
  for (const fault of faults) service.desk.addFault({ path: 'v3/photos/upload', ...fault });
  await page.getByTestId('Send').click();
}

/** What of it stands in an album, oldest first, with the captions. */
function arrivals({ world }: Service, playlistName: string, names: string[]) {
  // An unknown album counts as empty, so a wrong name shows up as a failed comparison and not as
  // an exception.
  const { items = [] } = world.playlists.find(({ name }) => name === playlistName) ?? {};
  // The copy keeps sort from reordering the album in the service's world. Items whose picture is
  // gone fall out through the empty array, and the name filter leaves seeded pictures aside. A
  // file that arrived twice appears twice, which is how the tests notice duplicates.
  return [...items]
    .sort((a, b) => a.id - b.id)
    .flatMap(({ pictureId }) => world.pictures.get(pictureId) ?? [])
    .filter(({ filename }) => names.includes(filename))
    .map(({ filename, caption }) => [filename, caption]);
}

test('photos and a video go to two albums and a friend, once and in order', { tag: '@slowLine' }, async ({
  page,
  service,
}) => {
  // Collects one line per picture sent to a friend, such as "red.jpg to oliver", in the order the
  // service reports them.
  const sent: string[] = [];
  service.world.events.on('sentToFriends', ({ friends, pictures }) => {
    sent.push(...pictures.map(({ filename }) => `${filename} to ${friends}`));
  });
  await openLogin(page);
  await signIn(page, 'hannah');
  const files = await openFiles(page);
  const tall = await photo('tall.jpg', 'seagreen', 900, 1600);
  await files.setFiles([await photo('red.jpg', 'firebrick'), tall]);

  // Thumbnails count from zero: thumb0 is red.jpg, thumb1 is tall.jpg, and the clip added next
  // becomes thumb2.
  await expect(page.getByTestId('thumb1')).toBeVisible();
  const more = page.waitForEvent('filechooser');
  await page.getByTestId('PhotoAdd').click();
  await (await more).setFiles(clip);
  await page.getByTestId('thumb2').click();
  // The title gives the length of a video and stays empty for a photo, so it tells which of the
  // picks is in the preview.
  await expect(page.getByTestId('previewTitle')).toHaveText('0:02');
  await page.getByTestId('thumb1').click();
  await expect(page.getByTestId('previewTitle')).toHaveText('');
  await page.getByTestId('Caption').click();
  await page.getByTestId('tiAddOrEditCaption').fill('At the lake');
  await page.getByTestId('check').click();
  await expect(page.getByTestId('previewCaption')).toHaveText('At the lake');

  await page.getByTestId('PhotoSend').click();
  await page.getByRole('checkbox', { name: 'Living Room' }).click();
  await page.getByRole('checkbox', { name: 'Brooks Family' }).click();
  await page.getByRole('checkbox', { name: 'Oliver Brooks' }).click();
  // Three delays of two seconds keep the upload running long enough to open the monitor and see
  // its rows.
  service.desk.addFault({ path: 'photos/upload', delay: 2000, times: 3 });
  // The second click of the pair must not start another upload; the exact lists compared at the
  // end would show every file twice.
  await page.getByTestId('Send').dblclick();

  // A pick while the upload runs leads to the monitor.
  await expect(page.getByTestId('tabPhotos')).toHaveAttribute('aria-selected', 'true');
  tapReminder(service);
  await page.getByRole('button', { name: 'view progress' }).click();
  // An array of patterns checks the number and the order of the rows as well as their text.
  await expect(page.getByTestId('uploadingFile')).toHaveText([/red.jpg/, /tall.jpg/, /clip-2s.mp4/]);
  await expect(page.getByTestId('uploadingFile').first()).toContainText('Uploaded.');
  await expect(page.getByText('3 items uploaded.')).toBeVisible();
  await expect(page.getByTestId('uploadingFile')).toHaveCount(0);

  const names = ['red.jpg', 'tall.jpg', 'clip-2s.mp4'];
  // Expands to red.jpg with no caption, tall.jpg with "At the lake" and the clip with no caption,
  // so a caption that landed on the wrong file fails too.
  const all = names.map(name => [name, name === 'tall.jpg' ? 'At the lake' : '']);
  // The first album is polled because the records may trail the message on the page. The second
  // album and the friend are read once right after it, so they must be complete by then.
  await expect.poll(() => arrivals(service, 'Living Room', names)).toEqual(all);
  expect(arrivals(service, 'Brooks Family', names)).toEqual(all);
  expect(sent).toEqual(names.map(name => expect.stringContaining(`${name} to oliver`)));
  const red = [...service.world.pictures.values()].find(({ filename }) => filename === 'red.jpg');
  // A missing date falls back to 1970 and fails. The day lies in May, so no time zone can shift it
  // into another year.
  expect(new Date(red?.takenAt ?? 0).getFullYear()).toBe(2006);
});

test('a tapped reminder asks before picked photos go, and takes none of them along', async ({
  page,
  service,
}) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await (await openFiles(page)).setFiles([await photo('a.jpg', 'teal'), await photo('b.jpg', 'navy')]);
  await page.getByTestId('Caption').click();
  await page.getByTestId('tiAddOrEditCaption').fill('At the lake');
  await page.getByTestId('check').click();
  const caption = page.getByTestId('previewCaption');
  await expect(caption).toHaveText('At the lake');

  tapReminder(service);
  await page.getByText('your edits will be discarded').waitFor();
  // Escape answers the question with no. The picks and their caption have to survive it, which the
  // next two checks establish before the reminder is tapped again.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('Discard')).toHaveCount(0);
  await expect(caption).toHaveText('At the lake');

  tapReminder(service);
  // Discard itself opens the next file chooser, so the wait is set up before that click.
  const dialogue = page.waitForEvent('filechooser');
  await page.getByTestId('Discard').click();
  await (await dialogue).setFiles(await photo('c.jpg', 'gold'));
  await page.getByTestId('PhotoSend').click();
  await page.getByRole('checkbox', { name: 'Living Room' }).click();
  await page.getByTestId('Send').click();
  await expect(page.getByText('1 item uploaded.')).toBeVisible();
  // The discarded names are searched for as well, so a.jpg or b.jpg in the album would break the
  // comparison. The empty caption of c.jpg shows that the text typed for the earlier picks was
  // dropped with them.
  const sent = () => arrivals(service, 'Living Room', ['a.jpg', 'b.jpg', 'c.jpg']);
  await expect.poll(sent).toEqual([['c.jpg', '']]);
});

test('a video that plays stops when it is to be trimmed', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  await (await openFiles(page)).setFiles(join(__dirname, '../service/fixtures/clip-10s.mp4'));
  await page.getByTestId('playVideo').click();
  const video = page.getByTestId('galleryPage0').locator('video');
  await expect(video).toHaveJSProperty('paused', false);
  // It would end by itself after ten seconds.
  await video.evaluate((element: HTMLVideoElement) => Object.assign(element, { loop: true }).loop);
  await page.getByTestId('Trim').click();
  // A video that reaches its end also reports paused. As it now loops, this can become true only
  // through a real pause.
  await expect(video).toHaveJSProperty('paused', true);
});

test('a browser that cannot record a video does not offer to trim it', async ({ page }) => {
  // An init script runs before the page's own scripts, but only in documents loaded after it was
  // added. That is why the page is reloaded before the login.
  await page.addInitScript(() => Reflect.deleteProperty(HTMLMediaElement.prototype, 'captureStream'));
  await page.reload();
  await openLogin(page);
  await signIn(page, 'hannah');
  await (await openFiles(page)).setFiles(clip);
  // Waits until the tools of the preview are drawn. Without this, the missing Trim button could be
  // confirmed before any button was there.
  await expect(page.getByTestId('Caption')).toBeVisible();
  await expect(page.getByTestId('Trim')).toHaveCount(0);
});

/**
 * Reads and closes the notice about full storage. No such text may remain afterwards, so a second
 * notice waiting behind the first would fail here.
 */
async function closeRefusal(page: Page) {
  await expect(page.getByText('Video Storage Full').last()).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Video Storage Full')).toHaveCount(0);
}

test('of a long upload everything but the refused file arrives once, although the connection was lost', async ({
  page,
  service,
}) => {
  // Gives photo-1.jpg to photo-20.jpg. With the clip added below, 21 files go out, and row n of
  // the monitor holds photo n + 1.
  const names = Array.from({ length: 20 }, (_, index) => `photo-${index + 1}.jpg`);
  const toFriend: string[] = [];
  service.world.events.on('sentToFriends', ({ pictures }) => {
    toFriend.push(...pictures.map(({ filename }) => filename));
  });
  await openLogin(page);
  await signIn(page, 'hannah');
  const photos = await Promise.all(names.map(name => photo(name, 'olivedrab')));
  await (await openFiles(page)).setFiles(photos);
  const more = page.waitForEvent('filechooser');
  await page.getByTestId('PhotoAdd').click();
  await (await more).setFiles(clip);
  // The twenty-first thumbnail may lie outside the visible part of the strip, so it is enough that
  // it exists.
  await expect(page.getByTestId('thumb20')).toBeAttached();
  await page.getByTestId('PhotoSend').click();
  for (const name of ['Living Room', 'Brooks Family', 'Oliver Brooks']) {
    await page.getByRole('checkbox', { name }).click();
  }
  // Time to open the monitor, one refused photo, one whose response is lost, and then no response at all.
  const faults = [
    { delay: 3000 },
    { times: 2 },
    { status: 403, body: { name: 'StorageFullError' } },
    { loseResponse: true, times: 2 },
    {},
    { drop: true, times: 1000 },
  ];
  // Traced by request: photo-1 is delayed, photo-2 and photo-3 pass, and photo-4 is refused. The
  // answers to photo-5 are lost twice and its third try meets the empty fault, which lets it
  // through. From photo-6 on the line drops.
  for (const fault of faults) service.desk.addFault({ path: 'v3/photos/upload', ...fault });
  await page.getByTestId('Send').click();

  await page.getByTestId('tabPhotos').click();
  tapReminder(service);
  await page.getByRole('button', { name: 'view progress' }).click();
  const rows = page.getByTestId('uploadingFile');
  await expect(rows).toHaveCount(21);
  await expect(rows.nth(3)).toContainText('Video storage limit.');
  await expect(rows.nth(4)).toContainText('Uploaded.');
  await expect(rows.nth(5).getByRole('progressbar')).toBeVisible();
  await page.context().setOffline(true);
  await page.waitForTimeout(2000);
  // Four rows are done: photos 1, 2, 3 and 5. The two seconds offline must not add to them.
  await expect(rows.filter({ hasText: 'Uploaded.' })).toHaveCount(4);
  // The many drops still queued have to go before the line returns, or the resumed upload would
  // run into them.
  service.desk.clearFaults();
  await page.context().setOffline(false);

  await expect(page.getByText('20 items uploaded.')).toBeVisible();
  await closeRefusal(page);
  // Of 21 files only photo-4 was refused, which leaves the 20 of the message. photo-5 was sent
  // several times and must still stand here once.
  const expected = [...names.filter(name => name !== 'photo-4.jpg'), 'clip-2s.mp4'];
  const arrivedIn = (album: string) =>
    arrivals(service, album, [...names, 'clip-2s.mp4']).map(([name]) => name);
  await expect.poll(() => arrivedIn('Living Room')).toEqual(expected);
  expect(arrivedIn('Brooks Family')).toEqual(expected);
  expect(toFriend).toEqual(expected);
});

test('whatever ends an upload is said, and the next one arrives', async ({ page, service }) => {
  // Flattens the pairs of name and caption, so a single arrived photo reads as ['b.jpg', ''].
  const arrived = () =>
    arrivals(service, 'Living Room', ['a.jpg', 'b.jpg', 'c.jpg', 'd.jpg', 'e.jpg']).flat();
  await openLogin(page);
  await signIn(page, 'hannah');

  const isLost = { drop: true, times: 2 };
  // The unreadable answer meets a.jpg, which fails for good. The two dropped requests then meet
  // b.jpg, which is sent again and arrives, so one failure and one success are announced together.
  await sendToLivingRoom(page, service, ['a.jpg', 'b.jpg'], { notJson: true }, isLost);
  await expect(page.getByText('Upload Failed.')).toBeVisible();
  await expect(page.getByText('1 item uploaded.')).toBeVisible();
  await expect.poll(arrived).toEqual(['b.jpg', '']);
  // The next fault would meet this one, too.
  const isCompleted = () => service.desk.requests.some(({ url }) => url.endsWith('/upload-completed'));
  await expect.poll(isCompleted).toBe(true);

  // A minute of delay holds the photo in flight, so there is something left to cancel.
  await sendToLivingRoom(page, service, ['c.jpg'], { delay: 60_000 });
  await page.getByTestId('tabPhotos').click();
  tapReminder(service);
  await page.getByRole('button', { name: 'view progress' }).click();
  // cancelAll only asks; the Cancel button of the question ends the upload.
  await page.getByTestId('cancelAll').click();
  await page.getByTestId('Cancel').click();
  await expect(page.getByText('Upload Cancelled.')).toBeVisible();

  await sendToLivingRoom(page, service, ['d.jpg'], { delay: 60_000 });
  await expect(page.getByText('Content Uploading').first()).toBeVisible();
  // Leaves the page in the middle of the upload. The app started anew has to report the failure
  // that its predecessor could not.
  await restart(page);
  await expect(page.getByText('Upload Failed.')).toBeVisible();

  // On a slow line the page was left before its photo met the delay.
  service.desk.clearFaults();
  await sendToLivingRoom(page, service, ['e.jpg']);
  // Neither the cancelled c.jpg nor the interrupted d.jpg may turn up late, and e.jpg shows that
  // no earlier ending blocks the next upload.
  await expect.poll(arrived).toEqual(['b.jpg', '', 'e.jpg', '']);
});

test('the trimmer keeps its video and the arrow keys', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', error => errors.push(error));
  await openLogin(page);
  await signIn(page, 'hannah');
  // Two videos are needed: with a single one, the gallery would have no other page to turn to when
  // an arrow key is pressed.
  await (await openFiles(page)).setFiles([join(__dirname, '../service/fixtures/clip-10s.mp4'), clip]);
  await page.getByTestId('Trim').click();
  const end = (name: string) => page.getByRole('slider', { name, exact: true });
  await end('Start').press('ArrowRight');
  await expect(end('Start')).toHaveAttribute('aria-valuetext', '0:01');
  // Time for a page to turn.
  await page.waitForTimeout(600);
  // The end still stands at ten seconds, so the trimmer has kept the long clip and has not taken
  // up the two-second one beside it.
  await expect(end('End')).toHaveAttribute('aria-valuetext', '0:10');
  await expect(page.getByTestId('galleryPage0')).toBeInViewport({ ratio: 0.99 });
  expect(errors).toEqual([]);
});
