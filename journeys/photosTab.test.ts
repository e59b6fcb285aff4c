/*
 * Follows the list of albums through its changes: deleting, renaming, answering an invitation,
 * starting to send without anyone to send to, and returning from an album. The expectations are
 * about what the list shows afterwards. Where a journey needs an unusual person or a failing
 * request, that is arranged in the service before the step that meets it.
 */
import { findPerson } from '../service/world/findRecords';
import { seedPlaylist } from '../service/world/seedRecords';
import { expect, openLogin, signIn, test } from './lumoraTest';
import { pressUntil } from './people';

test('an album is deleted from its card, an older one is renamed', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  const album = page.getByRole('button', { name: 'Empty for Now', exact: true });
  // Waits until the list is drawn before scrolling in it.
  await expect(page.getByRole('button', { name: 'Living Room', exact: true })).toBeVisible();
  await album.scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Empty for Now: More' }).click();
  await page.getByTestId('DeletePlaylist').click();
  await page.getByText('Delete', { exact: true }).click();
  await expect(page.getByText('Album deleted.')).toBeVisible();
  await expect(album).toHaveCount(0);

  await page.getByTestId('playlistTag-legacy').click();
  await page.getByRole('button', { name: 'Family Archive: More' }).click();
  await page.getByTestId('RenameAlbum').click();
  // Cancelling must close the dialog and change nothing. The next step finds the album by its old
  // name, which would fail if it had been renamed.
  await page.getByTestId('dlgCancel').click();
  await expect(page.getByTestId('tiName')).toHaveCount(0);
  await page.getByRole('button', { name: 'Family Archive: More' }).click();
  await page.getByTestId('RenameAlbum').click();
  await page.getByTestId('tiName').fill('Attic');
  await page.getByText('Submit').click();
  await expect(page.getByRole('button', { name: 'Attic', exact: true })).toBeVisible();
});

test('an accepted invitation becomes a shared album', async ({ page, service }) => {
  await openLogin(page);
  await signIn(page, 'daniel');
  await expect(page.getByText('Hannah Brooks invited you to Brooks Family')).toBeVisible();
  // The first attempt to accept fails with a 500. The invitation has to survive that, because the
  // same button is pressed again below.
  service.desk.addFault({ path: 'playlists/invites', method: 'POST', status: 500 });
  await page.getByTestId('btnaccept_playlist_invite').click();
  await expect(page.getByText("We're sorry. An error has occurred.")).toBeVisible();
  await pressUntil(
    () => page.getByTestId('btnaccept_playlist_invite').click({ timeout: 2000 }),
    () => expect(page.getByTestId('PlaylistInvite')).toHaveCount(0, { timeout: 3000 }),
  );
  // A guide for newcomers may lie over the album by now.
  await expect(page.getByLabel('Brooks Family', { exact: true }).first()).toBeAttached();
});

test('a declined invitation leaves the list once the question is answered', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'daniel');
  await page.getByTestId('btnreject_playlist_invite').click();
  await expect(page.getByText('Decline album?')).toBeVisible();
  // Pressing reject only raises the question; it is this answer that takes the invitation off the
  // list.
  await page.getByTestId('decline').click();
  await expect(page.getByTestId('PlaylistInvite')).toHaveCount(0);
  await expect(page.getByLabel('Brooks Family', { exact: true })).toHaveCount(0);
});

test('somebody without a frame or a friend is told so before choosing photos', async ({ page, service }) => {
  // The record is changed before the sign-in, so the application already loads Maya with her new
  // country and playlist.
  const maya = findPerson(service.world, 'maya');
  if (!maya) throw new Error('Nobody to sign in as');
  // There the getting-started lists are off, and the plus button with them.
  maya.country = 'Germany';
  // A playlist of favourites with nothing in it exists, and the empty page is still expected.
  seedPlaylist(service.world, maya, 'Favourites', [], { type: 'favourite' });
  await openLogin(page);
  await signIn(page, 'maya');
  await page.getByTestId('emptyPage-all').getByRole('button').click();
  // Nothing happens while frames and friends are still being loaded.
  await pressUntil(
    () => page.getByTestId('Photos').click({ timeout: 3000 }),
    () => page.getByText('Send Photos?').waitFor({ timeout: 3000 }),
  );
  await page.getByText('Cancel', { exact: true }).click();
  await expect(page.getByText('Send Photos?')).toHaveCount(0);
});

test('the list of albums is where it was when an album is left', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'hannah');
  const album = page.getByRole('button', { name: 'Thirty Years of Us', exact: true });
  // Scrolling first gives the list a position that it could lose.
  await album.scrollIntoViewIfNeeded();
  await album.click();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await expect(album).toBeInViewport();
  // Seeing the album again would prove little on a screen that held both names, so Living Room has
  // to be out of view as well.
  await expect(page.getByRole('button', { name: 'Living Room', exact: true })).not.toBeInViewport();
});
