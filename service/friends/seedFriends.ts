/*
 * Fills a world with what passes between people: photo exchanges, a remark, open friend requests
 * and e-mailed photos. Exchanges go through the same sendToFriend that live uploads use, so
 * albums, copies, conversation entries and feed entries agree with each other. Times are counted
 * back from now, which keeps the data looking recent whenever it is seeded. The friendships
 * themselves must exist beforehand; without one, the exchange or remark is silently left out.
 */
import { addFeedEntry } from '../activity/feed';
import { defaultAlbum } from '../albums/createAlbum';
import { addSender, findSender, receiveMail } from '../emailSenders/senders';
import { digestOf } from '../media/mediaUrls';
import type { SceneKind } from '../media/scenes';
import { fullName } from '../world/findRecords';
import { makePicture } from '../world/makePicture';
import type { Person, Picture } from '../world/records';
import { DAY, variedScenes } from '../world/seedRecords';
import type { World } from '../world/world';
import { addEntry } from './conversations';
import { friendshipWith, notesOf } from './friendships';
import { sendToFriend } from './sendToFriend';

const HOUR = 3_600_000;

/**
 * The pictures go to the owner's default album unless the caller names another, and that album is
 * looked up only when the argument is omitted.
 */
const somePictures = (
  world: World,
  owner: Person,
  kind: SceneKind,
  count: number,
  albumId = defaultAlbum(world, owner).id,
): Picture[] =>
  variedScenes(world, [kind], count).map(scene => makePicture(world, owner, { scene, albumId }));

/** A long exchange: enough for several pages of the conversation and of the feed. */
function seedConversation(world: World, hannah: Person, ruth: Person) {
  const friendship = friendshipWith(world, hannah, ruth.username);
  if (!friendship) return;
  const kinds: SceneKind[] = ['flowers', 'meadow', 'lake', 'city', 'forest'];
  // Runs from 120 days ago to 4 days ago in steps of 4, oldest first, which makes 30 exchanges.
  for (let daysAgo = 120; daysAgo > 0; daysAgo -= 4) {
    // Every third exchange comes from Hannah: 120 days ago is hers, 116 and 112 are Ruth's.
    const sender = daysAgo % 3 === 0 ? hannah : ruth;
    const kind = kinds[daysAgo % kinds.length] ?? 'lake';
    // The days are all even, so the remainder is 0, 2 or 4 and the count 1, 3 or 5. For 116 days
    // ago the remainder is 2, which gives 3 photos.
    const count = 1 + (daysAgo % 6);
    const at = Date.now() - daysAgo * DAY;
    const sent = sendToFriend(world, friendship, sender, somePictures(world, sender, kind, count), at);
    // Leaves the entries from 8 and 4 days ago unseen; both are Ruth's, so they lie in Hannah's
    // feed.
    if (sent) sent.feedEntry.seen = daysAgo > 8;
  }
  // The last look falls between the two newest exchanges, so the one from 4 days ago is newer than
  // it.
  notesOf(world, friendship, hannah).seenAt = Date.now() - 6 * DAY;
}

function seedRemark(world: World, owner: Person, friend: Person) {
  const friendship = friendshipWith(world, owner, friend.username);
  const [picture] = somePictures(world, owner, 'sunset', 1);
  if (!friendship || !picture) return;
  // The photo goes out 30 hours ago and the remark follows 2 hours ago, which keeps the
  // conversation in a sensible order.
  const sent = sendToFriend(world, friendship, owner, [picture], Date.now() - 30 * HOUR);
  if (!sent) return;
  // The remark names its photo by digest and also holds the entry of the exchange that it belongs
  // to.
  const remark = {
    id: world.nextId(),
    text: 'Is that the pier by the old boathouse?',
    digest: digestOf(picture.key),
    about: sent.entry,
  };
  const { timestamp } = addEntry(world, friendship, { actorId: friend.id, remark }, Date.now() - 2 * HOUR);
  // The feed entry goes to the owner of the photo and shares the time of the conversation entry.
  // The backslash keeps the placeholder literal in the template; its value comes from data.
  addFeedEntry(world, owner, {
    type: 'friend-comment',
    template: `\${actorName} commented on a photo`,
    timestamp,
    actorId: friend.id,
    pictureId: picture.id,
    data: {
      actorName: fullName(friend),
      actorUsername: friend.username,
      s3Keys: [`photo:${picture.key}`],
    },
  });
}

/** Two senders wait, one of them with two e-mails; one is allowed and one blocked. */
function seedMail(world: World, person: Person) {
  const mail = (email: string, kind: SceneKind, count: number, hoursAgo: number) =>
    receiveMail(
      world,
      person,
      email,
      somePictures(world, person, kind, count, 0),
      Date.now() - hoursAgo * HOUR,
    );
  // The order matters: the first two senders write while the shield is off, and the later ones
  // meet it switched on and have to wait.
  person.emailShieldOn = false;
  mail('rosa.keller@mail.example', 'dunes', 3, 90);
  mail('winner@prizes.example', 'city', 1, 80);
  person.emailShieldOn = true;
  // Only now can the sender be blocked, because the record is looked up after the first e-mail has
  // come in.
  const blocked = findSender(world, person, 'winner@prizes.example');
  if (blocked) blocked.status = 'blocked';
  mail('aunt.june@mail.example', 'flowers', 2, 26);
  mail('aunt.june@mail.example', 'meadow', 1, 5);
  mail('tom.archer@mail.example', 'mountains', 4, 3);
}

/** What friends have sent each other, who asks to be a friend, and who e-mailed photos. */
export function seedFriends(
  world: World,
  { hannah, ruth, oliver, priya }: Record<'hannah' | 'ruth' | 'oliver' | 'priya', Person>,
) {
  seedConversation(world, hannah, ruth);
  seedRemark(world, hannah, oliver);
  const asked = (requester: Person, email: string, daysAgo: number) => {
    // No receiverId is set, so the receiver is found by the address. The request can thus wait for
    // somebody who has no account yet.
    const friendship = {
      requesterId: requester.id,
      email,
      accepted: false,
      requestedAt: Date.now() - daysAgo * DAY,
    };
    world.friendships.push(friendship);
    addEntry(world, friendship, { actorId: requester.id, event: 'send' }, friendship.requestedAt);
  };
  asked(priya, hannah.email, 1);
  asked(hannah, 'nora.weiss@mail.example', 3);
  seedMail(world, hannah);
}

const UNWANTED_SENDERS = ['deals', 'lottery', 'newsletter', 'offers', 'promo', 'survey'];

/** Photos and a comment from a friend, and e-mail from more blocked senders than the short list shows. */
export function seedInbox(world: World, person: Person, friend: Person) {
  const friendship = friendshipWith(world, person, friend.username);
  if (friendship)
    sendToFriend(world, friendship, friend, somePictures(world, friend, 'autumn', 5), Date.now() - 9 * DAY);
  seedRemark(world, person, friend);
  seedMail(world, person);
  // These senders are blocked without having sent anything.
  for (const name of UNWANTED_SENDERS) addSender(world, person, `${name}@bulk.example`).status = 'blocked';
}
