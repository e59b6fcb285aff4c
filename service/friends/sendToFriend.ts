/*
 * Hands pictures from one friend to another and records this in every place where the receiver may
 * look. A send picks or creates the album, copies the pictures into it, tries the chosen playlist,
 * and then writes the conversation entry and the feed entry. Live uploads arrive through the
 * sentToFriends event and also raise a notification; a direct call of sendToFriend does not.
 */
import { addFeedEntry, photoCount } from '../activity/feed';
import { createAlbum } from '../albums/createAlbum';
import { notify } from '../notifications/notify';
import { addPictures } from '../playlists/playlistItems';
import { fullName } from '../world/findRecords';
import { copyPicture } from '../world/makePicture';
import type { Friendship, Person, Picture } from '../world/records';
import type { World } from '../world/world';
import { addEntry, successKey } from './conversations';
import { friendshipWith, notesOf, otherSide } from './friendships';

/** What a friend sends lies in an album of its own. */
function albumFor(world: World, receiver: Person, sender: Person) {
  const title = `Photos from ${fullName(sender)}`;
  // The title serves as the key, so a sender whose full name changes gets a new album from then
  // on.
  const existing = world.albums.find(album => album.ownerId === receiver.id && album.title === title);
  return existing ?? createAlbum(world, receiver, title, 'Email');
}

function addToChosenPlaylist(
  world: World,
  friendship: Friendship,
  receiver: Person,
  sender: Person,
  copies: Picture[],
) {
  const { playlistId } = notesOf(world, friendship, receiver);
  // The playlist must still belong to the receiver. With -1 or a playlist that is gone nothing is
  // found, and the pictures lie in the album only.
  const playlist = world.playlists.find(({ id, ownerId }) => id === playlistId && ownerId === receiver.id);
  try {
    if (playlist) addPictures(world, sender, playlist, copies);
  } catch {
    // A full playlist takes nothing more; the album has the pictures.
  }
}

/** Gives the friend copies of the pictures and writes the exchange into the conversation. */
export function sendToFriend(
  world: World,
  friendship: Friendship,
  sender: Person,
  pictures: Picture[],
  at?: number,
) {
  const receiver = otherSide(world, friendship, sender);
  // An open request, a receiver without an account or an empty list sends nothing. Callers must
  // expect undefined.
  if (!friendship.accepted || !receiver || pictures.length === 0) return undefined;
  const album = albumFor(world, receiver, sender);
  // The receiver owns the copies, so deleting on one side leaves the other side's pictures alone.
  const copies = pictures.map(picture => copyPicture(world, picture, receiver, album.id));
  addToChosenPlaylist(world, friendship, receiver, sender, copies);
  // The entry keeps one list for each person, by id, so that each side can be shown its own
  // pictures: the originals for the sender, the copies for the receiver.
  const entry = addEntry(
    world,
    friendship,
    {
      actorId: sender.id,
      exchange: {
        albumId: album.id,
        pictures: new Map([
          [sender.id, pictures],
          [receiver.id, copies],
        ]),
      },
    },
    at,
  );
  // Takes its time from the conversation entry, so both agree even when the caller gave none.
  const feedEntry = addFeedEntry(world, receiver, {
    type: 'friend-content',
    template: `\${actorName} sent you ${photoCount(copies.length)}`,
    timestamp: entry.timestamp,
    actorId: sender.id,
    ...(copies[0] && { pictureId: copies[0].id }),
    data: {
      actorName: fullName(sender),
      actorUsername: sender.username,
      albumId: album.id,
      s3Keys: copies.map(successKey),
    },
  });
  return { entry, feedEntry, receiver, count: copies.length };
}

/** Uploads that name friends reach them once they are processed. */
export function connectFriends(world: World) {
  world.events.on('sentToFriends', ({ sender, friends, pictures }) => {
    // The set drops repeated names, so that a name listed twice does not send the pictures twice.
    for (const name of new Set(friends)) {
      const friendship = friendshipWith(world, sender, name);
      const sent = friendship && sendToFriend(world, friendship, sender, pictures);
      // Names without an accepted friendship are passed over, and the remaining ones still get
      // their pictures.
      if (!sent) continue;
      // The application reads name and number out of this sentence.
      const sentence = `${fullName(sender)} sent you ${sent.count} photo${sent.count === 1 ? '' : 's'}`;
      notify(world, sent.receiver, {
        title: sentence,
        body: sentence,
        event: 'zyrPhotoReceived',
        object: { username: sender.username, fullName: fullName(sender) },
        details: { action: 'notification-feed-update' },
        notificationFeedId: sent.feedEntry.notificationId,
      });
    }
  });
}
