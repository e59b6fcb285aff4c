/*
 * Follows the hint at an album's sharing button: it appears on opening, its showing is noted in
 * the person's details, and `sharePrompt` brings it back despite that note. Both openings are sent
 * from the service's desk instead of being tapped.
 */
import { findPerson } from '../service/world/findRecords';
import { seedPlaylist } from '../service/world/seedRecords';
import { expect, openLogin, signIn, test } from './lumoraTest';

test('the hint at sharing comes once, and again when a link asks for it', async ({ page, service }) => {
  // Without a getting-started list the older hints are on.
  const katrin = findPerson(service.world, 'katrin');
  if (!katrin) throw new Error('Nobody to sign in as');
  const { id: playlistId } = seedPlaylist(service.world, katrin, 'New', []);
  await openLogin(page);
  await signIn(page, 'katrin');
  await page.getByTestId('tabPhotos').waitFor();
  const hint = page.getByText(/Invite your family and friends here|Familie und Freunde ein/);
  const open = (params: object) =>
    service.desk.send('page', { name: 'PlaylistContent', params: { playlistId, ...params } });

  open({});
  await expect(hint).toBeVisible();
  await page.mouse.click(200, 600);
  await expect(hint).toHaveCount(0);
  await expect.poll(() => katrin.details).toHaveProperty('share_playlist_onboarding');

  await page.getByTestId('headerBack').click();
  // The album must have closed before it is opened again, or the hint could not be told from one
  // on the old page.
  await expect(page.getByTestId('btnPlaylistMembers')).toHaveCount(0);
  open({ sharePrompt: true });
  await expect(hint).toBeVisible();
});
