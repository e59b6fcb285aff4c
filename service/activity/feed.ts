/*
 * Keeps a list of activity entries for each person in a store of the world, and turns an entry
 * into the object that the routes send out. When an `addedToPlaylist` event arrives, the people
 * concerned each get an entry in their own feed and a notification that carries the id of that
 * entry. Adding or removing entries replaces a person's list, whereas the entries are shared
 * objects whose `seen` flag is changed in place.
 */
import { avatarUrl } from '../account/avatarRoutes';
import { pictureUrl } from '../media/mediaUrls';
import { changeBadge } from '../notifications/badges';
import { notify } from '../notifications/notify';
import { fullName, personById } from '../world/findRecords';
import type { Person, Picture, Playlist } from '../world/records';
import type { World } from '../world/world';

export interface FeedEntry {
  notificationId: string;
  timestamp: number;
  type: string;
  /** "${name}" stands for a field of `data`. */
  template: string;
  seen: boolean;
  actorId?: number;
  /** The picture on the row. */
  pictureId?: number;
  data: { actorName: string } & Record<string, unknown>;
}

/**
 * Type, template and data have to be given; `addFeedEntry` fills in the id, the time and `seen`.
 */
type NewEntry = Pick<FeedEntry, 'type' | 'template' | 'data'> & Partial<FeedEntry>;

const feeds = (_world: World) => new Map<number, FeedEntry[]>();

/** Newest first */
export const feedOf = (world: World, person: Person): FeedEntry[] => world.store(feeds).get(person.id) ?? [];

export function addFeedEntry(world: World, person: Person, entry: NewEntry): FeedEntry {
  // The spread comes last, so a caller can override the generated id, the time or `seen`; a key
  // that is present but undefined overrides too.
  const added = { notificationId: `feed-${world.nextId()}`, timestamp: Date.now(), seen: false, ...entry };
  // A caller may pass an older timestamp, so putting the entry in front is not enough. The sort is
  // stable: among equal timestamps the one added last stays first.
  const feed = [added, ...feedOf(world, person)].sort((one, other) => other.timestamp - one.timestamp);
  world.store(feeds).set(person.id, feed);
  if (!added.seen) changeBadge(world, person, { unseenNotificationFeed: true });
  return added;
}

export function removeFeedEntries(world: World, person: Person, isRemoved: (entry: FeedEntry) => boolean) {
  world.store(feeds).set(
    person.id,
    feedOf(world, person).filter(entry => !isRemoved(entry)),
  );
}

export function feedResponse(world: World, origin: string, entry: FeedEntry) {
  // The two ids are taken out of the answer and replaced by URLs; when the person or picture is
  // not found, the avatar or picture fields are simply absent.
  const { actorId, pictureId, data, ...item } = entry;
  const actor = personById(world, actorId);
  const picture = world.pictures.get(pictureId ?? 0);
  return {
    ...item,
    ...(actor && { avatar: { url: avatarUrl(origin, actor) } }),
    data: {
      ...data,
      ...(picture && {
        s3link: pictureUrl(origin, picture, 'thumbnail'),
        orientation: picture.orientation,
      }),
    },
  };
}

export const photoCount = (count: number) => (count === 1 ? 'a photo' : `${count} photos`);

export const pictureFields = (pictures: Picture[]) => ({
  pictureIds: pictures.map(({ id }) => id),
  mediaItemIds: pictures.map(({ id }) => id),
});

/**
 * The default timestamp is evaluated once for each call, so all entries of one announcement carry
 * the same time.
 */
export function announceContent(
  world: World,
  sender: Person,
  playlist: Playlist,
  pictures: Picture[],
  timestamp = Date.now(),
) {
  const accepted = playlist.members.filter(member => member.accepted).map(({ personId }) => personId);
  // Without an accepted member nobody is told, not even an owner who is not the sender.
  if (accepted.length === 0) return;
  const { id: playlistId, name: playlistName } = playlist;
  for (const personId of [playlist.ownerId, ...accepted]) {
    const person = personById(world, personId);
    // This compares objects, not ids, so `sender` has to be the very object that `personById`
    // returns.
    if (!person || person === sender) continue;
    // The escaped placeholders stay in the template as text and are filled from `data`, while the
    // photo count is written in at once.
    const { notificationId } = addFeedEntry(world, person, {
      type: 'shared-playlist-content',
      template: `\${actorName} added ${photoCount(pictures.length)} to \${playlistName}`,
      timestamp,
      actorId: sender.id,
      ...(pictures[0] && { pictureId: pictures[0].id }),
      data: { actorName: fullName(sender), playlistId, playlistName, ...pictureFields(pictures) },
    });
    notify(world, person, {
      title: playlistName,
      body: `${fullName(sender)} added ${photoCount(pictures.length)} to ${playlistName}`,
      event: 'zyrDataUpdate',
      object: 'sharedPlaylists',
      details: { action: 'item-upload', playlistId },
      notificationFeedId: notificationId,
    });
  }
}

/** Tells the others of a shared playlist what somebody added to it. */
export function connectFeed(world: World) {
  world.events.on('addedToPlaylist', ({ sender, playlist, pictures }) =>
    announceContent(world, sender, playlist, pictures),
  );
}
