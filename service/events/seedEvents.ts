/*
 * Builds one sample event through createEvent and then fills in what a request cannot: cover,
 * guests, playlist pictures and waiting photos. The guest and waiting lists are replaced directly,
 * without going through the join page.
 */
import { sceneOf } from '../media/scenes';
import { addPictures } from '../playlists/playlistItems';
import { keepFile } from '../upload/storage';
import { fullName } from '../world/findRecords';
import { makePicture } from '../world/makePicture';
import type { Person, Picture } from '../world/records';
import type { World } from '../world/world';
import { createEvent } from './hostedEvents';

const DAY = 86_400_000;
/**
 * Counting from now keeps the event running whenever it is seeded: -1 and 6 give a span of seven
 * days that began yesterday.
 */
const daysFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

/** An event that runs, with two guests and photos that the host has not looked at yet. */
export function seedEvent(world: World, host: Person, guests: Person[], pictures: Picture[]) {
  const event = createEvent(world, host, {
    name: "Walter's 80th",
    password: 'crescent',
    occasion: 'Birthday',
    coverMessage: 'Add your photos of the weekend!',
    startAt: daysFromNow(-1),
    endAt: daysFromNow(6),
    address: '12 Shoreline Road',
    city: 'Madison',
    country: 'United States',
    isModerated: true,
  });
  // The first picture doubles as the cover by sharing its file key; without pictures the event has
  // no cover.
  const [cover] = pictures;
  if (cover) {
    event.coverUploadId = `event-${event.id}`;
    keepFile(world, event.coverUploadId, { ownerId: host.id, kind: 'event cover', key: cover.key });
  }
  event.guests = guests.map(person => ({
    id: world.nextId(),
    email: person.email,
    name: fullName(person),
    status: 'active',
  }));
  const playlist = world.playlists.find(({ id }) => id === event.playlistId);
  if (playlist) addPictures(world, host, playlist, pictures);
  // Needs the guests set above, as each of them sends one photo. These are made after addPictures
  // ran, so they stay out of the playlist.
  event.waiting = event.guests.map(({ email }, index) => ({
    id: world.nextId(),
    senderEmail: email,
    pictureId: makePicture(world, host, { scene: sceneOf('lake', index + 2) }).id,
  }));
  return event;
}
