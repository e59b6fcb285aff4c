/*
 * Keeps a list of entries for each friendship and turns them into responses as one of the two
 * people sees them. `addEntry` puts new entries in front with growing timestamps, and readers rely
 * on that order for paging and for finding the latest. `visibleEntries` leaves out what only the
 * other side may see, after which `activityResponse` builds the answer, with `contentResponse` for
 * pictures and `remarkResponse` for comments. Since each side has its own copies, these functions
 * need the person whose copies to show.
 */
import { digestOf, pictureUrl, videoUrl } from '../media/mediaUrls';
import { fullName } from '../world/findRecords';
import type { Friendship, Person, Picture } from '../world/records';
import type { World } from '../world/world';
import { otherSide } from './friendships';

/**
 * The map's keys are person ids, as `exchangedCopies` looks them up.
 */
interface Exchange {
  /** Each side has copies of its own. */
  pictures: Map<number, Picture[]>;
  /** The album that took the copies of the receiving side. */
  albumId: number;
}

export interface PhotoRemark {
  id: number;
  text: string;
  /** The picture's digest, which all its copies share. */
  digest: string;
  /**
   * The entry whose exchange contains the photo. It tells who sent the photo and leads to each
   * side's copies, so the remark needs no picture ids.
   */
  about: ConversationEntry;
}

export interface ConversationEntry {
  /** No two entries of a conversation share one. */
  timestamp: number;
  /** Of an event between the two: who asked for the friendship. Otherwise who did it. */
  actorId: number;
  /**
   * 'accept' follows a decision of the receiver, 'auto-add' comes right after 'send' when no
   * decision is needed.
   */
  event?: 'send' | 'accept' | 'auto-add';
  exchange?: Exchange;
  remark?: PhotoRemark;
  /** Seen only by the person who deleted. */
  deletedKeys?: string[];
}

/**
 * Keyed by the friendship object itself, so a copy with equal fields would find an empty
 * conversation.
 */
const conversations = (_world: World) => new Map<Friendship, ConversationEntry[]>();

/** Newest first */
export const conversationOf = (world: World, friendship: Friendship): ConversationEntry[] =>
  world.store(conversations).get(friendship) ?? [];

export function addEntry(
  world: World,
  friendship: Friendship,
  entry: Omit<ConversationEntry, 'timestamp'>,
  at = Date.now(),
): ConversationEntry {
  const earlier = conversationOf(world, friendship);
  // With the newest entry at 1000, one added at 1000 or at 900 gets 1001. This keeps timestamps
  // unique and the list sorted even when the clock stands still or goes back.
  const added = { ...entry, timestamp: Math.max(at, (earlier[0]?.timestamp ?? 0) + 1) };
  // Stores a new array, so a list that a caller got earlier does not change under it.
  world.store(conversations).set(friendship, [added, ...earlier]);
  return added;
}

export const visibleEntries = (world: World, friendship: Friendship, person: Person) =>
  conversationOf(world, friendship).filter(
    ({ deletedKeys, actorId }) => !deletedKeys || actorId === person.id,
  );

export const exchangedCopies = (entry: ConversationEntry, person: Person): Picture[] =>
  entry.exchange?.pictures.get(person.id) ?? [];

/**
 * Searches from the newest entry on, so a photo exchanged twice is tied to the latest exchange.
 */
export const findExchange = (world: World, friendship: Friendship, digest: string) =>
  conversationOf(world, friendship).find(({ exchange }) =>
    [...(exchange?.pictures.values() ?? [])].flat().some(({ key }) => digestOf(key) === digest),
  );

/**
 * A duration above 0 marks a video: key 'k1' becomes 'video:k1', and 'photo:k1' with duration 0.
 */
export const successKey = ({ key, duration }: Picture) => `${duration > 0 ? 'video' : 'photo'}:${key}`;

