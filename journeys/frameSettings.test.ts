import type { Page } from '@playwright/test';
import { deviceOf } from '../service/frames/frameDevice';
import type { Service } from '../service/startService';
import { expect, openLogin, signIn, test } from './lumoraTest';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const sentChanges = ({ desk }: Service) =>
  desk.requests.filter(({ method, url }) => method === 'POST' && /\/(command|settings)$/.test(url));

function sunroom({ world }: Service) {
  const frame = world.frames.find(({ name }) => name === 'Sunroom');
  if (!frame) throw new Error('There is no such frame');
  return { frame, settings: deviceOf(world, frame).settings };
}

async function openFrames(page: Page, username: string, look = '') {
  await page.goto(`${page.url()}${look}`);
  await openLogin(page);
  await signIn(page, username);
  await page.getByTestId('tabFrames').click();
}

async function openSettings(page: Page, username: string, look = '', name = 'Sunroom') {
  await openFrames(page, username, look);
  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: name }).click();
  await button(page, 'Frame Settings').click();
  await expect(page.getByTestId('frameSettings')).toBeVisible();
}

async function choose(page: Page, picker: string, option: string) {
  await page.getByTestId(picker).click();
  await page.getByRole('radio', { name: option }).click();
}

for (const [username, look] of [
  ['elena', ''],
  ['sam', '?platform=ios'],
] as const) {
  test(`${username}'s settings arrive at the frame, and a refused one can be chosen again`, async ({
    page,
    service,
  }) => {
    const { frame, settings } = sunroom(service);
    settings.slideshow.displayDuration = '20';
    await openSettings(page, username, look);
    await expect(page.getByTestId('displayDuration')).toHaveText(/20 second/);
    await expect(page.getByText('Enter Gift Code')).toHaveCount(username === 'elena' ? 1 : 0);
    await expect(button(page, 'Remove Frame')).toHaveCount(username === 'elena' ? 1 : 0);

    service.desk.addFault({ path: 'command', status: 500 });
    await choose(page, 'displayDuration', '1 hour intervals');
    await expect(page.getByText('An error has occurred')).toBeVisible();
    await expect(page.getByTestId('displayDuration')).toHaveText(/20 second/);
    expect(sentChanges(service)).toHaveLength(1);
    await choose(page, 'displayDuration', '1 hour intervals');
    await expect(page.getByText('Settings changed.')).toBeVisible();
    await expect.poll(() => settings.slideshow.displayDuration).toBe('3600');

    await page.getByRole('switch', { name: 'Clock' }).click();
    await choose(page, 'clockSlideshow', '24 hour display mode');
    await choose(page, 'sleepIntervalEndTimeHour', '08');
    await page.getByRole('slider', { name: 'Brightness' }).press('End');
    await expect
      .poll(() => settings)
      .toMatchObject({
        slideshow: { clockSlideshow: 'enabled24' },
        frame: { sleepIntervalEndTime: '08:30', brightness: 100 },
      });

    await page.getByTestId('tiname').fill('');
    await page.getByTestId('tilocation').fill('');
    await page.getByTestId('headerBack').click();
    await expect(page.getByText('Frame name is required.')).toBeVisible();
    await expect.poll(() => frame).toMatchObject({ name: 'Sunroom', location: '' });
    await expect(page.getByText('An error has occurred')).toHaveCount(0);
    service.desk.addFault({ path: 'settings', method: 'POST', status: 400 });
    await page.getByTestId('tiname').fill('Patio');
    await expect(page.getByText('An error has occurred')).toBeVisible();
    await page.getByTestId('tiname').fill(' Porch ');
    await expect.poll(() => frame.name).toBe('Porch');
    await page.getByTestId('headerBack').click();
    await expect(page.getByTestId('frameSettings')).toHaveCount(0);
    await expect(page.getByText('Porch').first()).toBeVisible();
  });
}

