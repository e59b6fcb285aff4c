import { expect, openLogin, signIn, test } from './lumoraTest';
import { choosePhotos, INVITED, marksOf, signUp } from './newcomer';
import { button, openRoute, sees } from './people';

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
  // The rows that need the album wait for it.
  service.desk.addFault({ path: '/v6/playlists', delay: 3000, times: 3 });
  await page.getByTestId('btnaccept_playlist_invite').first().click();
  await expect(page.getByTestId('joinPlaylistTodo')).toContainText('Album joined');
  await page.getByTestId('sharedPlaylistAddPhotoTodo').click();
  await page.getByTestId('btnAddPhotosAndVideos').click();
  await choosePhotos(page, () => page.getByText('Gallery').click());

  await page.getByTestId('likeTodo').click();
  await expect(page.getByText('Show some love by')).toBeVisible();
  await page.getByTestId('likeButton').click();
  await expect(page.getByTestId('likeLine')).toContainText('by Me');
  await expect(page.getByText('Show some love by')).toBeHidden();
  await page.getByTestId('contentOverlay').getByTestId('navBtnxclose').click();

  await expect(page.getByText('3 of 4 steps completed')).toBeVisible();
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(page.getByTestId('finishTodos')).toBeEnabled();
  expect(marksOf(maya).spInvitedDoneWithOnboarding).not.toBe(true);
  await expect.poll(() => album?.items.length).toBe(before + 2);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => marksOf(maya).spInvitedDoneWithOnboarding).toBe(true);
});

test('the join row leads to the invitations, and an acceptance back to the list', async ({
  page,
  service,
}) => {
  await signUp(page, service, 'android', INVITED);
  await page.getByTestId('decideLater').click();
  await expect(page.getByTestId('tabPhotos')).toBeVisible();
  await openRoute(page, service, 'MobileOnboardingDialog', { onboardingType: 'sp_invited_onboarding' });
  await page.getByTestId('joinPlaylistTodo').click();
  for (const place of ['1/3', '2/3']) {
    await sees(page, `Invitations ${place}`);
    await page.touchscreen.tap(350, 400);
  }
  await sees(page, 'Invitations 3/3');
  await button(page, 'Accept').click();
  await sees(page, 'Invitations 2/2');
  await page.getByTestId('decideLater').click();
  await expect(page.getByTestId('joinPlaylistTodo')).toContainText('Album joined');
  await sees(page, '1 of 4 steps completed');
});
