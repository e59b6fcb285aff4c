import type { Page } from '@playwright/test';
import { getLanguages } from '@/i18n/languageList';
import type { RouteName } from '@/navigation/routeParams';
import type { Service } from '../service/startService';
import { expect, signIn, test } from './lumoraTest';
import { openRoute } from './people';
import { faultsOfScreen, watchPage } from './routes/pageWatch';
import { actionsBefore, fittingParams, signedInRouteNames, signedOutRouteNames } from './routes/routesToOpen';
import { seededIn } from './routes/seeded';

/** The README tells what these do. */
const {
  SCREENS_TO,
  SCREENS_LOOK = 'android',
  SCREENS_LANGUAGE = 'en-US',
  SCREENS_SIZE = '390x844',
  SCREENS_TEXT = 'normal',
  SCREENS_ONLY = '',
} = process.env;
const offered = getLanguages(true);
if (!offered.some(({ code }) => SCREENS_LANGUAGE.startsWith(code))) {
  const codes = offered.map(({ code }) => code).join(', ');
  throw new Error(`SCREENS_LANGUAGE=${SCREENS_LANGUAGE}: the application is offered in ${codes}`);
}
const [width = 390, height = 844] = SCREENS_SIZE.split('x').map(Number);

const ROUTES_A_TEST = 25;

test.use({ viewport: { width, height }, deviceScaleFactor: 1 });

const chosen = (names: RouteName[]) => names.filter(name => new RegExp(SCREENS_ONLY).test(name));

async function startAtLogin(page: Page, service: Service) {
  const phone = `bars&platform=${SCREENS_LOOK}&language=${SCREENS_LANGUAGE}&text=${SCREENS_TEXT}`;
  await page.goto(`${service.origin}/app/?${phone}`);
  await page.getByTestId('skip').click();
  await expect(page.getByTestId('login')).toBeVisible();
}

async function visitAll(page: Page, service: Service, names: RouteName[]) {
  const watch = await watchPage(page);
  const faults: string[] = [];
  for (const name of names) {
    const actions = actionsBefore(name, service.world, service.origin);
    for (const action of actions) service.desk.send('action', action);
    if (actions.length > 0) await watch.untilQuiet();
    await openRoute(page, service, name, fittingParams(name, service.world, service.origin));
    const hasOpened = await watch.sees(name);
    await watch.untilQuiet();
    if (SCREENS_TO) await page.screenshot({ path: `${SCREENS_TO}/${name}.png` });
    const found = [
      ...(hasOpened ? [] : ['did not open']),
      ...(await faultsOfScreen(page)),
      ...watch.takeErrors(),
    ];
    faults.push(...found.map(fault => `${name}: ${fault}`));
  }
  expect(faults).toEqual([]);
}

const signedOut = chosen(signedOutRouteNames);
if (signedOut.length > 0) {
  test('the screens of a signed-out user open without a fault', async ({ page, service }) => {
    await startAtLogin(page, service);
    await visitAll(page, service, signedOut);
  });
}

const signedIn = chosen(signedInRouteNames);
for (let first = 0; first < signedIn.length; first += ROUTES_A_TEST) {
  const names = signedIn.slice(first, first + ROUTES_A_TEST);
  test(`the screens from ${names[0]} to ${names.at(-1)} open without a fault`, async ({ page, service }) => {
    test.slow();
    // The account's language takes the place of the phone's.
    seededIn(service.world, service.origin).person('hannah').locale = SCREENS_LANGUAGE.replace('-', '_');
    await startAtLogin(page, service);
    await signIn(page, 'hannah');
    // The pages of a frame expect the frames to be loaded, and its members show only for the chosen one.
    await page.getByTestId('tabFrames').click();
    await page.getByTestId('frameTitle').click();
    await page.getByTestId('frameRow').filter({ hasText: "Ruth's Bedroom" }).click();
    await openRoute(page, service, 'Photos');
    await visitAll(page, service, names);
  });
}
