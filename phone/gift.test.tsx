import { setTimeout as wait } from 'node:timers/promises';
import { act, screen } from '@testing-library/react-native/pure';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { gifts } from '../service/gifts/gifts';
import { storedFile } from '../service/upload/storage';
import { device } from './standIns/device';
import { SERVICE_ORIGIN } from './standIns/network';
import {
  allowAccess,
  arriveAt,
  endDuring,
  eventually,
  press,
  reopen,
  runApplication,
  settle,
  signIn,
  startAnew,
  type,
} from './support/application';
import { photo } from './support/picks';

/** The pages of a finished wizard are closed behind the checklist. */
const WIZARD_CLOSES_MS = 500;

const service = runApplication();
const seeded = () => seededIn(service().world, SERVICE_ORIGIN);
const madeFor = (name: string) =>
  service()
    .world.store(gifts)
    .filter(({ recipientName }) => recipientName === name);

const next = async () => void (await press('Next'));

/** The pages of the wizard; the last one makes the gift. */
const wizardFor = (name: string) => [
  async () => {
    await press('tabMe');
    await press('Preload photos for a gift frame');
    await type('tiName', name);
    await next();
  },
  async () => {
    await type('tiEmail', `${name.toLowerCase()}@mail.example`);
    await next();
  },
  async () => {
    await arriveAt('GiftSetupTimezone');
    await next();
  },
  async () => {
    await press('Mother');
    await next();
  },
  async () => {
    await press('Birthday');
    await next();
  },
];

const wizard = wizardFor('Kat');

async function fillWizard(pages = wizard.length) {
  for (const page of wizard.slice(0, pages)) await page();
}

async function turnTo(entry: string | RegExp) {
  await press('tabFrames');
  await press('frameTitle');
  await press(entry);
}

async function openSettings() {
  await turnTo('Living Room');
  await press('Frame Settings');
  await arriveAt('FrameSettings');
}

async function openChecklist() {
  await turnTo(/Kat/);
  await press('Edit');
  await arriveAt('GiftSetupSteps');
}

async function writeGreeting(text: string) {
  if (currentRouteName() !== 'GiftSetupSteps') await openChecklist();
  await press(/^(Add a greeting|Greeting) message/);
  await type('tiGreetMessage', text);
}

async function pickFor(opener: RegExp, picked = photo('Lake.jpg')) {
  device.picks = [await picked];
  await press(opener);
  await allowAccess();
  await press('PhotoSend');
}

async function saveGreeting() {
  await press('Save & Preview');
  await arriveAt('PreviewGreetings');
  await next();
}

const shows = (text: string | RegExp) => eventually(() => screen.getByText(text));

test('a greeting gets its photo although the system takes the screens while it is being saved', async () => {
  await press('Skip');
  await signIn('hannah');
  await fillWizard();
  await arriveAt('GiftSetupSteps');
  const { desk, world } = service();
  await writeGreeting('Good luck');
  // One that has to be made smaller.
  await pickFor(/^Add a photo or video/, photo('Sea.jpg', 5000, 3000));
  desk.addFault({ method: 'POST', path: '/greetings', delay: 5000 });
  await saveGreeting();
  await eventually(() => expect(desk.pendingFaults()).toEqual([]));
  await reopen();
  const photoOf = () => storedFile(world, madeFor('Kat')[0]?.greetings[0]?.imageUploadId ?? '');
  await eventually(() => expect(photoOf()).toBeDefined());
  world.store(gifts).pop();
});

async function goBackFromWizard() {
  for (const _page of ['the busy card', ...wizard]) {
    act(() => frontNavigation.goBack());
    await wait(100);
  }
}

test.each<[string, string, () => Promise<void>]>([
  ['its maker has gone back', 'Ann', goBackFromWizard],
  ['the system has taken the screens', 'Bea', reopen],
])('a gift that is ready after %s leaves the next one its pages and fields', async (_, name, leave) => {
  let letGo = () => {};
  const until = new Promise<void>(resolve => {
    letGo = resolve;
  });
  service().desk.addFault({ method: 'POST', path: '/v3/gifts', until });
  await fillWizard();
  await eventually(() => expect(service().desk.pendingFaults()).toEqual([]));
  await leave();
  const [first, second, ...rest] = wizardFor(name);
  await first?.();
  await second?.();
  letGo();
  await eventually(() => expect(madeFor('Kat')).toHaveLength(1));
  await settle();
  await wait(WIZARD_CLOSES_MS);
  for (const page of rest) await page();
  await arriveAt('GiftSetupSteps');
  expect(madeFor(name)).toMatchObject([{ recipientEmail: `${name.toLowerCase()}@mail.example` }]);
  service().world.store(gifts).splice(-2);
  await startAnew();
});

test('a gift comes about once, with all that was given to it, wherever the application has ended', async () => {
  for (let pages = 1; pages < wizard.length; pages += 1) {
    await fillWizard(pages);
    await startAnew();
  }
  await endDuring(service(), { method: 'POST', path: '/v3/gifts', task: fillWizard });
  expect(madeFor('Kat')).toHaveLength(1);
  await openChecklist();
  await shows('1 of 4 steps completed');
  await startAnew();

  await endDuring(service(), {
    method: 'POST',
    path: '/greetings',
    async task() {
      await writeGreeting('Happy birthday');
      await saveGreeting();
    },
  });
  await endDuring(service(), {
    method: 'POST',
    path: '/storage/uploads',
    async task() {
      await writeGreeting('Happy birthday!');
      await pickFor(/^Add a photo or video/);
      await saveGreeting();
    },
  });
  const [gift] = madeFor('Kat');
  expect(gift?.greetings).toMatchObject([{ message: 'Happy birthday!' }]);
  await openChecklist();
  await shows('2 of 4 steps completed');

  await endDuring(service(), {
    method: 'POST',
    path: '/v3/photos/upload',
    task: () => pickFor(/^Add photos and videos/),
  });
  const content = service().world.playlists.find(({ id }) => id === gift?.playlistId);
  await eventually(() => expect(content?.items).toHaveLength(1));
  await openChecklist();
  await shows('3 of 4 steps completed');

  await endDuring(service(), {
    method: 'POST',
    path: '/contributors',
    async task() {
      await press(/^Invite others to contribute/);
      await type('Invite contributors', 'oliver');
      await press('Invite');
    },
  });
  expect(gift?.helpers).toHaveLength(1);
  await openChecklist();
  await press('Finish');
  await arriveAt('Frames');
  expect(madeFor('Kat')).toHaveLength(1);
});

test('a gift whose code was accepted while the application ended is on its frame, once', async () => {
  const frame = seeded().frame('Living Room');
  const albumsBefore = frame.playlistIds.length;
  await endDuring(service(), {
    method: 'POST',
    path: '/gifts/redeem',
    async task() {
      await openSettings();
      await press('Enter Gift Code');
      for (const [box, character] of [...'XMAS4DAD'].entries()) await type(`tiGiftCode${box}`, character);
      await next();
      await type('tiEmail', 'george.marsh@mail.example');
      await press('Redeem now');
    },
  });
  await eventually(() => expect(frame.playlistIds).toHaveLength(albumsBefore + 1));
  await openSettings();
  await settle();
  expect(screen.queryByText('Enter Gift Code')).toBeNull();
});
