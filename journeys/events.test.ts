import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import sharp from 'sharp';
import { createEvent, hostedEvents } from '../service/events/hostedEvents';
import { orderedItems } from '../service/playlists/playlistItems';
import type { Service } from '../service/startService';
import { expect, openLogin, restart, signIn, test } from './lumoraTest';
import { loseResponse, openRoute, pressUntil } from './people';
import { personOf } from './viewerSteps';

const PASSWORD = 'moonlit garden';

const photo = async (background: string) => ({
  name: `${background}.jpg`,
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 800, height: 600, channels: 3, background } })
    .jpeg()
    .toBuffer(),
});
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const eventsNamed = (service: Service, name: string) =>
  service.world.store(hostedEvents).filter(({ details }) => details.name === name);

function eventNamed(service: Service, name: string) {
  const [event] = eventsNamed(service, name);
  if (!event) throw new Error(`The service has no event "${name}"`);
  return event;
}

async function enter(page: Page, address: string) {
  await page.goto(address);
  await openLogin(page);
  await signIn(page, 'hannah');
}

async function nextAfter(page: Page, heading: RegExp) {
  await expect(shown(page, heading)).toBeVisible();
  await press(page, 'Next');
}

async function pick(page: Page, row: RegExp, colour: string) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, row);
  await (await chooser).setFiles(await photo(colour));
}

async function sendAsGuest(
  page: Page,
  { origin }: Service,
  eventId: number,
  password: string,
  colour: string,
) {
  const multipart = { email: 'ann@mail.example', name: 'Ann Lee', password, file: await photo(colour) };
  await page.request.post(`${origin}/join/${eventId}`, { multipart });
}

async function openEventMenu(page: Page) {
  await page.getByLabel("Walter's 80th", { exact: true }).first().click();
  await page.getByTestId('btnMore').last().click();
}

/** What Ann Lee has sent to Walter's event. */
async function openWaitingPhotos(page: Page) {
  await page.getByLabel("Walter's 80th", { exact: true }).first().click();
  await pressUntil(
    () => page.getByTestId('btnContributors').click({ timeout: 2000 }),
    () => expect(page.getByRole('button', { name: /Ann Lee/ })).toBeVisible({ timeout: 2000 }),
  );
  await press(page, /Ann Lee/);
}

