/*
 * Turns a seeded world into lookups by name, from which the route samples build their parameters.
 * seededIn binds the lookups to what hannah can reach, and the small helpers below it fix the
 * records that many screens share. A missing record throws at once, so a changed seed fails with
 * the missing name and not with an empty screen.
 */
import type { RouteName, RouteParams } from '@/navigation/routeParams';
import { hostedEvents } from '../../service/events/hostedEvents';
import { gifts } from '../../service/gifts/gifts';
import { pictureUrl } from '../../service/media/mediaUrls';
import { findPerson, framesOf, playlistsOf } from '../../service/world/findRecords';
import type { World } from '../../service/world/world';

/**
 * Narrows away undefined. Entries are objects here, so the falsy test cannot reject a valid one.
 */
function found<Entry>(entry: Entry | undefined, name: string): Entry {
  if (!entry) throw new Error(`The seeded service has no "${name}"`);
  return entry;
}

/** Finds what `hannah` sees by its name: numbers change whenever the seed grows. */
export function seededIn(world: World, origin: string) {
  const person = (name: string) => found(findPerson(world, name), name);
  const hannah = person('hannah');
  // Binds a list and a way to read names, and returns the lookup. The match is exact, and with
  // duplicate names the first entry wins.
  const named =
    <Entry>(entries: Entry[], nameOf: (entry: Entry) => string) =>
    (name: string) =>
      found(
        entries.find(entry => nameOf(entry) === name),
        name,
      );
  // Albums, gifts and events are stored for everybody, so they are narrowed to hannah's before the
  // search by name.
  const own = <Entry extends { ownerId: number }>(entries: Entry[]) =>
    entries.filter(({ ownerId }) => ownerId === hannah.id);
  return {
    world,
    origin,
    person,
    playlist: named(playlistsOf(world, hannah), ({ name }) => name),
    frame: named(framesOf(world, hannah), ({ name }) => name),
    album: named(own(world.albums), ({ title }) => title),
    gift: named(own(world.store(gifts)), ({ recipientName }) => recipientName),
    event: named(own(world.store(hostedEvents)), ({ details }) => details.name),
  };
}

export type Seeded = ReturnType<typeof seededIn>;

/** Parameters that make a route show something. Plain data only, so that they can travel to a browser. */
export type RouteSamples = { [Name in RouteName]?: (seeded: Seeded) => RouteParams[Name] };

/**
 * These four are the defaults of many samples; renaming their record in the seed breaks every
 * route that uses them.
 */
export const inPlaylist = ({ playlist }: Seeded) => ({ playlistId: playlist('Living Room').id });
export const onFrame = ({ frame }: Seeded) => ({ frameId: frame('Living Room').id });
export const ofGift = ({ gift }: Seeded) => ({ giftId: gift('Margaret Doyle').id });
export const ofEvent = ({ event }: Seeded) => ({ eventId: event("Walter's 80th").id });

/**
 * Takes the first three pictures in the map's insertion order, whoever owns them; fewer pictures
 * give a shorter list.
 */
export const somePictures = ({ world, origin }: Seeded) =>
  [...world.pictures.values()].slice(0, 3).map(picture => ({
    id: picture.id,
    thumbnailUrl: pictureUrl(origin, picture, 'thumbnail'),
    previewUrl: pictureUrl(origin, picture, 'preview'),
  }));
