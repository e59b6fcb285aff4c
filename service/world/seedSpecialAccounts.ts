/*
 * Seeds accounts that each show one unusual state: content cards, a missing feature, terms not
 * accepted, full storage with a damaged file, and a transfer that is waiting. Most get their
 * photos from one helper, which makes an album and a playlist under the same title. Pictures are
 * changed in place after that, which works because the world holds the same objects. Clara must be
 * made before Arthur names her.
 */
import { MAX_STORAGE_BYTES } from '../account/limits';
import { makeFrame } from '../frames/makeFrame';
import type { SceneKind } from '../media/scenes';
import { nameBeneficiary, startTransfer } from '../succession/transfers';
import type { Person } from './records';
import { seedAlbum, seedPerson, seedPlaylist } from './seedRecords';
import type { World } from './world';

/** One album with a playlist of the same name, so that the Photos tab is not empty. */
function seedPhotos(world: World, owner: Person, title: string, cover: SceneKind) {
  const pictures = seedAlbum(world, owner, { title, daysAgo: 18, count: 12, kinds: [cover] });
  return { pictures, playlist: seedPlaylist(world, owner, title, pictures) };
}

/** Long videos take up all the storage; deleting one makes room. */
function seedFullStorage(world: World, owner: Person) {
  const { pictures } = seedPhotos(world, owner, 'Home Movies', 'sunset');
  // Rounded up so that the files together reach the limit. With a limit of 100 and 12 pictures
  // each takes 9, which makes 108; rounding down would give 96 and leave room.
  const bytes = Math.ceil(MAX_STORAGE_BYTES / pictures.length);
  for (const picture of pictures)
    Object.assign(picture, { bytes, duration: 90, filename: `VID_${picture.id}.mp4` });
  // Takes the second of the last four, the picture at index 9 of 12. It is the third newest and so
  // stands near the start of a list that shows the newest first.
  const [, damaged] = seedPhotos(world, owner, 'From the Old Card', 'city').pictures.slice(-4);
  if (damaged) Object.assign(damaged, { broken: true, filename: 'IMG_broken.jpg' });
}

/** People who differ from the others in one thing each. */
export function seedSpecialAccounts(world: World) {
  const clara = seedPerson(world, 'Clara', 'Jensen', {
    about: 'content cards of every template',
    getsContentCards: true,
    details: { mobile_onboarding: JSON.stringify({ firstFramePaired: true, zyrcastCastTooltip: true }) },
  });
  makeFrame(world, clara, {
    playlistIds: [seedPhotos(world, clara, 'Spring Walks', 'meadow').playlist.id],
    name: 'Study',
    location: 'Boulder, Colorado',
    model: 'K15T-01',
    color: 'black',
    serial: 'LM15C8J3R6',
  });

  const tess = seedPerson(world, 'Tess', 'Okafor', { about: 'cannot give frames as gifts' });
  // Builds a new list without the one feature, so FEATURES and the other accounts keep it.
  tess.features = tess.features.filter(name => name !== 'gifting');

  const victor = seedPerson(world, 'Victor', 'Hale', {
    about: 'has not accepted the new terms',
    acceptedTerms: false,
  });
  seedPhotos(world, victor, 'Fishing Trips', 'lake');

  seedFullStorage(world, seedPerson(world, 'Fiona', 'Quinn', { about: 'full storage, a damaged file' }));

  const arthur = seedPerson(world, 'Arthur', 'Jensen', { about: 'a transfer of his photos is waiting' });
  seedPhotos(world, arthur, 'Years in Norway', 'aurora');
  nameBeneficiary(world, arthur, clara, 'Granddaughter');
  // Started but not completed, unlike Edith's in the Marsh family, so it stays open for Clara.
  startTransfer(world, arthur);
}
