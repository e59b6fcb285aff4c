import type { Page } from '@playwright/test';
import { changeSettings, changeState, deviceOf } from '../service/frames/frameDevice';
import type { Service } from '../service/startService';
import { expect, holdRequests, openLogin, signIn, test } from './lumoraTest';

async function openFrames(page: Page, username: string, entry?: string) {
  await openLogin(page);
  await signIn(page, username);
  await page.getByTestId('tabFrames').click();
  if (entry) await choose(page, entry);
}

async function choose(page: Page, entry: string) {
  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: entry }).click();
  await expect(page.getByTestId('framesList')).toBeHidden();
}

function frameNamed({ world }: Service, name: string) {
  const frame = world.frames.find(other => other.name === name);
  if (!frame) throw new Error(`There is no frame "${name}"`);
  const albums = () => frame.playlistIds.map(id => world.playlists.find(album => album.id === id)?.name);
  return { frame, albums, device: deviceOf(world, frame) };
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const shownPhoto = (page: Page) => page.getByTestId('shownSlide').locator('img').first();

const setOffline = (page: Page, { origin }: Service, offline: boolean) =>
  page.request.post(`${origin}/desk/offline`, { data: { offline } });

for (const look of ['android', 'ios']) {
  test.describe(look, () => {
    test.beforeEach(async ({ page, service }) => {
      if (look === 'ios') await page.goto(`${service.origin}/app/?platform=ios`);
    });

    test('an owner watches her frame, chooses what it plays and wakes it', async ({ page, service }) => {
      const { world, desk } = service;
      const { frame, device } = frameNamed(service, 'Living Room');
      await openFrames(page, 'hannah', 'Living Room');
      await expect(page.getByTestId('bezel-landscape')).toHaveCSS('opacity', '1');
      const first = (await shownPhoto(page).getAttribute('src')) ?? '';
      await expect(shownPhoto(page)).not.toHaveAttribute('src', first);

      await page.getByTestId('playingPlaylist').click();
      await page.getByRole('dialog').getByRole('button', { name: 'This Week' }).click();
      await expect(page.getByTestId('playingPlaylist')).toContainText('This Week');
      await expect.poll(() => device.state.slideshow.value).toBe(frame.playlistIds[1]);

      changeState(world, frame, 'orientation', 1);
      changeState(world, frame, 'power', 'off');
      await expect(page.getByTestId('bezel-portrait').getByTestId('frameStatus-sleep')).toBeVisible();
      await expect(button(page, 'Remote')).toBeHidden();

      desk.addFault({ path: '/command', status: 500, delay: 1500 });
      await page.getByTestId('turnOn').click();
      await expect(page.getByTestId('playingPlaylist')).toBeVisible();
      await page.getByTestId('turnOn').click();
      await expect.poll(() => device.state.power.value).toBe('on');
      await expect(button(page, 'Remote')).toBeVisible();

      await choose(page, 'Kitchen');
      await expect(page.getByTestId('frameStatus-plug')).toBeVisible();
      await expect(page.getByTestId('frameNotice')).toContainText('currently not connected');
    });

    test('an admin steers a frame with the direction pad, also through a lost connection', async ({
      page,
      service,
    }) => {
      const { device } = frameNamed(service, 'Sunroom');
      await openFrames(page, 'sam', 'Sunroom');
      await expect(page.getByText('Owned by Elena Marsh')).toBeVisible();
      await button(page, 'Remote').click();
      await button(page, 'Left').click();
      await expect(page.getByText('Applying change')).toBeVisible();
      await expect.poll(() => device.lastKey).toBe('left');
      await page.getByTestId('sliFrameVolume').fill('7');
      await expect(page.getByText('Volume: 70')).toBeVisible();
      await expect.poll(() => device.settings.frame.volume).toBe('7');

      await setOffline(page, service, true);
      await expect(page.getByText('No Internet Connection')).toBeVisible();
      await button(page, 'Power Button').click();
      await expect(page.getByRole('dialog')).toBeHidden();
      await setOffline(page, service, false);
      await expect(page.getByText('No Internet Connection')).toHaveCount(0);
      await expect(page.getByTestId('frameStatus-sleep')).toBeHidden();
      expect(device.lastKey).toBe('left');

      await button(page, 'Remote').click();
      await button(page, 'Power Button').click();
      await expect(page.getByTestId('frameStatus-sleep')).toBeVisible();
      await expect.poll(() => device.state.power.value).toBe('off');
    });

    test('a member joins a frame and is led to put an album on it', async ({ page, service }) => {
      const { albums } = frameNamed(service, "Ruth's Bedroom");
      await openFrames(page, 'daniel', "Ruth's Bedroom");
      await expect(page.getByText('Hannah Brooks invited you to join the frame')).toBeVisible();
      const respond = await holdRequests(page, '**/shared-frames/invites');
      await button(page, 'Accept').click();
      await expect(button(page, 'Decline')).toBeDisabled();
      const states = await holdRequests(page, '**/shared-frames/*/state');
      respond.letGo();

      await page.getByTestId('sharedFrameAddPlaylistTodo').click();
      await expect(page.getByTestId('loader')).toBeVisible();
      states.letGo();
      await expect(page.getByText('Assign your album to this frame')).toBeVisible();
      await expect(button(page, 'Remote')).toBeHidden();
      await expect(button(page, 'Frame Settings')).toBeHidden();
      await page.getByTestId('assignPlaylists').click();
      await expect(page.getByText('Toggle on the switch')).toBeVisible();
      await expect(page.getByText('visible to the frame owner')).toBeVisible();
      await expect(page.getByTestId('assignRow').first()).toContainText('Hannah Brooks');
      await toggle(page, 'Trails').click();
      await expect.poll(albums).toContain('Trails');
      await page.getByTestId('headerBack').click();
      await expect(page.getByTestId('sharedFrameAddPlaylistTodo')).toContainText(/assigned/i);
      expect(service.desk.requests.filter(({ url }) => url.endsWith('/command'))).toEqual([]);
    });
  });
}

test('the keys of a touch frame; what is changed on the frame shows on them', async ({ page, service }) => {
  const { frame, device } = frameNamed(service, 'Wohnzimmer');
  await openFrames(page, 'katrin');
  await button(page, 'Remote').click();
  await expect(page.getByTestId('sliFrameVolume')).toHaveValue('5');
  await expect(button(page, 'Up')).toBeHidden();
  await toggle(page, 'Shuffle Button').click();
  await expect(page.getByText('Shuffle: On')).toBeVisible();
  await expect.poll(() => device.settings.slideshow.shuffle).toBe('enabled');
  changeSettings(service.world, frame, 'frame', { volume: '2' });
  await expect(page.getByTestId('sliFrameVolume')).toHaveValue('2');
});

test('albums are switched on and off from both sides, and a refusal is undone', async ({ page, service }) => {
  const { frame, albums, device } = frameNamed(service, "Ruth's Bedroom");
  await openFrames(page, 'hannah', "Ruth's Bedroom");
  await page.getByTestId('assignPlaylists').click();
  service.desk.addFault({ path: `/${frame.id}/playlists`, method: 'POST', status: 500, delay: 1000 });
  await toggle(page, 'Brooks Family').click();
  await expect(toggle(page, 'Brooks Family')).not.toBeChecked();
  await expect(toggle(page, 'Brooks Family')).toBeChecked();
  await toggle(page, 'This Week').click();
  await expect.poll(albums).toEqual(['Brooks Family', 'This Week']);
  await page.getByTestId('headerBack').click();

  await page.getByTestId('tabPhotos').click();
  await page.getByTestId('playlistPages').getByLabel('This Week', { exact: true }).first().click();
  await button(page, 'More').last().click();
  await page.getByTestId('AssignToFrame').click();
  await toggle(page, "Ruth's Bedroom").click();
  await expect.poll(albums).toEqual(['Brooks Family']);
  await expect.poll(() => device.state.slideshow.value).toBe(frame.playlistIds[0]);
  await setOffline(page, service, true);
  await expect(toggle(page, 'Kitchen')).toBeDisabled();
});

test('at the limit no frame can be joined or added; a declined invitation goes', async ({ page }) => {
  await openFrames(page, 'george', 'Frame Invitation');
  await button(page, 'Accept').click();
  await expect(page.getByText('Manage Frames')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByTestId('framesTab').getByTestId('plusButton').click();
  await page.getByTestId('OwnFrame').click();
  await button(page, 'OK').click();

  await button(page, 'Decline').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Decline' }).click();
  await expect(page.getByTestId('frameTitle')).toContainText('Hallway');
  await choose(page, 'Workshop');
  await expect(page.getByTestId('frameNotice')).toContainText('critical software update');
});

test('a removed frame stays until it is left', async ({ page, service }) => {
  await openFrames(page, 'sam', 'Removed');
  await expect(page.getByText('This Frame Has Been Removed.')).toBeVisible();
  service.desk.addFault({ path: 'unshare', method: 'DELETE', status: 500 });
  await button(page, 'Leave').click();
  await expect(page.getByText('An error has occurred')).toBeVisible();
  await button(page, 'Leave').click();
  await expect(page.getByTestId('frameTitle')).toContainText("George Marsh's gift");
  await page.getByTestId('frameTitle').click();
  await expect(page.getByTestId('frameRow')).toHaveText([/Gift for George Marsh/, /Sunroom.*Play All/]);
});

test('a finished gift is shared with its code', async ({ page }) => {
  const shared: string[] = [];
  await page.exposeFunction('noteShared', (text: string) => shared.push(text));
  await page.evaluate('navigator.share = ({ text }) => noteShared(text); undefined');
  await openFrames(page, 'elena');
  await expect(page.getByText('Gift is ready!')).toBeVisible();
  await button(page, 'Share Now').click();
  await expect.poll(() => shared.join()).toContain('Gift Code XMAS4DAD\nEmail george.marsh@mail.example');
});

test('who accepts to help with a gift gets its card', async ({ page }) => {
  await openFrames(page, 'daniel');
  await expect(page.getByText('Hannah Brooks invited you to set up a gift for Margaret Doyle')).toBeVisible();
  await button(page, 'Accept').click();
  await expect(button(page, 'Set up the gift')).toBeVisible();
});

test('an owner without an album makes her first one from the tab', async ({ page, service }) => {
  const { frame, albums } = frameNamed(service, 'Living Room');
  const maya = service.world.people.find(({ username }) => username.startsWith('maya'));
  Object.assign(frame, { ownerId: maya?.id, playlistIds: [] });
  await openFrames(page, 'maya');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'New Album').click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'lake.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByTestId('PhotoSend').click();
  await page.getByTestId('tiPlaylistName').fill('Lake');
  await page.getByTestId('Confirm').click();
  await expect.poll(albums).toEqual(['Lake']);
  await expect(page.getByTestId('tabPhotos')).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => service.world.playlists.find(({ name }) => name === 'Lake')?.items.length).toBe(1);
});

test('photos for a frame without an album of the user go into a new one on it', async ({ page, service }) => {
  const { frame, albums } = frameNamed(service, "Ruth's Bedroom");
  const { playlists, people } = service.world;
  const ruth = people.find(({ username }) => username.startsWith('ruth'));
  for (const album of playlists)
    album.members = album.members.filter(({ personId }) => personId !== ruth?.id);
  frame.playlistIds.push(...frameNamed(service, 'Kitchen').frame.playlistIds);
  await openFrames(page, 'ruth');
  await expect(page.getByTestId('shownSlide')).toBeVisible();
  await page.getByTestId('framePicture').click();
  await page.getByTestId('btnAddPhotosAndVideos').click();
  await page.getByTestId('tiPlaylistName').fill('Peonies');
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('Confirm').click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'peonies.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByTestId('PhotoSend').click();
  await expect.poll(albums).toContain('Peonies');
  await expect
    .poll(() => service.world.playlists.find(({ name }) => name === 'Peonies')?.items.length)
    .toBe(1);
});
