/*
 * Seeds four related accounts and the records that tie them together: shared playlists, frames
 * with members, finished gifts, an inbox and transfers of photos. The people and their friendships
 * come first, because the later steps need their ids. Elena's shared frame is built next, then
 * George's five frames, two of which are used again for a lost frame and for the gifts. Dates are
 * counted back from the moment of seeding, so the ages of the records stay the same whenever it
 * runs.
 */
import { announceContent } from '../activity/feed';
import { announcePlaylistOnFrame } from '../frames/announcePlaylistOnFrame';
import { makeFrame } from '../frames/makeFrame';
import { seedInbox } from '../friends/seedFriends';
import { seedFinishedGifts } from '../gifts/seedGifts';
import { loseFrame } from '../members/frameMemberRoutes';
import { invite } from '../members/memberships';
import { ensureOwnPlaylist } from '../playlists/createPlaylist';
import { addPictures } from '../playlists/playlistItems';
import { completeTransfer, nameBeneficiary } from '../succession/transfers';
import type { Person } from './records';
import { befriend, DAY, member, seedAlbum, seedPerson, seedPlaylist } from './seedRecords';
import type { World } from './world';

/** Whoever signs up with it finds invitations to a frame, an album and a gift. */
const NEWCOMER = 'june.marsh@mail.example';

/**
 * Each cover is a different motif, because the test on the seeded world allows no motif to open
 * two frames of the same person.
 */
const FIVE_FRAMES = [
  { name: 'Hallway', model: 'K15T-03', color: 'oak', serial: 'LM15G1A4C7', cover: 'autumn' },
  { name: 'Music Room', model: 'K13B-01', color: 'black', serial: 'LM13G2B5D8', cover: 'city' },
  { name: 'Workshop', model: 'K10S-01', color: 'black', serial: 'LM10G3C6E9', cover: 'dunes' },
  { name: 'Guest Room', model: 'K09C-01', color: 'white', serial: 'LM09G4D7F1', cover: 'aurora' },
  { name: 'Cabin', model: 'K15T-02', color: 'black', serial: 'LM15G5E8H2', cover: 'forest' },
] as const;

function seedFiveFrames(world: World, owner: Person) {
  // The cover is taken out here since it only chooses the pictures; the rest of the entry goes to
  // the frame as it is.
  return FIVE_FRAMES.map(({ cover, ...frame }, index) => {
    // Gives 12, 21, 30, 39 and 48 days, so no two of the albums share a date.
    const daysAgo = 12 + index * 9;
    const title = `For the ${frame.name}`;
    const pictures = seedAlbum(world, owner, { title, daysAgo, count: 8, kinds: [cover] });
    return makeFrame(world, owner, {
      ...frame,
      location: 'Portland, Maine',
      playlistIds: [seedPlaylist(world, owner, title, pictures, { daysAgo }).id],
      ...(frame.name === 'Workshop' && { softwareVersion: '3.9.2' }),
    });
  });
}

/** A frame with an admin and open invitations, which also plays an album that its owner is no member of. */
function seedSharedFrame(world: World, { elena, sam, george }: Record<'elena' | 'sam' | 'george', Person>) {
  const summers = seedPlaylist(
    world,
    elena,
    'Island Summers',
    seedAlbum(world, elena, {
      title: 'Island Summers',
      daysAgo: 420,
      count: 14,
      kinds: ['sunset', 'forest', 'city'],
    }),
    { daysAgo: 410 },
  );
  // Sam is an accepted member before his own pictures go into Elena's playlist below.
  summers.members.push(member(world, sam, true));
  invite(world, summers, NEWCOMER);
  elena.defaultPlaylistId = summers.id;
  const walks = seedAlbum(world, sam, { title: 'Walks', daysAgo: 405, count: 9, kinds: ['meadow'] });
  // Cuts the nine walks into three batches of three: pictures 0 to 2 are announced 400 days ago, 3
  // to 5 130 days ago and 6 to 8 two days ago. The test expects the last entry of Elena's feed to
  // be more than 120 days old, so the old batches must stay.
  for (const [index, daysAgo] of [400, 130, 2].entries()) {
    const pictures = walks.slice(index * 3, index * 3 + 3);
    addPictures(world, sam, summers, pictures);
    announceContent(world, sam, summers, pictures, Date.now() - daysAgo * DAY);
  }

  const climbing = seedPlaylist(
    world,
    sam,
    'Climbing Club',
    seedAlbum(world, sam, { title: 'Climbing', daysAgo: 15, count: 12, kinds: ['mountains', 'forest'] }),
    { daysAgo: 3 },
  );
  // George joins the playlist but Elena does not. She can still see its pictures, because
  // canSeePicture also looks at the playlists on her frames.
  climbing.members.push(member(world, george, true));

  const frame = makeFrame(world, elena, {
    playlistIds: [summers.id, climbing.id],
    name: 'Sunroom',
    location: 'Camden, Maine',
    model: 'K10S-01',
    color: 'oak',
    serial: 'LM10E7M2P5',
  });
  // Sam is an accepted admin, while George's invitation stays open, so this frame is not yet among
  // those that framesOf finds for him.
  frame.members.push(member(world, sam, true, 'admin'), member(world, george, false));
  invite(world, frame, NEWCOMER);
  // Has the same age as the climbing playlist, three days.
  announcePlaylistOnFrame(world, sam, frame, climbing, Date.now() - 3 * DAY);
}

/** People for what goes beyond one household: roles, limits, finished gifts, a full feed, an inheritance. */
export function seedMarshFamily(world: World) {
  const elena = seedPerson(world, 'Elena', 'Marsh', {
    about: 'a frame with an admin, a finished gift, every kind of activity',
  });
  const sam = seedPerson(world, 'Sam', 'Marsh', { about: "admin of Elena's frame; a removed frame" });
  const george = seedPerson(world, 'George', 'Marsh', { about: 'five frames, one of them with greetings' });
  const edith = seedPerson(world, 'Edith', 'Marsh', { about: 'her photos have gone to Elena' });
  for (const owner of [elena, george]) {
    owner.details = {
      mobile_onboarding: JSON.stringify({ firstFramePaired: true, zyrcastCastTooltip: true }),
    };
    // Elena and George get a favourites playlist here; Sam and Edith do not.
    ensureOwnPlaylist(world, owner, 'favourite');
    befriend(world, owner, sam);
  }
  befriend(world, elena, george);

  seedSharedFrame(world, { elena, sam, george });
  // The places follow FIVE_FRAMES, so Hallway must stay first and Cabin fifth. Reordering that
  // list would hand other frames to the two steps below.
  const [hallway, , , , cabin] = seedFiveFrames(world, george);
  if (cabin) loseFrame(world, sam, cabin);
  if (hallway) seedFinishedGifts(world, { sender: elena, helper: sam, recipient: george }, hallway, NEWCOMER);
  seedAlbum(world, elena, { title: 'My Uploads', kind: 'Email', daysAgo: 6, count: 7, kinds: ['flowers'] });
  seedInbox(world, elena, sam);

  seedAlbum(world, edith, { title: 'Travels', daysAgo: 380, count: 10, kinds: ['balloons', 'dunes'] });
  // Edith's beneficiary is named before her transfer is completed, with the completion dated 40
  // days back.
  nameBeneficiary(world, edith, elena, 'Daughter');
  completeTransfer(world, edith, Date.now() - 40 * DAY);
  // Elena names two beneficiaries of her own, one with a relationship and one with a blank one;
  // neither transfer is started here.
  nameBeneficiary(world, elena, sam, 'Son');
  nameBeneficiary(world, elena, george, '');
}