function contentResponse(world: World, origin: string, pictures: Picture[]) {
  // An exchange keeps its picture objects even after they have left the world, so presence has to
  // be asked for by id.
  const isPresent = ({ id }: Picture) => world.pictures.has(id);
  // A missing picture leaves an empty text rather than a gap, so the same index means the same
  // picture in all the lists. `remarkResponse` depends on this.
  const urls = (make: (picture: Picture) => string) =>
    pictures.map(picture => (isPresent(picture) ? make(picture) : ''));
  // Uses the plain key even for a missing picture, which `photos` lists with '.DELETED' added.
  const byKey = <Value>(value: (picture: Picture) => Value) =>
    Object.fromEntries(pictures.map(picture => [picture.key, value(picture)]));
  return {
    photos: pictures.map(picture => (isPresent(picture) ? picture.key : `${picture.key}.DELETED`)),
    thumbnailUrls: urls(picture => pictureUrl(origin, picture, 'thumbnail')),
    previewUrls: urls(picture => pictureUrl(origin, picture, 'preview')),
    imageUrls: urls(picture =>
      picture.duration > 0 ? videoUrl(origin, picture) : pictureUrl(origin, picture, 'original'),
    ),
    successKeys: pictures.map(successKey),
    caption: byKey(({ caption }) => caption),
    metadata: byKey(({ orientation }) => ({ orientation })),
  };
}

function remarkResponse(world: World, origin: string, person: Person, author: string, remark: PhotoRemark) {
  const copies = exchangedCopies(remark.about, person);
  const content = contentResponse(world, origin, copies);
  // Is -1 when this side has no such copy, and the fields below then fall back. The URL uses `||`
  // so that the empty text of a deleted picture also becomes a blank.
  const index = copies.findIndex(({ key }) => digestOf(key) === remark.digest);
  // `sender` is the author of the comment, whereas `isSender` and `timestamp` describe the
  // exchange that brought the photo.
  return {
    comment: remark.text,
    sender: author,
    isSender: remark.about.actorId === person.id,
    s3key: content.photos[index] ?? '',
    photoUrl: content.thumbnailUrls[index] || ' ',
    timestamp: remark.about.timestamp,
    content,
  };
}

/**
 * One entry as one side sees it. The application tells a sent from a received entry by which side is named; the
 * friends list wants a blank for the person's own side, the conversation an empty text.
 */
export function activityResponse(
  { world, origin, person }: { world: World; origin: string; person: Person },
  friendship: Friendship,
  entry: ConversationEntry,
  ownSide: '' | ' ' = '',
) {
  const friend = otherSide(world, friendship, person);
  // Someone invited by e-mail may have no account yet; the address then serves as both username
  // and full name.
  const named = friend ? [friend.username, fullName(friend)] : [friendship.email, friendship.email];
  const own = [ownSide, ownSide];
  // Whoever acted is the sender. When Hannah sends to Ruth, Hannah's view has a blank sender and
  // Ruth as receiver, and Ruth's view has Hannah as sender and a blank receiver.
  const [[sender, senderFullName], [receiver, receiverFullName]] =
    entry.actorId === person.id ? [own, named] : [named, own];
  const { event, exchange, remark, deletedKeys, timestamp } = entry;
  // A comment names its author in full on both sides, so the blanked `sender` cannot be used for
  // it.
  const author = entry.actorId === person.id ? person.username : (friend?.username ?? '');
  const copies = exchangedCopies(entry, person);
  return {
    sender,
    senderFullName,
    receiver,
    receiverFullName,
    username: person.username,
    timestamp,
    ...(event && { connectionEvent: { type: event } }),
    ...(exchange && {
      mediaExchange: {
        type: 'person',
        count: copies.length,
        ...(entry.actorId !== person.id && { albumId: exchange.albumId }),
        content: contentResponse(world, origin, copies),
      },
    }),
    ...(remark && { comment: remarkResponse(world, origin, person, author, remark) }),
    ...(deletedKeys && { deletedPhotos: deletedKeys }),
  };
}
