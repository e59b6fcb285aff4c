/*
 * Fills an empty world with its accounts and everything they own. People are made first and
 * befriended next, since the albums, gifts, events and frames that follow refer to them. Hannah
 * gets the widest range of records and Katrin a small German household, and two other modules add
 * the Marsh family and the special accounts. At the end, numbers from the scenario can add more
 * albums, photos and playlists to Hannah's account. The world is changed in place and nothing is
 * returned.
 */
import { createAlbum } from '../albums/createAlbum';
import { seedEvent } from '../events/seedEvents';
import { makeFrame } from '../frames/makeFrame';
import { seedFriends } from '../friends/seedFriends';
import { seedGift } from '../gifts/seedGifts';
import { createPlaylist, ensureOwnPlaylist } from '../playlists/createPlaylist';
import { addPictures } from '../playlists/playlistItems';
import { makePicture } from './makePicture';
import type { Person } from './records';
import { seedMarshFamily } from './seedMarshFamily';
import { befriend, DAY, member, seedAlbum, seedPerson, seedPlaylist, variedScenes } from './seedRecords';
import { seedSpecialAccounts } from './seedSpecialAccounts';
import type { World } from './world';

/**
 * The scene numbers count up from 0 while the pictures get older by an hour each: scene 0 was
 * taken 30 hours ago, scene 18 48 hours ago.
 */
const manyPictures = (world: World, owner: Person, albumId: number, count: number) =>
  Array.from({ length: count }, (_, scene) =>
    makePicture(world, owner, { albumId, scene, takenAt: Date.now() - (30 + scene) * 3_600_000 }),
  );

/** A video of each length and a photo for each way a phone can be held. */
function seedCamera(world: World, owner: Person) {
  const album = createAlbum(world, owner, 'Camera Roll');
  const day = Date.now() - 3 * DAY;
  // Eleven scenes: the first three go to the videos and the other eight to the photos. The list
  // ends with its cover, so the balloons fall to the last photo.
  const scenes = variedScenes(world, ['balloons', 'autumn', 'city'], 11);
  // Eight photos get the orientations 1 to 8, one for each EXIF code. Changing the number of
  // scenes above would leave codes out or go beyond them.
  const turned = scenes.slice(3).map((scene, index) =>
    makePicture(world, owner, {
      albumId: album.id,
      scene,
      orientation: index + 1,
      takenAt: day + index * 60_000,
    }),
  );
  // Taken 20 to 22 minutes after the first photo, and so after all of the photos, although they
  // come first in the returned list.
  const videos = [2, 10, 90].map((duration, index) =>
    makePicture(world, owner, {
      albumId: album.id,
      scene: scenes[index] ?? 0,
      duration,
      filename: `VID_${duration}.mp4`,
      caption: duration === 10 ? 'The tide coming in' : '',
      takenAt: day + (20 + index) * 60_000,
    }),
  );
  // The last one is the cover.
  return [...videos, ...turned];
}

