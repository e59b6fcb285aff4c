/*
 * Fills one account with very large numbers of playlists, photos and friends, so that lists can be
 * tried at that size. All photos go into a single storage album, and the playlists group them. The
 * friends are made before the playlists because some of them become members. With the defaults it
 * makes 400 × 60 + 20,000 = 44,000 photos, which at 10,000 bytes each come to 440 MB.
 */
import { createAlbum } from '../albums/createAlbum';
import { createPlaylist } from '../playlists/createPlaylist';
import { addPictures } from '../playlists/playlistItems';
import { makePicture } from './makePicture';
import type { Person } from './records';
import { befriend, DAY, member, seedPerson } from './seedRecords';
import type { World } from './world';

const surnames = ['Featherstonehaugh', 'Papadopoulos', 'Öztürk', 'Smith', 'van der Westhuizen'];
const longName = 'of the long summer at Crescent Lake with everybody who could come';
/** Small enough that thousands leave room in the account. */
const PHOTO_BYTES = 10_000;

/** What somebody has after ten years: hundreds of albums, one of which holds every photo, and many friends. */
export function seedTenYears(
  world: World,
  owner: Person,
  { albums = 400, photosEach = 60, photosInBiggest = 20_000, friends = 150 } = {},
) {
  // Raised before any photos are added: from the usual 2000 to 20,100 with the defaults. A higher
  // value that the owner already has is kept.
  owner.maxSlides = Math.max(owner.maxSlides, photosInBiggest + 100);
  const library = createAlbum(world, owner, 'Ten Years');
  // Index 0 is the newest, and each further photo is a minute older. The scenes repeat after 60,
  // and each fifth photo has a caption.
  const takePhotos = (count: number, latest: number) =>
    Array.from({ length: count }, (_, index) =>
      makePicture(world, owner, {
        albumId: library.id,
        scene: index % 60,
        bytes: PHOTO_BYTES,
        takenAt: latest - index * 60_000,
        caption: index % 5 === 0 ? 'The whole family at the lake, with the dog.' : '',
      }),
    );

  const people = Array.from({ length: friends }, (_, index) => {
    // The number keeps first names, and so user names, apart while the surnames repeat: Friend7
    // gets the third surname.
    const friend = seedPerson(world, `Friend${index}`, surnames[index % surnames.length] ?? '');
    befriend(world, owner, friend);
    return friend;
  });
  for (let number = 1; number <= albums; number += 1) {
    const name = number % 7 === 0 ? `Album ${number} ${longName}` : `Album ${number}`;
    const playlist = createPlaylist(world, owner, name);
    addPictures(world, owner, playlist, takePhotos(photosEach, Date.now() - number * DAY));
    // Set once the photos are in, so the update dates lie a day apart: Album 1 yesterday, Album
    // 400 400 days ago.
    playlist.updatedAt = Date.now() - number * DAY;
    if (number % 10 === 0)
      playlist.members.push(...people.slice(0, 8).map(each => member(world, each, true)));
  }
  const biggest = createPlaylist(world, owner, 'Every Photo of Ten Years');
  addPictures(world, owner, biggest, takePhotos(photosInBiggest, Date.now()));
  return { biggest, people };
}
