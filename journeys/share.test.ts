/*
 * Opens the app with `share` in its address and checks what it does with files or people it cannot
 * take straight away. The first test runs for each look and follows files from the chooser through
 * captions, album choice and a refused upload into the service's records, which are compared with
 * the names sent. The other two stop earlier, at a notice on screen for someone without an account
 * or with unaccepted terms.
 */
import sharp from 'sharp';
import { expect, openLogin, quit, signIn, test } from './lumoraTest';
import { arrive, button, looks, sees } from './people';
import { seededIn } from './routes/seeded';

for (const look of looks) {
  test(`${look}: of twelve shared files ten arrive, each once, although one is refused at first`, async ({
    page,
    service,
  }) => {
    const buffer = await sharp({ create: { width: 80, height: 60, channels: 3, background: 'teal' } })
      .jpeg()
      .toBuffer();
    // One JPEG buffer serves for all twelve, so only the names 0.jpg to 11.jpg tell the files
    // apart later.
    const files = Array.from({ length: 12 }, (_, index) => ({
      name: `${index}.jpg`,
      mimeType: 'image/jpeg',
      buffer,
    }));
    await arrive(page, service, 'hannah', look);
    await quit(page);
    await page.goto(`${service.origin}/app/?platform=${look}&share`);
    // The wait starts before the click, because a chooser opened during the click would be missed
    // by a later wait.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Choose files').click();
    await (await chooser).setFiles(files);
    await sees(page, 'You cannot send more contents, max: 10');
    await page.getByTestId('tiCaption1').fill('At the lake');
    await button(page, 'Next').click();
    await expect(button(page, 'Send')).toBeDisabled();
    await page.getByRole('checkbox', { name: 'Empty for Now' }).click();
    await sees(page, '1 Album Selected');
    service.desk.addFault({ path: '/v3/photos/upload', status: 400 });
    await button(page, 'Send').click();
    await button(page, 'Retry').click();
    await expect(page.getByTestId('tabPhotos')).toBeVisible();

    const { items } = seededIn(service.world, service.origin).playlist('Empty for Now');
    const pictures = items.map(({ pictureId }) => service.world.pictures.get(pictureId));
    // A picture sent twice by the retry would lengthen this list and a lost one would shorten it.
    // Sorting as text is enough, since 0.jpg to 9.jpg have one digit each.
    expect(pictures.map(picture => picture?.filename).sort()).toEqual(
      files.slice(0, 10).map(({ name }) => name),
    );
    expect(pictures.find(picture => picture?.filename === '1.jpg')?.caption).toBe('At the lake');
  });
}

test('a share without an account says so and ends', async ({ page, service }) => {
  await page.goto(`${service.origin}/app/?share`);
  await sees(page, 'No Lumora Account');
  await button(page, 'OK').click();
  await sees(page, 'Skip');
});

test('a share waits for the new terms to be accepted', async ({ page, service }) => {
  await openLogin(page);
  await signIn(page, 'victor');
  await expect(page.getByTestId('btnConfirm')).toBeVisible();
  // Leaving while the confirm button is still waiting keeps victor signed in with the terms
  // unaccepted.
  await quit(page);
  await page.goto(`${service.origin}/app/?share`);
  await sees(page, 'Please open the Lumora app and accept the Terms of Service before you share photos.');
});