function seedAmericanOwner(
  world: World,
  hannah: Person,
  others: { daniel: Person; oliver: Person; ruth: Person },
) {
  const { daniel, oliver, ruth } = others;
  // The account that the browser's Google sign-in plays; with another one her connected album would fall out of step.
  hannah.googleAccount = 'holiday.photos@lumora.example';
  hannah.details = {
    mobile_onboarding: JSON.stringify({ firstFramePaired: true, zyrcastCastTooltip: true }),
  };

  const lake = seedAlbum(world, hannah, {
    title: 'Summer at Crescent Lake',
    daysAgo: 150,
    count: 34,
    kinds: ['lake', 'mountains', 'sunset', 'forest'],
    captions: [
      'First morning at the cabin',
      'Oliver says this one is his',
      '',
      'We stayed until the stars came out',
    ],
  });
  const garden = seedAlbum(world, hannah, {
    title: "Ruth's Garden",
    daysAgo: 200,
    count: 16,
    kinds: ['meadow', 'flowers'],
    captions: ['', 'Peonies, at last'],
  });
  const road = seedAlbum(world, hannah, {
    title: 'Road Trip to the Coast',
    daysAgo: 60,
    count: 22,
    kinds: ['beach', 'dunes', 'sunset', 'city'],
    captions: ['Mile one of nine hundred'],
  });
  const winter = seedAlbum(world, hannah, {
    title: 'Northern Lights 2025',
    daysAgo: 320,
    count: 12,
    kinds: ['aurora', 'mountains'],
  });
  const archive = createAlbum(world, hannah, 'Family Archive');
  // As many pictures as her maxSlides allows, 2000 by default, so that the playlists below can be
  // filled up to that number.
  const thousands = manyPictures(world, hannah, archive.id, hannah.maxSlides);

  // The garden follows the lake, so its pictures count as newer and its meadow becomes the cover.
  // The likes further down rely on the lake standing first.
  const home = seedPlaylist(world, hannah, 'Living Room', [...lake, ...garden], {
    daysAgo: 2,
  });
  const camera = seedPlaylist(world, hannah, 'This Week', seedCamera(world, hannah), { daysAgo: 1 });
  const family = seedPlaylist(world, hannah, 'Brooks Family', road, { daysAgo: 4 });
  // Oliver and Ruth take part, while Daniel's invitation stays open, so visiblePlaylist still
  // answers him with not found.
  family.members.push(member(world, oliver, true), member(world, ruth, true), member(world, daniel, false));
  seedPlaylist(world, hannah, 'Every Photo We Have', thousands, { daysAgo: 30 });
  // Stops 50 short of maxSlides, at 1950 pictures, while the playlist above holds all 2000.
  seedPlaylist(world, hannah, 'Thirty Years of Us', thousands.slice(0, hannah.maxSlides - 50), {
    daysAgo: 45,
  });
  // Has no pictures at all, the case in which a playlist has no cover.
  seedPlaylist(world, hannah, 'Empty for Now', [], { daysAgo: 20 });

  // Runs through the scenes in steps of seven, 3, 10, 17 and so on up to 206, so that neighbours
  // differ. Without an album given, they keep the albumId 0.
  const google = Array.from({ length: 30 }, (_, index) =>
    makePicture(world, hannah, { scene: index * 7 + 3 }),
  );
  seedPlaylist(world, hannah, 'Landscapes', google, {
    category: 'google',
    type: 'google',
    google: { account: hannah.googleAccount, lastSynced: Date.now() - 3_600_000 },
  });
  seedPlaylist(world, hannah, 'Dropbox Camera Uploads', winter, {
    type: 'dropbox',
    category: 'dropbox',
  });
  // Shares its six pictures with the Dropbox playlist. It ends with the sixth of them and the
  // other with the twelfth, so the two covers differ.
  seedPlaylist(world, hannah, 'Earlier Photos', winter.slice(0, 6), { type: 'unshared' });
  const mail = ensureOwnPlaylist(world, hannah, 'email');
  // Of the 16 garden pictures these are the ones at index 6 to 10. Leaving out the last five gives
  // this playlist another cover than the Living Room one.
  addPictures(world, hannah, mail, garden.slice(-10, -5));
  const favourites = ensureOwnPlaylist(world, hannah, 'favourite');
  // The first seven items show the first seven lake pictures, the same that go into the favourites
  // below. Both ranges must change together, or likes and favourites would no longer agree.
  for (const item of home.items.slice(0, 7)) item.likedBy.push(hannah.id);
  addPictures(world, hannah, favourites, lake.slice(0, 7));
  // Likes from the two accepted members; Daniel gives none, as he has not joined.
  for (const item of family.items.slice(0, 4)) item.likedBy.push(oliver.id, ruth.id);
  hannah.defaultPlaylistId = home.id;
  seedGift(world, hannah, daniel, garden.slice(0, 8));
  // Nine lake pictures, index 10 to 18, which do not overlap with the seven favourites.
  seedEvent(world, hannah, [oliver, ruth], lake.slice(10, 19));

  // The three frames lead with different playlists, whose covers are a meadow, balloons and a
  // beach. The test on the seeded world fails if two frames of one person open with the same
  // motif.
  makeFrame(world, hannah, {
    playlistIds: [home.id, camera.id, family.id],
    name: 'Living Room',
    location: 'Madison, Wisconsin',
    model: 'K15T-01',
    color: 'walnut',
    serial: 'LM15A7K2Q9',
  });
  makeFrame(world, hannah, {
    playlistIds: [camera.id],
    name: 'Kitchen',
    location: 'Madison, Wisconsin',
    model: 'K10S-01',
    color: 'white',
    serial: 'LM10C3F8W4',
    offline: true,
  });
  const bedroom = makeFrame(world, hannah, {
    playlistIds: [family.id],
    name: "Ruth's Bedroom",
    location: 'Duluth, Minnesota',
    model: 'K09C-01',
    color: 'black',
    serial: 'LM09B6T1M5',
  });
  // Ruth can see this frame, while Daniel holds an open invitation here as he does for the Brooks
  // Family playlist.
  bedroom.members.push(member(world, ruth, true), member(world, daniel, false));
}

