import { fireEvent, screen } from '@testing-library/react-native/pure';
import dayjs from 'dayjs';
import { hostedEvents } from '../service/events/hostedEvents';
import { device } from './standIns/device';
import {
  allowAccess,
  arriveAt,
  endDuring,
  eventually,
  press,
  runApplication,
  signIn,
  startAnew,
  type,
} from './support/application';
import { photo } from './support/picks';

const service = runApplication();
const eventsNamed = (name: string) =>
  service()
    .world.store(hostedEvents)
    .filter(({ details }) => details.name === name);

const next = async () => void (await press('Next'));
const shows = (text: string | RegExp) => eventually(() => screen.getByText(text));

/** The pages of the wizard; the last one makes the event. */
const wizard = [
  async () => {
    await press('plusButton');
    await press(/Event album/);
    await press('Setup an event album');
    await press('Wedding');
    await next();
  },
  async () => {
    await type('tiName', 'June & Tom');
    await next();
  },
  async () => {
    await arriveAt('EventSetupDateTimeStart');
    await next();
  },
  async () => {
    await arriveAt('EventSetupDateTimeFinish');
    const month = dayjs().add(1, 'month');
    await press('btnDate');
    fireEvent.press(await eventually(() => screen.getByLabelText(month.format('MMMM YYYY'))));
    await press(`day${month.format('YYYY-MM-15')}`);
    await press('Select date');
    await next();
  },
  async () => {
    await type('tiAddress', '1 Orchard Lane');
    await type('tiCity', 'Bath');
    await type('tiCountry', 'UK');
    await next();
  },
  async () => {
    await arriveAt('EventSetupContentRules');
    await next();
  },
  async () => {
    await press('btnAlbumPassword');
    await type('tiAlbumPassword', 'moonlit garden');
    await press('Set');
    await next();
  },
];

async function fillWizard(pages = wizard.length) {
  for (const page of wizard.slice(0, pages)) await page();
}

async function openEvent() {
  await press('June & Tom');
}

test('an event comes about once, with its cover, photos and guests, wherever the application has ended', async () => {
  await press('Skip');
  await signIn('oliver');
  for (let pages = 1; pages < wizard.length; pages += 1) {
    await fillWizard(pages);
    await startAnew();
  }
  await endDuring(service(), { method: 'POST', path: '/host/events', task: fillWizard });
  await eventually(() => expect(eventsNamed('June & Tom')).toHaveLength(1));
  const [event] = eventsNamed('June & Tom');
  await openEvent();
  await shows('1 of 4 steps completed');

  async function addCover() {
    device.picks = [await photo('Arch.jpg')];
    await press(/^Album cover/);
    await allowAccess();
    await type('tiGreetMessage', 'Welcome!');
    await next();
    await arriveAt('EventAlbumCoverPreview');
    await next();
  }
  await endDuring(service(), { method: 'POST', path: '/storage/uploads', task: addCover });
  await openEvent();
  await endDuring(service(), { method: 'POST', path: '/cover', task: addCover });
  await eventually(() => expect(event?.coverUploadId).toBeDefined());
  expect(event?.details.coverMessage).toBe('Welcome!');

  await openEvent();
  await shows('2 of 4 steps completed');
  await endDuring(service(), {
    method: 'POST',
    path: '/v3/photos/upload',
    async task() {
      device.picks = [await photo('Lake.jpg')];
      await press(/^Add photos and videos/);
      await allowAccess();
      await press('PhotoSend');
    },
  });
  const album = service().world.playlists.find(({ id }) => id === event?.playlistId);
  await eventually(() => expect(album?.items).toHaveLength(1));

  // An event with a cover and photos leads to them; its guests are still to be invited.
  await press('June & Tom: More');
  await shows('3 of 4 steps completed');
  await press(/^Invite to album/);
  await press('Invite to album');
  await type('Email', 'ann@mail.example');
  await press('btnAddGuest');
  await press(/^Send invite/);
  await arriveAt('EventSetupSteps');
  await shows('4 of 4 steps completed');
  await startAnew();
  expect(event?.invited).toEqual(['ann@mail.example']);
  // An event that is set up leads to its photos.
  await openEvent();
  await arriveAt('PlaylistContent');
  expect(eventsNamed('June & Tom')).toHaveLength(1);
});
