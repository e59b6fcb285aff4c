import type { Page } from '@playwright/test';
import { newFrames } from '../service/desk/desk';
import { deviceOf } from '../service/frames/frameDevice';
import type { Service } from '../service/startService';
import { expect, openLogin, signIn, test } from './lumoraTest';

const pairingPage = (page: Page) => page.frameLocator('iframe');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const backArrow = (page: Page) => page.getByTestId('headerBack').filter({ visible: true });
const pairingEvents = ({ desk }: Service) => desk.requests.filter(({ url }) => url.endsWith('/event'));

async function openSearch(page: Page, username: string, look = '') {
  await page.goto(`${page.url()}${look}`);
  await openLogin(page);
  await signIn(page, username);
  await page.getByTestId('tabFrames').click();
  await button(page, 'Add Frame').click();
  await page.getByTestId('OwnFrame').click();
  await expect(page.getByText(/Searching/)).toBeVisible();
}

test('a new user finds, pairs, names and sets up a frame and sends it a photo', async ({ page, service }) => {
  const { desk, world } = service;
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));
  await openLogin(page);
  await signIn(page, 'maya');
  await page.getByTestId('tabFrames').click();
  await button(page, 'First Frame').click();
  await page.getByTestId('OwnFrame').click();
  await expect(page.getByText(/Searching/)).toBeVisible();
  await expect(page.getByText('Get Help')).toBeHidden();
  await expect(page.getByText('LM10 R9J3 T6')).toBeVisible();
  await expect(page.getByText('Get Help')).toBeVisible();
  await expect.poll(() => pairingEvents(service).length).toBe(3);

  await page.getByTestId('btnPairFrame1').dblclick();
  await expect(pairingPage(page).getByLabel('Serial number')).toHaveValue('LM10R9J3T6');
  await expect(backArrow(page)).toBeDisabled();
  const token = (await page.locator('iframe').getAttribute('src'))?.split('/').at(-2) ?? '';
  desk.addFault({ path: 'v2/frames', status: 500 });
  desk.addFault({ path: 'frames/*/settings', status: 500 });
  await pairingPage(page).getByRole('button', { name: 'Connect' }).click();
  await expect(page.getByRole('heading', { name: 'Connected' })).toBeVisible();

  await expect(page.getByTestId('tiFrameName')).toHaveValue("Maya's Frame");
  expect(desk.pendingFaults()).toEqual([]);
  const frame = world.frames.find(({ serial }) => serial === 'LM10R9J3T6');
  if (!frame) throw new Error('The frame was not paired');
  const settings = () => deviceOf(world, frame).settings.frame;
  await page.getByTestId('tiFrameLocation').fill('Hall');
  await page.getByTestId('Timezone').click();
  await page.getByText('Europe - Berlin').click();
  await page.getByTestId('btnContinue').click();
  await expect(page.getByRole('heading', { name: 'Motion Sensor' })).toBeVisible();
  await button(page, 'Try it').click();
  await page.getByText('Sleep after 5 minutes').click();
  await expect.poll(() => settings().sleepWhenNoMotionDetected).toBe('300');
  desk.addFault({ path: 'command', method: 'POST', status: 500 });
  await page.getByText('Sleep after 2 hours').click();
  await expect(page.getByText('An error has occurred')).toBeVisible();
  await page.getByText('Sleep after 5 minutes').click();
  await page.getByText('Sleep after 1 hour').click();
  await button(page, 'Continue').last().click();
  await button(page, 'Try it').click();
  await page.getByTestId('pkrSleepStartHour').click();
  await page.getByText('21', { exact: true }).click();
  await page.getByTestId('pkrSleepStartMin').click();
  await page.getByText('15', { exact: true }).click();
  await button(page, 'Continue').last().click();

  await expect(page.getByTestId('pairFrameTodo')).toBeVisible();
  expect(frame).toMatchObject({ name: "Maya's Frame", location: 'Hall', timezone: 'Europe/Berlin' });
  await expect.poll(settings).toMatchObject({
    sleepWhenNoMotionDetected: '3600',
    sleepIntervalStartTime: '21:15',
    sleepIntervalEndTime: '06:30',
  });
  expect(token.length).toBeGreaterThan(20);
  expect(JSON.stringify([logged, desk.reports, desk.requests, page.url()])).not.toContain(token);

  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('addPhotoTodo').click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'lake.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByTestId('PhotoSend').click();
  await page.getByTestId('tiPlaylistName').fill('Our home');
  await page.getByTestId('Confirm').click();
  const onFrame = () => world.playlists.filter(({ id }) => frame.playlistIds.includes(id));
  await expect.poll(() => onFrame().flatMap(({ items }) => items).length).toBe(1);
});

for (const look of ['', '?platform=ios']) {
  test(`a frame that is not found is paired by its serial number ${look}`, async ({ page, service }) => {
    const { desk } = service;
    desk.state.foundFrames = [];
    desk.state.wifiName = 'Home Network';
    await openSearch(page, 'katrin', look);
    await expect(page.getByTestId('btnEnterSerialNumber')).toBeVisible();
    await expect(page.getByText('Home Network')).toBeVisible();
    await page.getByTestId('btnEnterSerialNumber').click();
    await expect(pairingPage(page).getByLabel('Serial number')).toHaveValue('');
    await backArrow(page).click();
    await page.getByText(/^Stay/).click();
    await pairingPage(page).getByLabel('Serial number').fill('LM15ABCDEF');
    await pairingPage(page).getByRole('button', { name: 'Connect' }).click();

    await expect(page.getByTestId('tiFrameName')).toBeVisible();
    await expect(page.getByTestId('btnEnterSerialNumber')).toHaveCount(0);
    await page.context().setOffline(true);
    await expect(async () => {
      await page.getByTestId('btnContinue').click();
      await expect(page.getByText('No Internet Connection').filter({ visible: true })).toBeVisible({
        timeout: 1000,
      });
    }).toPass();
    await page.context().setOffline(false);
    await expect(page.getByText('No Internet Connection')).toHaveCount(0);

    desk.addFault({ path: 'command', method: 'POST', status: 500 });
    await page.getByTestId('btnContinue').click();
    await expect(page.getByText(/could not save/)).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Activity Sensor' })).toBeVisible();
    await button(page, 'Not now').click();
    await expect(page.getByRole('heading', { name: 'Sleep Schedule' })).toBeVisible();
    await button(page, 'Not now').click();
    await expect(page.getByTestId('tabFrames')).toBeVisible();
  });

  test(`a pairing that fails leads back to the frame that was found ${look}`, async ({ page, service }) => {
    service.desk.state.foundFrames = newFrames.slice(0, 1);
    await openSearch(page, 'katrin', look);
    await expect(page.getByTestId('btnPairThisFrame')).toBeVisible();
    await page.getByTestId('btnPairThisFrame').click();
    await pairingPage(page).getByRole('button', { name: 'Simulate a failure' }).click();
    await backArrow(page).click();
    await page.getByText(/^Stop/).click();
    await expect(page.locator('iframe')).toHaveCount(0);

    await page.getByTestId('btnPairThisFrame').click();
    await pairingPage(page).getByRole('button', { name: 'End the session' }).click();
    await expect(page.getByText(/unable to/i)).toBeVisible();
    await expect(page.getByText('LM15 N4V7 X2')).toBeVisible();
    expect(pairingEvents(service)).toHaveLength(1);
  });
}
