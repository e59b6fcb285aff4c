/*
 * Tests the desk, the service's own start page, which shows the app as a phone inside a frame
 * beside controls for people, pages, language, frames and a TV. The tests press the desk's
 * controls and look for the effect in the phone, in the desk's lists or in the service's world,
 * which they can read and change directly. The last one goes the whole way through the phone's
 * camera: it takes a picture inside the frame and decodes it in the test.
 */
import jsQR from 'jsqr';
import { passOnCommand } from '../service/frames/frameCommands';
import { deviceOf } from '../service/frames/frameDevice';
import { expect, test } from './lumoraTest';

test.use({ viewport: { width: 1280, height: 900 } });

for (const [width, height] of [
  [1366, 650],
  [840, 1000],
  [390, 844],
] as const) {
  test(`at ${width} x ${height} the desk signs in at one press and shows the whole phone`, async ({
    page,
    service,
  }) => {
    await page.setViewportSize({ width, height });
    await page.goto(service.origin);
    await page.getByRole('button', { name: 'Sign in as Hannah' }).click();
    const phone = page.locator('#phone');
    const screen = phone.contentFrame();
    await expect(screen.getByText('This Week').first()).toBeVisible();
    await expect(phone).toBeInViewport({ ratio: 1 });
    // This runs inside the frame, so it gives the phone's own width. It must stay 390 at all three
    // sizes, also where the desk is only 650 high and still has to show the whole phone.
    expect(await screen.locator('body').evaluate(() => innerWidth)).toBe(390);
    await screen.getByTestId('tabMe').click();
    await expect(screen.getByTestId('signOut')).toBeAttached();
  });
}

test('the desk signs one person in after another, chooses their language, opens pages and logs requests', async ({
  page,
  service,
}) => {
  await page.goto(service.origin);
  const phone = page.frameLocator('#phone');
  await page.locator('#sign-in').click();
  await expect(phone.getByText('Living Room').first()).toBeVisible();
  await page.locator('#person').selectOption({ index: 1 });
  await page.locator('#sign-in').click();
  await expect(phone.getByText('Hannah Brooks invited you to Brooks Family')).toBeVisible();
  await page.getByLabel('Page to open').fill('NewPlaylist');
  await page.getByRole('button', { name: 'Open', exact: true }).click();
  await expect(phone.getByPlaceholder('Album name')).toBeVisible();
  // The log must hold a GET of the playlists that was answered with 200; whatever precedes v6 in
  // the path is left open.
  await expect(page.locator('#entries')).toContainText(/ 200 GET \/\S*v6\/playlists/);

  await page.getByRole('combobox', { name: 'Language', exact: true }).selectOption('Deutsch');
  await expect(phone.getByTestId('tabPhotos')).toContainText('Alben');
});

test('the desk turns a frame off and shows the last key that reached it', async ({ page, service }) => {
  await page.goto(service.origin);
  const frame = service.world.frames.find(({ name }) => name === 'Living Room');
  if (!frame) throw new Error('Hannah has no frame in her living room');
  const row = page.locator('#frames li', { hasText: 'Living Room' }).first();
  await row.getByRole('button', { name: 'Turn off' }).click();
  await expect(row).toContainText('online, off');
  expect(deviceOf(service.world, frame).state.power.value).toBe('off');
  // The command goes straight to the service, not through the desk. The frame was turned off just
  // before, so 'on' in the row can only come from this key.
  passOnCommand(service.world, frame, { category: 'remoteControl', data: '{"button":"screenOn"}' });
  await expect(row).toContainText('online, on, sideways, plays all albums, last key: screenOn');
});

test("the phone's camera sees the code of the TV that the desk opens", async ({ page, service }) => {
  await page.goto(service.origin);
  // Waiting begins together with the click; if it began afterwards, the new page could already be
  // open and the event missed.
  const [tv] = await Promise.all([page.context().waitForEvent('page'), page.getByText('Open a TV').click()]);
  await expect(tv.locator('#link')).toContainText('link?token=');
  const film = () =>
    page
      .frameLocator('#phone')
      .locator('body')
      .evaluate(async () => {
        // Browsers let a muted video play without a press by the user.
        const video = Object.assign(document.createElement('video'), { muted: true });
        const stream = await navigator.mediaDevices.getUserMedia({ video: true });
        video.srcObject = stream;
        await video.play();
        await new Promise(resolve => setTimeout(resolve, 500));
        const { videoWidth: width, videoHeight: height } = video;
        const brush = new OffscreenCanvas(width, height).getContext('2d');
        brush?.drawImage(video, 0, 0);
        // Gives the camera back, since the poll below may film several times.
        for (const track of stream.getTracks()) track.stop();
        const pixels = brush?.getImageData(0, 0, width, height).data ?? [];
        // Only plain data passes from the page to the test, so the bytes travel as base64. There
        // are four to a pixel: 640 x 480 would make 1,228,800.
        return {
          width,
          height,
          pixels: btoa(Array.from(pixels, byte => String.fromCharCode(byte)).join('')),
        };
      });
  const readCode = async () => {
    const { width, height, pixels } = await film();
    return jsQR(new Uint8ClampedArray(Buffer.from(pixels, 'base64')), width, height)?.data;
  };
  // A picture without a readable code gives undefined, and the poll films again until the code
  // matches the link on the TV.
  await expect.poll(readCode).toBe(await tv.locator('#link').textContent());
});