/** Whether a press would reach the middle of the control in the very drawing in which the list opens or closes. */
const isInReach = (page: Page, control: string, moment: 'opens' | 'closes') =>
  page.evaluate(
    ([selector, isOpening]) =>
      new Promise<boolean>(resolve => {
        new MutationObserver((_, observer) => {
          if (!!document.querySelector('[role=radio]') !== isOpening) return;
          observer.disconnect();
          const element = document.querySelector(selector);
          const { x = 0, y = 0, width = 0, height = 0 } = element?.getBoundingClientRect() ?? {};
          resolve(!!element?.contains(document.elementFromPoint(x + width / 2, y + height / 2)));
        }).observe(document.body, { childList: true, subtree: true });
      }),
    [control, moment === 'opens'] as const,
  );

test('the second tap of a double tap presses neither the list that the first has opened nor what lies beneath', async ({
  page,
}) => {
  await openSettings(page, 'elena');
  const option = page.getByRole('radio', { name: '20 second intervals' });
  const optionInReach = isInReach(page, '[role=radio]', 'opens');
  await page.getByTestId('displayDuration').click();
  expect(await optionInReach).toBe(false);
  const pageInReach = isInReach(page, '[data-testid=displayDuration]', 'closes');
  await option.click();
  expect(await pageInReach).toBe(false);
  await page.getByTestId('displayDuration').click();
  await expect(option).toBeChecked();
});

test('a plain member is not offered the settings', async ({ page }) => {
  await openFrames(page, 'ruth');
  await expect(page.getByTestId('framePicture')).toBeVisible();
  await expect(button(page, 'Frame Settings')).toHaveCount(0);
});

test('removing a frame takes the password, which Cancel forgets', async ({ page, service }) => {
  const { frame } = sunroom(service);
  const password = page.getByRole('dialog').getByTestId('tiPassword');
  await openSettings(page, 'elena');
  await page.getByTestId('tiname').fill('');
  await button(page, 'Remove Frame').click();
  await password.fill('lumora123');
  await button(page, 'Cancel').click();
  await expect(password).toHaveCount(0);
  await expect(async () => {
    await button(page, 'Remove Frame').click({ timeout: 1000 });
    await expect(password).toHaveValue('', { timeout: 1000 });
  }).toPass();
  await expect(button(page, 'Remove')).toBeDisabled();

  await password.fill('wrong');
  await button(page, 'Remove').click();
  await expect(page.getByText('Invalid Password').last()).toBeVisible();
  await password.fill('lumora123');
  await button(page, 'Remove').click();
  await expect(page.getByText('Sunroom removed.').first()).toBeVisible();
  await expect(page.getByTestId('tabFrames')).toBeVisible();
  expect(service.world.frames).not.toContain(frame);
  expect(JSON.stringify([service.desk.reports, service.desk.requests])).not.toContain('lumora123');
});

test('the speaker model has the music section, and a frame with a gift takes no gift code', async ({
  page,
}) => {
  await openSettings(page, 'george', '', 'Music Room');
  await page.getByText('GET SPOTIFY FREE').scrollIntoViewIfNeeded();
  await page.getByText('Enter Gift Code').click();
  await expect(page.getByTestId('frameSettings')).toBeHidden();
  await page.getByTestId('headerBack').filter({ visible: true }).click();
  await expect(page.getByTestId('frameSettings')).toBeVisible();
  await page.getByTestId('headerBack').filter({ visible: true }).click();

  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: 'Hallway' }).click();
  await button(page, 'Frame Settings').click();
  await expect(page.getByTestId('tiname')).toHaveValue('Hallway');
  await expect(page.getByText('Enter Gift Code')).toHaveCount(0);
  await expect(page.getByText('GET SPOTIFY FREE')).toHaveCount(0);
});

test('without a connection a switch goes back, and name and removal are closed', async ({ page }) => {
  const shuffle = page.getByRole('switch', { name: 'Shuffle' });
  await openSettings(page, 'elena');
  await page.context().setOffline(true);
  await expect(page.getByTestId('tiname')).not.toBeEditable();
  await expect(button(page, 'Remove Frame')).toBeDisabled();
  await shuffle.click();
  await expect(page.getByText('An error has occurred')).toBeVisible();
  await expect(shuffle).not.toBeChecked();
});
