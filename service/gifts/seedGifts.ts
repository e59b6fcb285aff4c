/*
 * Fills a world with sample gifts in different stages, by way of the functions that the service
 * itself uses for gifts. One export makes a single gift whose helper has not answered yet. The
 * other builds two complete gifts with the same inner function, then redeems the first and leaves
 * the second open. Steps that a user would take in the application, such as uploading or
 * accepting, are done directly on the records.
 */
import { randomUUID } from 'node:crypto';
import { type SceneKind, sceneOf } from '../media/scenes';
import { addPictures } from '../playlists/playlistItems';
import { keepFile } from '../upload/storage';
import { fullName } from '../world/findRecords';
import { makePicture } from '../world/makePicture';
import type { Frame, Person, Picture } from '../world/records';
import { seedAlbum } from '../world/seedRecords';
import type { World } from '../world/world';
import { createGift, type GiftGreeting, type GiftRecord, inviteHelper, setPlaylistMember } from './gifts';
import { redeemGift } from './redeemGift';

/** A gift that is ready to be given: it has photos and a greeting, and somebody is asked to add more. */
export function seedGift(world: World, owner: Person, helper: Person, pictures: Picture[]): GiftRecord {
  const gift = createGift(world, owner, {
    recipientName: 'Margaret Doyle',
    recipientEmail: 'margaret.doyle@mail.example',
    relationship: 'Grandma',
    occasion: 'Birthday',
    occasionTimezone: 'America/Chicago',
  });
  const message = 'Happy birthday, Grandma! Here is a year of us, one picture at a time.';
  gift.greetings.push({ id: world.nextId(), authorId: owner.id, message });
  // createGift returns the gift alone, so its playlist has to be looked up by id.
  const playlist = world.playlists.find(({ id }) => id === gift.playlistId);
  if (playlist) addPictures(world, owner, playlist, pictures);
  // Without acceptedAt the helper is neither a member of the playlist nor somebody for whom
  // giftsOf lists this gift.
  inviteHelper(world, gift, helper.email, helper);
  gift.isCompleted = true;
  return gift;
}

function greeting(world: World, author: Person, message: string, media?: 'photo' | 'video'): GiftGreeting {
  const text = { id: world.nextId(), authorId: author.id, message };
  // A text greeting carries no upload ids at all, like one that was just posted.
  if (!media) return text;
  const still =
    media === 'video' ? { scene: sceneOf('sunset', 1), duration: 10 } : { scene: sceneOf('balloons', 2) };
  const { key } = makePicture(world, author, still);
  // Stands in for an upload: the file is registered under a fresh id with the kind that the
  // greeting routes use, and the greeting then refers to that id.
  const uploaded = (fileKey: string) => {
    const uploadId = randomUUID();
    keepFile(world, uploadId, { ownerId: author.id, kind: 'greeting', key: fileKey });
    return uploadId;
  };
  // A video greeting gets both ids, the still and the clip, whose key differs in its ending:
  // "a.jpg" leads to "a.mp4". A photo greeting gets the first one.
  return {
    ...text,
    imageUploadId: uploaded(key),
    ...(media === 'video' && { videoUploadId: uploaded(key.replace('.jpg', '.mp4')) }),
  };
}

/** Two gifts with a photo, a video and a text greeting each: one is on the frame, the other waits for its code. */
export function seedFinishedGifts(
  world: World,
  { sender, helper, recipient }: Record<'sender' | 'helper' | 'recipient', Person>,
  frame: Frame,
  invitedEmail: string,
) {
  const finishedGift = (occasion: string, code: string, cover: SceneKind) => {
    const gift = createGift(world, sender, {
      recipientName: fullName(recipient),
      recipientEmail: recipient.email,
      relationship: 'Dad',
      occasion,
      occasionTimezone: 'America/New_York',
    });
    // Replaces the random code with a fixed one, so that it is known in advance what to type.
    Object.assign(gift, { code, isCompleted: true });
    const title = `${occasion} Photos`;
    const pictures = seedAlbum(world, sender, { title, daysAgo: 35, count: 9, kinds: [cover] });
    const playlist = world.playlists.find(({ id }) => id === gift.playlistId);
    if (playlist) {
      // Has to happen before redeemGift, which gives the playlist's name of that moment to the
      // recipient's copy.
      playlist.name = `${recipient.firstName}'s ${occasion} Gift`;
      addPictures(world, sender, playlist, pictures);
    }
    const invitation = inviteHelper(world, gift, helper.email, helper);
    // Marks the invitation as accepted at the moment it was made. setPlaylistMember does not set
    // this itself, and without it the helper would not see the gift or hear of its redemption.
    invitation.acceptedAt = invitation.changedAt;
    setPlaylistMember(world, gift, invitation, true);
    gift.greetings.push(
      greeting(world, sender, 'Now you can see us every day, Dad!', 'photo'),
      greeting(world, helper, 'Greetings from the shore, Grandpa.', 'video'),
      greeting(world, sender, 'With love from all of us.'),
    );
    return gift;
  };
  // The gift is complete before it is redeemed, since redeemGift copies the photos once and later
  // additions would not reach the frame.
  redeemGift(world, finishedGift('Birthday', 'BDAY4DAD', 'lake'), recipient, frame);
  // No person is passed, so this invitation belongs to whoever has the address, and it stays open.
  inviteHelper(world, finishedGift('Christmas', 'XMAS4DAD', 'aurora'), invitedEmail);
}