for (const look of ['android', 'ios']) {
  test(`a host sets an event up through every failure, and moderates a guest's photos (${look})`, async ({
    page,
    service,
  }) => {
    const { desk, origin } = service;
    await enter(page, `${origin}/app/?platform=${look}`);
    await page.getByTestId('plusButton').click();
    await press(page, /Event album/);
    await press(page, 'Setup an event album');
    await page.getByRole('radio', { name: 'Wedding' }).click();
    await nextAfter(page, /What type of event/);
    await page.getByTestId('tiName').fill('  June & Tom ');
    await nextAfter(page, /What name/);
    await nextAfter(page, /When does the event start/);
    await nextAfter(page, /When does the event finish/);
    await expect(shown(page, 'The event has to end after it starts.')).toBeVisible();
    await page.getByTestId('btnTime').last().click();
    await page.getByRole('slider', { name: 'Hours' }).evaluate(wheel => wheel.scroll(0, 20 * 42));
    await press(page, 'Done');
    // A press just after the sheet has closed is taken for the second of a double tap.
    await pressUntil(
      () => press(page, 'Next'),
      () => expect(page.getByTestId('tiAddress')).toBeVisible({ timeout: 2000 }),
    );
    await page.getByTestId('tiAddress').fill('1 Orchard Lane');
    await page.getByTestId('tiCity').fill('Bath');
    await page.getByTestId('tiCountry').fill('UK');
    await nextAfter(page, /location of the June & Tom/);
    await nextAfter(page, /Who can join/);
    await page.getByTestId('btnAlbumPassword').click();
    await page.getByTestId('tiAlbumPassword').fill('seven77');
    await press(page, 'Set');
    await expect(shown(page, 'Event password must be at least 8 characters.')).toBeVisible();
    await page.getByTestId('tiAlbumPassword').fill(PASSWORD);
    await page.keyboard.press('Enter');

    await page.route('**/host/events', loseResponse, { times: 1 });
    await nextAfter(page, /What security/);
    await expect.poll(() => eventsNamed(service, 'June & Tom').length).toBeGreaterThan(0);
    await expect(async () => {
      await page
        .getByRole('button', { name: 'Next' })
        .last()
        .click({ timeout: 1000 })
        .catch(() => {});
      await expect(shown(page, '1 of 4 steps completed')).toBeVisible({ timeout: 2000 });
    }).toPass();
    expect(eventsNamed(service, 'June & Tom')).toHaveLength(1);
    const event = eventNamed(service, 'June & Tom');
    expect(event.details).toMatchObject({
      occasion: 'Wedding',
      passwordHash: PASSWORD,
      isModerated: true,
      isPublic: false,
      locationName: 'Bath',
    });

    await pick(page, /Album cover/, 'teal');
    await page.getByTestId('tiGreetMessage').fill('Welcome!');
    await page.getByTestId('headerBack').last().click();
    await press(page, 'Stay Here');
    await nextAfter(page, /^Cover message/);
    desk.addFault({ path: '/storage/uploads', method: 'POST', status: 403 });
    await nextAfter(page, /^Album preview/);
    await expect(shown(page, 'Upload Failed.')).toBeVisible();
    expect(event.coverUploadId).toBeUndefined();
    await page.waitForTimeout(800);
    await press(page, 'Next');
    await expect(shown(page, '2 of 4 steps completed')).toBeVisible();

    await restart(page);
    await page.getByLabel('June & Tom', { exact: true }).first().click();
    await expect(shown(page, '2 of 4 steps completed')).toBeVisible();
    await pick(page, /Add photos and videos/, 'orange');
    await page.getByTestId('PhotoSend').click();
    await expect(shown(page, 'You added 1 photo. Total 1 items')).toBeVisible();
    await press(page, /Invite to album/);
    await expect(shown(page, 'Album members')).toBeVisible();
    await press(page, 'Invite to album');
    for (const email of ['ann@mail.example', 'bo@mail.example', 'ann@mail.example']) {
      await page.getByRole('textbox').fill(email);
      await page.getByTestId('btnAddGuest').click();
    }
    await expect(shown(page, 'ann@mail.example has already added')).toBeVisible();
    await press(page, 'Send invites (2)');
    await expect(shown(page, 'You have invited 2 guests.').first()).toBeVisible();
    expect(event.invited).toEqual(['bo@mail.example', 'ann@mail.example']);
    await expect(shown(page, '4 of 4 steps completed')).toBeVisible();
    await press(page, 'Continue');

    for (const colour of ['red', 'blue']) await sendAsGuest(page, service, event.id, PASSWORD, colour);
    await page.getByLabel('June & Tom', { exact: true }).first().click();
    await expect(async () => {
      await page.getByTestId('btnContributors').click();
      await expect(page.getByRole('button', { name: /Ann Lee/ })).toBeVisible({ timeout: 2000 });
    }).toPass();
    await press(page, /Ann Lee/);
    desk.addFault({ path: '/censored-contents', method: 'PUT', status: 500 });
    await press(page, 'Accept');
    await expect.poll(() => desk.pendingFaults()).toEqual([]);
    await expect(page.getByTestId('loader')).toBeHidden();
    await expect(page.getByRole('tab', { name: 'Approved', exact: true })).toBeVisible();
    await press(page, 'Accept');
    await expect(shown(page, '1 pending approval')).toBeVisible();
    await press(page, 'List view');
    await press(page, 'Reject');
    await expect(shown(page, 'No Photos')).toBeVisible();
    await page.getByRole('tab', { name: 'Approved (1)' }).click();
    await page.getByTestId('contentList').last().getByRole('button').first().click();
    const album = service.world.playlists.find(({ id }) => id === event.playlistId);
    expect([event.waiting.length, album && orderedItems(album).length]).toEqual([0, 2]);
  });
}

test("the saved QR picture holds the event's address, and the password is in no saved state", async ({
  page,
  service,
}) => {
  const event = eventNamed(service, "Walter's 80th");
  await enter(page, `${service.origin}/app/`);
  await openEventMenu(page);
  await press(page, 'QR Code and password');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await press(page, 'crescent');
  await expect(shown(page, 'Password copied')).toBeVisible();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('crescent');
  const saving = page.waitForEvent('download');
  await press(page, 'Download QR Code');
  const saved = await saving;
  expect(saved.suggestedFilename()).toBe('lumora_event_Walters80th_Birthday.png');
  const { data, info } = await sharp(await readFile(await saved.path()))
    .ensureAlpha()
    .toColourspace('srgb')
    .raw()
    .toBuffer({ resolveWithObject: true });
  expect(jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data).toBe(
    `${service.origin}/join/${event.id}`,
  );
  await expect(shown(page, 'Downloaded QR Code')).toBeVisible();
  await page.getByTestId('btnMore').last().click();
  await press(page, 'Edit event details');
  await expect(shown(page, 'Edit an event album')).toBeVisible();

  await restart(page);
  const state = await page.evaluate(
    () =>
      new Promise<string>(resolve => {
        const opening = indexedDB.open('lumora-state');
        opening.onsuccess = () => {
          const all = opening.result.transaction('entries').objectStore('entries').getAll();
          all.onsuccess = () => resolve(JSON.stringify(all.result));
        };
      }),
  );
  expect(state).toContain('12 Shoreline Road');
  expect(state).not.toContain('crescent');
});

