/*
 * Keeps one record per user name of what that person has not looked at yet. Readers get it from
 * badgeOf; changes go through changeBadge, which stores the merged record and emits it as an
 * event. markPlaylist and the listener set up by connectBadges add marks, while the functions in
 * seenMarks work out which ones to take away. Those functions store nothing themselves: their
 * result is a partial badge that still has to be passed to changeBadge.
 */
import { personById } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';

/** What a person has not seen yet, in the form of the badge query. */
export interface Badge {
  username: string;
  /**
   * Invitations still waiting for an answer; the unseen list beside it can be emptied earlier, by
   * a look at the tab.
   */
  playlistInvite: (string | number)[];
  unseenPlaylistInvite: (string | number)[];
  /** JSON text of a map by playlist id, like `playlistLike`. */
  playlistUpdate: string;
  playlistLastSeenTimestamp: string;
  playlistLastUpdateTimestamp: string;
  unseenPlaylistUpdate: (string | number)[];
  playlistLike: string;
  unseenPlaylistLike: (string | number)[];
  unseenNotificationFeed: boolean;
  unseenFriendComment: string[];
  unseenFrameInvite: (string | number)[];
}

const badgeStore = (_world: World) => new Map<string, Badge>();

const emptyBadge = (username: string): Badge => ({
  username,
  playlistInvite: [],
  unseenPlaylistInvite: [],
  playlistUpdate: '{}',
  playlistLastSeenTimestamp: '{}',
  playlistLastUpdateTimestamp: '{}',
  unseenPlaylistUpdate: [],
  playlistLike: '{}',
  unseenPlaylistLike: [],
  unseenNotificationFeed: false,
  unseenFriendComment: [],
  unseenFrameInvite: [],
});

/**
 * The empty badge is not stored, so editing the result is no substitute for changeBadge.
 */
export const badgeOf = (world: World, username: string): Badge =>
  world.store(badgeStore).get(username) ?? emptyBadge(username);

/** Changes someone's badge record and tells their open applications. */
export function changeBadge(
  world: World,
  { username }: Pick<Person, 'username'>,
  changes: Partial<Badge>,
): Badge {
  // The merge is shallow: a list in changes replaces the old one, so callers pass the complete new
  // list. The user name comes last so that changes cannot alter it.
  const badge = { ...badgeOf(world, username), ...changes, username };
  world.store(badgeStore).set(username, badge);
  world.events.emit('badge', badge);
  return badge;
}

type PlaylistMark = 'playlistUpdate' | 'playlistLike';

/**
 * Sets or overwrites one entry with the current time in milliseconds; the argument must be valid
 * JSON, as the '{}' of an empty badge is.
 */
const withEntry = (map: string, id: number) => JSON.stringify({ ...JSON.parse(map), [id]: Date.now() });

/** Marks a playlist as holding something new for one person. */
export function markPlaylist(world: World, person: Person, playlistId: number, mark: PlaylistMark) {
  const badge = badgeOf(world, person.username);
  const unseen = mark === 'playlistUpdate' ? 'unseenPlaylistUpdate' : 'unseenPlaylistLike';
  // Leaves one entry per playlist, the newest last: marking 4 in a list of 4 and '9' gives '9',
  // '4'.
  const others = badge[unseen].filter(id => Number(id) !== playlistId);
  changeBadge(world, person, {
    [mark]: withEntry(badge[mark], playlistId),
    [unseen]: [...others, String(playlistId)],
    playlistLastUpdateTimestamp: withEntry(badge.playlistLastUpdateTimestamp, playlistId),
  });
}

/** New photos in a shared playlist give everybody a badge except the sender. */
export function connectBadges(world: World) {
  world.events.on('addedToPlaylist', ({ sender, playlist }) => {
    // People with an open invitation get no mark.
    const accepted = playlist.members.filter(member => member.accepted);
    for (const id of [playlist.ownerId, ...accepted.map(member => member.personId)]) {
      const person = personById(world, id);
      // Compares records, so sender has to be the same object that personById returns.
      if (person && person !== sender) markPlaylist(world, person, playlist.id, 'playlistUpdate');
    }
  });
}

function withoutEntry(map: string, id: string) {
  // Taking '4' out of {"4":1,"9":2} leaves {"9":2}; an id that is missing changes nothing.
  const { [id]: _seen, ...others } = JSON.parse(map) as Record<string, unknown>;
  return JSON.stringify(others);
}

type SeenMark = (badge: Badge, seen: Record<string, unknown>) => Partial<Badge>;

const without = <T>(list: T[], seen: unknown) => {
  // Comparing as text lets 3 match '3'. Anything but an array counts as nothing seen and leaves
  // the list as it is.
  const ids = new Set(Array.isArray(seen) ? seen.map(String) : []);
  return list.filter(entry => !ids.has(String(entry)));
};

/** One entry for each mutation with which the application reports what has been looked at. */
export const seenMarks: Record<string, SeenMark> = {
  // Empties just the unseen lists; playlistInvite and the maps by playlist stay.
  seenPhotosTab: (badge, seen) => ({
    unseenPlaylistInvite: without(badge.unseenPlaylistInvite, seen.playlistInvite),
    unseenPlaylistUpdate: without(badge.unseenPlaylistUpdate, seen.playlistUpdate),
    unseenPlaylistLike: without(badge.unseenPlaylistLike, seen.playlistLike),
  }),
  seenPlaylist: (badge, seen) => {
    // Text is needed here because the keys of the JSON maps are strings; withEntry takes the
    // number back.
    const id = String(seen.playlistId);
    return {
      playlistUpdate: withoutEntry(badge.playlistUpdate, id),
      playlistLike: withoutEntry(badge.playlistLike, id),
      playlistLastSeenTimestamp: withEntry(badge.playlistLastSeenTimestamp, Number(id)),
      unseenPlaylistUpdate: without(badge.unseenPlaylistUpdate, [id]),
      unseenPlaylistLike: without(badge.unseenPlaylistLike, [id]),
    };
  },
  seenNotificationFeedTab: () => ({ unseenNotificationFeed: false }),
  seenFriendComment: (badge, seen) => ({
    unseenFriendComment: without(badge.unseenFriendComment, [seen.itemId]),
  }),
  seenFramesTab: (badge, seen) => ({
    unseenFrameInvite: without(badge.unseenFrameInvite, seen.frameInvite),
  }),
};
