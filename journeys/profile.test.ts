/*
 * Changes everything a person can edit about themselves, the avatar in one journey and name,
 * country, email and password in the other, on each look. Every change is checked twice where
 * possible, on the page and in the person's record, which the test shares with the service.
 * Failures are arranged just before the request they hit, and the steps after them rely on the
 * state they leave. The password comes last because it ends with signing out and in again.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { signedUrl } from '../service/media/mediaUrls';
import { expect, signIn, test } from './lumoraTest';
import { button, expectText, goBack, looks, openMeTab, SORRY } from './meTab';
import { loseResponse } from './people';

/** Blue, with a red and a green quarter at the bottom of its right half. */
const picture = () =>
  sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="800">
<rect width="1600" height="800" fill="#00f"/>
<rect x="1200" y="400" width="200" height="400" fill="#f00"/><rect x="1400" y="400" width="200" height="400" fill="#0f0"/></svg>`),
  )
    .png()
    .toBuffer();

async function choosePicture(page: Page) {
  // Listening starts before the press, as the event could otherwise pass unheard. The function
  // returns once the page for framing the picture is open.
  const files = page.waitForEvent('filechooser');
  await page.getByTestId('Photos').click();
  await (await files).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await picture() });
  await expectText(page, 'Adjust the Photo');
}

async function drag(page: Page, from: [number, number], to: [number, number]) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps: 8 });
  await page.mouse.up();
}

for (const look of looks) {
  test(`${look}: the part of a picture that was framed becomes the avatar`, async ({ page, service }) => {
    const person = await openMeTab(page, service, look, 'daniel');
    await button(page, 'Your profile').click();
    await page.getByTestId('camera').click();
    await choosePicture(page);
    // Over twice as large, and then as far as it goes towards the lower right corner.
    await page.getByTestId('avatarCropper').hover();
    await page.keyboard.down('Control');
    // Each turn of the wheel with Control held enlarges the picture.
    for (const _notch of [1, 2]) await page.mouse.wheel(0, -400);
    await page.keyboard.up('Control');
    // Each stroke pulls the picture 350 pixels left and 340 up, which brings its lower right part
    // into the frame.
    for (const _stroke of [1, 2, 3]) await drag(page, [370, 600], [20, 260]);
    await button(page, 'Done').click();
    await expectText(page, 'Preparing...');
    await expectText(page, 'Your profile picture has been updated');

    const stored = await page.request.get(signedUrl(service.origin, person.avatarKey ?? ''));
    // Decodes the stored file into plain bytes, row by row, with the number of channels per pixel
    // given in info.
    const { data, info } = await sharp(await stored.body())
      .raw()
      .toBuffer({ resolveWithObject: true });
    const side = look === 'ios' ? 125 : 250;
    expect([info.width, info.height]).toEqual([side, side]);
    // Takes a place as fractions of the side and names the channels above 128 there. With a side
    // of 250 and 3 channels, the middle is pixel 125 * 250 + 125 = 31375, so its bytes start at
    // 94125.
    const colourAt = (x: number, y: number) => {
      const start = (Math.round(y * side) * side + Math.round(x * side)) * info.channels;
      return ['red', 'green', 'blue'].filter((_, channel) => (data[start + channel] ?? 0) > 128).join();
    };
    // In a square of w source pixels at the lower right corner, red meets green at 1 - 200 / w of
    // the width. For w = 360 that is 0.44, between the red point at 0.38 and the green one at 0.5.
    // Without enlargement w would be 800 and the upper left point blue.
    expect([colourAt(0.05, 0.05), colourAt(0.38, 0.9), colourAt(0.5, 0.5), colourAt(0.95, 0.05)]).toEqual([
      'red',
      'red',
      'green',
      'green',
    ]);

    await page.getByTestId('edit').click();
    await button(page, 'Delete').click();
    await page.getByRole('dialog').last().getByRole('button', { name: 'Delete' }).click();
    await expect(page.getByTestId('camera')).toBeVisible();
    expect(person.avatarKey).toBeUndefined();

    // A 204 is a success in HTTP, yet here the upload has to be reported as failed and the person
    // must stay without an avatar.
    service.desk.addFault({ path: '/storage/uploads', status: 204 });
    await page.getByTestId('camera').click();
    await choosePicture(page);
    await button(page, 'Done').click();
    await expectText(page, 'Upload Failed.');
    expect(person.avatarKey).toBeUndefined();
  });

  test(`${look}: name, country and login details are changed`, async ({ page, service, context }) => {
    const hannah = await openMeTab(page, service, look);
    await button(page, 'Your profile').click();
    await page.getByTestId('profileName').click();
    await page.getByTestId('tiFirstName').fill('John.Doe');
    await expectText(page, 'First name cannot contain a URL.');
    // Outer spaces go and inner runs shrink to one, on the page as in the record.
    await page.getByTestId('tiFirstName').fill('  Anna   Maria ');
    await button(page, 'Save').click();
    await expectText(page, 'Your name has been updated');
    await expect(page.getByTestId('profileName')).toContainText('Anna Maria');
    expect(hannah.firstName).toBe('Anna Maria');

    const location = page.getByTestId('setting-location');
    async function chooseHolland() {
      await location.click();
      await expectText(page, 'Current Location');
      // The search knows a country by another name than the one it lists.
      await page.getByRole('textbox', { name: 'Location' }).fill('holland');
      await page.getByRole('radio', { name: 'Netherlands' }).click();
    }
    // The first choice is refused, and the page must return to the old country. The second choice
    // then goes through.
    service.desk.addFault({ path: '/v1/auth/settings', method: 'PUT', status: 500 });
    await chooseHolland();
    await expectText(page, SORRY);
    await expect(location).toContainText('United States');
    await chooseHolland();
    await expect.poll(() => hannah.country).toBe('Netherlands');

    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await page.getByTestId('copyAddress').click();
    await expect(page.getByTestId('emailCopied')).toHaveCSS('opacity', '1');
    expect(await page.evaluate('navigator.clipboard.readText()')).toBe(hannah.username);

    await button(page, /^Contact email/i).click();
    async function changeEmail(address: string) {
      await page.getByRole('textbox', { name: 'Enter new email address' }).fill(address);
      await page.getByRole('textbox', { name: 'Confirm new email address' }).fill(address);
      await page.keyboard.press('Enter');
    }
    await changeEmail(service.world.people[1]?.email ?? '');
    await expectText(page, 'Email address is already in use');
    // The address is stored, but the page never hears of it. Saving the same address again must
    // then succeed and not be turned down as already in use.
    await page.route('**/auth/settings', loseResponse, { times: 1 });
    await changeEmail(' anna@mail.example');
    await expectText(page, 'No Internet Connection');
    // No poll is needed: the service had answered before the request was aborted.
    expect(hannah.email).toBe('anna@mail.example');
    await page.getByTestId('saveEmail').click();
    await expectText(page, 'Email has been Successfully Changed');
    await expect(button(page, /^Contact email/i)).toContainText('anna@mail.example');

    await button(page, 'Password').click();
    const confirmation = page.getByLabel('Confirm New Password');
    await page.getByLabel('New Password', { exact: true }).fill('sunflower 9');
    // Five characters, one short of the minimum.
    await confirmation.fill('sunfl');
    await expectText(page, 'Password must be at least 6 characters.');
    await confirmation.fill('sunflower 9');
    await page.getByTestId('savePassword').click();
    await expectText(page, 'Password has been successfully updated');
    await goBack(page);
    await expect(button(page, 'Get discounted prints')).toBeHidden();
    await page.getByTestId('signOut').click();
    await page.getByTestId('logout').click();
    // Signing in with the new password shows that the service really took it.
    await signIn(page, 'hannah', 'sunflower 9');
    await expect(page.getByTestId('tabMe')).toBeVisible();
    // The password must not appear in what the desk recorded. Looking for its first word alone
    // also finds it where the space was encoded.
    expect(JSON.stringify([service.desk.requests, service.desk.reports])).not.toContain('sunflower');
  });
}