function seedGermanOwner(world: World, katrin: Person) {
  const baltic = seedAlbum(world, katrin, {
    title: 'Ostsee im Mai',
    daysAgo: 215,
    count: 18,
    kinds: ['beach', 'dunes', 'sunset'],
    captions: ['Warnemünde, sieben Uhr früh'],
  });
  const alps = seedAlbum(world, katrin, {
    title: 'Wandern im Allgäu',
    daysAgo: 90,
    count: 24,
    kinds: ['mountains', 'meadow', 'lake'],
  });
  // Holds 18 + 24 = 42 pictures. The Alps come second and so provide the cover.
  const home = seedPlaylist(world, katrin, 'Wohnzimmer', [...baltic, ...alps]);
  ensureOwnPlaylist(world, katrin, 'email');
  ensureOwnPlaylist(world, katrin, 'favourite');
  katrin.defaultPlaylistId = home.id;
  makeFrame(world, katrin, {
    playlistIds: [home.id],
    name: 'Wohnzimmer',
    location: 'Leipzig',
    model: 'K15T-01',
    color: 'white',
    serial: 'LM15D2H6Z8',
  });
}

/** Fills a new world with the people that the README lists. */
export function seedWorld(world: World) {
  const hannah = seedPerson(world, 'Hannah', 'Brooks', { about: 'three frames, every kind of album' });
  const daniel = seedPerson(world, 'Daniel', 'Reyes', {
    about: 'no frame; invited to an album, a frame and a gift',
  });
  // The sign-up date given here replaces the usual one of 400 days ago, so the account looks new.
  // It gets no friends, playlists or frames in this module.
  seedPerson(world, 'Maya', 'Lindqvist', {
    about: 'new, with nothing yet',
    signupDate: new Date().toISOString(),
  });
  const walter = seedPerson(world, 'Walter', 'Doyle', { about: 'archived account', archive: 'archived' });
  const katrin = seedPerson(world, 'Katrin', 'Vogel', {
    about: 'one frame in Germany, other test switches',
    country: 'Germany',
    locale: 'de_DE',
  });
  const oliver = seedPerson(world, 'Oliver', 'Brooks', { about: "shares Hannah's album" });
  const ruth = seedPerson(world, 'Ruth', 'Brooks', { about: "shares Hannah's album and frame" });
  const priya = seedPerson(world, 'Priya', 'Nair', { about: 'asks Hannah to be friends' });
  // Priya is left out because her request is still to be answered, so she must not become an
  // accepted friend here. The others are friends before the gift, the event and the shared records
  // are made.
  for (const friend of [daniel, oliver, ruth, katrin]) befriend(world, hannah, friend);

  seedAmericanOwner(world, hannah, { daniel, oliver, ruth });
  seedGermanOwner(world, katrin);
  // Runs after Hannah's records are in place and is the step that brings in Priya.
  seedFriends(world, { hannah, ruth, oliver, priya });
  const attic = seedAlbum(world, walter, {
    title: 'From the Attic',
    daysAgo: 390,
    count: 9,
    kinds: ['city', 'flowers'],
  });
  seedPlaylist(world, walter, 'Old Favorites', attic, { daysAgo: 380 });
  const hikes = seedAlbum(world, daniel, {
    title: 'Weekend Hikes',
    daysAgo: 25,
    count: 14,
    kinds: ['forest', 'lake'],
  });
  seedPlaylist(world, daniel, 'Trails', hikes, { daysAgo: 20 });

  seedMarshFamily(world);
  seedSpecialAccounts(world);

  // A missing number counts as 0, so the loop does not run. Each added album gets one picture, and
  // its scene follows the album's number.
  const albums = world.scenarioNumber('albums') ?? 0;
  for (let index = 1; index <= albums; index += 1) {
    const album = createAlbum(world, hannah, `Album ${index}`);
    makePicture(world, hannah, { albumId: album.id, scene: index });
  }
  const photos = world.scenarioNumber('photos');
  // The album is made only if the number is set and not 0, so an ordinary world has no empty one.
  if (photos) manyPictures(world, hannah, createAlbum(world, hannah, 'Thousands of Photos').id, photos);
  const playlists = world.scenarioNumber('playlists') ?? 0;
  // These playlists stay empty; only their number matters.
  for (let index = 1; index <= playlists; index += 1) createPlaylist(world, hannah, `Playlist ${index}`);
}
