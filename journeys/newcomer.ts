import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { expect, openLogin } from './lumoraTest';
import type { Look } from './people';

/** Invitations to a frame, an album and a gift wait for this address. */
export const INVITED = 'june.marsh@mail.example';

/** Creates June's account on a phone of this look, and returns her record once the service has one. */
export async function signUp(page: Page, service: Service, look: Look, email = 'june@mail.example') {
  await page.goto(`${service.origin}/app/?platform=${look}`);
  await openLogin(page);
  await page.getByTestId('createMyAccount').click();
  await page.getByTestId('tiFirstName').fill('June');
  await page.getByTestId('tiLastName').fill('Marsh');
  await page.getByTestId('tiEmail').fill(email);
  await page.getByTestId('continue').click();
  await expect(page.getByTestId('country')).toBeVisible();
  await page.getByTestId('tiUsername').last().fill('june.marsh');
  await page.getByTestId('tiPassword').last().fill('secret12');
  await page.getByTestId('country').click();
  await expect(page.getByTestId('country')).toContainText('United States');
  await page.getByTestId('createMyAccount').last().click();
  await expect(page.getByTestId('country')).toBeHidden();
  const june = service.world.people.find(person => person.email === email);
  if (!june) throw new Error('June has no account');
  return june;
}

/** The getting-started flags that the service holds. */
export const marksOf = (person?: { details: Record<string, string> }) =>
  JSON.parse(person?.details.mobile_onboarding ?? '{}');

const clip = join(__dirname, '../service/fixtures/clip-2s.mp4');

/** Answers the picker that `press` opens with two photos and perhaps a video, and sends them. */
export async function choosePhotos(page: Page, press: () => Promise<void>, { hasVideo = false } = {}) {
  const chooser = page.waitForEvent('filechooser');
  await press();
  const buffer = await page.screenshot({ type: 'jpeg' });
  const files = ['lake.jpg', 'hills.jpg'].map(name => ({ name, mimeType: 'image/jpeg', buffer }));
  if (hasVideo) files.push({ name: 'waves.mp4', mimeType: 'video/mp4', buffer: await readFile(clip) });
  await (await chooser).setFiles(files);
  await page.getByTestId('PhotoSend').click();
}
