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

/** Answers the picker that `press` opens with this many photos, and sends them. */
export async function choosePhotos(page: Page, press: () => Promise<void>, count = 1) {
  const chooser = page.waitForEvent('filechooser');
  await press();
  const buffer = await page.screenshot({ type: 'jpeg' });
  const photos = Array.from({ length: count }, (_, index) => ({
    name: `lake${index}.jpg`,
    mimeType: 'image/jpeg',
    buffer,
  }));
  await (await chooser).setFiles(photos);
  await page.getByTestId('PhotoSend').click();
}
