import type { Page } from '@playwright/test';
import { expect, openLogin, signIn, test } from './lumoraTest';

async function choosePhoto(page: Page, press: () => Promise<void>) {
  const chooser = page.waitForEvent('filechooser');
  await press();
  const photo = { name: 'lake.jpg', mimeType: 'image/jpeg', buffer: await page.screenshot({ type: 'jpeg' }) };
  await (await chooser).setFiles(photo);
  await page.getByTestId('PhotoSend').click();
}

const marksOf = (person?: { details: Record<string, string> }) =>
  JSON.parse(person?.details.mobile_onboarding ?? '{}');

test('a beginner adds a first photo and is done with the list', async ({ page, service }) => {
  const priya = service.world.people.find(({ username }) => username.startsWith('priya'));
  if (!priya) throw new Error('Priya is missing');
  priya.details.mobile_onboarding = JSON.stringify({ nfoDoneWithOnboarding: false });
  await openLogin(page);
  await signIn(page, 'priya');

  await page.getByTestId('gettingStarted').click();
  await expect(page.getByTestId('finishTodos')).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Close' })).toBeHidden();
  await choosePhoto(page, () => page.getByTestId('addPhotoTodo').click());
  await page.getByTestId('tiPlaylistName').fill('Our home');
  await page.getByTestId('Confirm').click();
  await expect(page.getByTestId('addPhotoTodo')).toContainText('You added 1 photo');
  await page.getByTestId('finishTodos').click();

  await expect(page.getByText('Our home').first()).toBeVisible();
  await expect(page.getByTestId('gettingStarted')).toBeHidden();
  await expect.poll(() => marksOf(priya).nfoDoneWithOnboarding).toBe(true);
  expect(service.world.playlists.find(({ name }) => name === 'Our home')?.items).toHaveLength(1);
});

test('who joins an album is led to add photos to it and like one, and back', async ({ page, service }) => {
  const { world } = service;
  const maya = world.people.find(({ username }) => username.startsWith('maya'));
  if (!maya) throw new Error('Maya is missing');
  // She has nothing but the invitation; in Germany the lists are off.
  maya.country = 'United States';
  world.frames.length = 0;
  for (const { members } of world.playlists) {
    const index = members.findIndex(({ personId }) => personId === maya.id);
    if (index >= 0) members.splice(index, 1);
  }
  const album = world.playlists.find(({ name }) => name === 'Brooks Family');
  album?.members.push({
    memberId: world.nextId(),
    personId: maya.id,
    email: maya.email,
    accepted: false,
    role: 'member',
  });
  const before = album?.items.length ?? 0;

  await openLogin(page);
  await signIn(page, 'maya');
  await page.getByTestId('accept_playlist_invite').first().click();
  await expect(page.getByText('Album joined!')).toBeVisible();
  await page.getByTestId('sharedPlaylistAddPhotoTodo').click();
  await page.getByTestId('btnAddPhotosAndVideos').click();
  await choosePhoto(page, () => page.getByText('Gallery').click());

  await page.getByTestId('likeTodo').click();
  await expect(page.getByText('Show some love by')).toBeVisible();
  await page.getByTestId('likeButton').click();
  await expect(page.getByTestId('likeLine')).toContainText('by Me');
  await expect(page.getByText('Show some love by')).toBeHidden();
  await page.getByTestId('contentOverlay').getByTestId('navBtnxclose').click();

  await expect(page.getByText("You're all set!")).toBeVisible();
  expect(album?.items).toHaveLength(before + 1);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => marksOf(maya).spInvitedDoneWithOnboarding).toBe(true);
});