test('a host discards a cover, skips the content, and accepts all that a guest has sent', async ({
  page,
  service,
}) => {
  const details = { ...eventNamed(service, "Walter's 80th").details, name: 'Street Party', coverMessage: '' };
  const event = createEvent(service.world, personOf(service, 'hannah'), { ...details, isModerated: true });
  for (const colour of ['red', 'blue']) await sendAsGuest(page, service, event.id, 'crescent', colour);
  await enter(page, `${service.origin}/app/?platform=ios`);
  await page.getByLabel('Street Party', { exact: true }).first().click();

  await pick(page, /Album cover/, 'teal');
  await page.getByTestId('tiGreetMessage').fill('Never mind');
  await page.getByTestId('headerBack').last().click();
  await press(page, 'Discard & Exit');
  await expect(page.getByTestId('tiGreetMessage')).toHaveCount(0);
  await press(page, 'Skip');
  await expect(shown(page, 'Skipped')).toBeVisible();
  expect(event.details.coverMessage).toBe('');

  await openRoute(page, service, 'EventContributorsAlbum', { eventId: event.id });
  await press(page, /Ann Lee/);
  await press(page, 'Accept All');
  await expect(page.getByRole('tab', { name: 'Approved (2)' })).toBeVisible();
  await expect(shown(page, 'No Photos')).toBeVisible();
  expect(event.waiting).toEqual([]);
});

for (const look of ['android', 'ios']) {
  test(`a photo that another phone has decided is not decided again (${look})`, async ({ page, service }) => {
    const event = eventNamed(service, "Walter's 80th");
    for (const colour of ['red', 'blue']) await sendAsGuest(page, service, event.id, 'crescent', colour);
    await enter(page, `${service.origin}/app/?platform=${look}`);
    await openWaitingPhotos(page);
    await press(page, 'List view');
    await expect(page.getByRole('button', { name: 'Reject' })).toHaveCount(2);

    // The newest one stands at the top.
    event.waiting.splice(event.waiting.length - 2, 1);
    await press(page, 'Reject');
    await expect(shown(page, 'This has already been decided.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Reject' })).toHaveCount(1);
  });
}

for (const [decision, approved, accepted] of [
  ['Accept', 'Approved (1)', 1],
  ['Reject', 'Approved', 0],
] as const) {
  test(`${decision} works once more after its response was lost`, async ({ page, service }) => {
    const event = eventNamed(service, "Walter's 80th");
    const album = service.world.playlists.find(({ id }) => id === event.playlistId);
    const before = album?.items.length ?? 0;
    await sendAsGuest(page, service, event.id, 'crescent', 'red');
    const waiting = event.waiting.length;
    await enter(page, `${service.origin}/app/`);
    await openWaitingPhotos(page);
    let isLost = false;
    await page.route('**/censored-contents', route => {
      if (isLost || route.request().method() !== 'PUT') return route.fallback();
      isLost = true;
      return loseResponse(route);
    });

    await press(page, decision);
    await expect(shown(page, "We're sorry. An error has occurred.").first()).toBeVisible();
    expect(event.waiting).toHaveLength(waiting - 1);
    // A slow press counts like any other.
    await page.getByRole('button', { name: decision, exact: true }).last().click({ delay: 450 });
    await expect(shown(page, 'No Photos')).toBeVisible();
    await expect(page.getByRole('tab', { name: approved, exact: true })).toBeVisible();
    expect(album?.items).toHaveLength(before + accepted);
  });
}

test('an edit reopens a closed event and keeps the message of the cover; a guest is blocked and another removed', async ({
  page,
  service,
}) => {
  const event = eventNamed(service, "Walter's 80th");
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  Object.assign(event.details, { startAt: inDays(2), endAt: inDays(3) });
  event.status = 'closed';
  const before = { ...event.details };
  await enter(page, `${service.origin}/app/`);
  await page.getByLabel("Walter's 80th", { exact: true }).first().waitFor();
  await openRoute(page, service, 'EventSetupSteps', { eventId: event.id });
  await press(page, /^Event details/);
  await press(page, 'Edit an event album');
  for (const heading of [/What type/, /What name/, /event start/]) await nextAfter(page, heading);
  await press(page, /^Finishes at/);
  const hours = page.getByRole('slider', { name: 'Hours' });
  await expect(hours).toHaveAttribute('aria-valuenow', String(new Date(before.endAt).getHours()));
  await hours.evaluate(wheel => wheel.scroll(0, 21 * 42 + 10));
  await expect(hours).toHaveAttribute('aria-valuetext', '21');
  await press(page, 'Done');
  await press(page, '24 hr');
  await expect(shown(page, /^09:\d\d$/)).toBeVisible();
  await page.getByTestId('btnDate').last().click();
  await press(page, 'Select date');
  for (const heading of [/event finish\?/, /location/, /Who can join/]) await nextAfter(page, heading);
  await press(page, 'Update now');
  await expect(shown(page, 'Updated event')).toBeVisible();
  await expect.poll(() => event.status).toBe('open');
  expect(new Date(event.details.endAt).getHours()).toBe(21);
  expect(event.details).toMatchObject({
    coverMessage: before.coverMessage,
    passwordHash: 'crescent',
    name: before.name,
  });

  const [blocked, removed] = event.guests;
  await page.getByTestId('btnPlaylistMembers').click();
  await press(page, `More: ${blocked?.name}`);
  await press(page, 'Block member');
  await expect(shown(page, 'Blocked')).toBeVisible();
  await press(page, `More: ${removed?.name}`);
  await press(page, 'Remove member');
  await expect(shown(page, `You removed "${removed?.name}".`)).toBeVisible();
  await expect(shown(page, removed?.email ?? '')).toBeHidden();
});
