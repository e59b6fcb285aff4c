/**
 * Builds the query, the subscription and the mutations for the app badge as plain texts. Each of
 * them asks for badge fields in return, so the answer to a "seen" mutation carries badge values
 * too. The field lists are put together from shared parts, so a change to one part reaches several
 * documents at once.
 */
const PLAYLIST_FIELDS =
  'username playlistInvite unseenPlaylistInvite playlistUpdate playlistLastSeenTimestamp ' +
  'playlistLastUpdateTimestamp unseenPlaylistUpdate';
const OTHER_FIELDS = 'unseenNotificationFeed unseenFriendComment unseenFrameInvite';
const FIELDS = `${PLAYLIST_FIELDS} playlistLike unseenPlaylistLike ${OTHER_FIELDS}`;
/**
 * The same fields as in `FIELDS`, only in another order; a field added to one has to be added to
 * the other by hand.
 */
const FEED_FIELDS =
  'username playlistInvite playlistLike unseenPlaylistLike unseenPlaylistInvite playlistUpdate ' +
  `playlistLastSeenTimestamp playlistLastUpdateTimestamp unseenPlaylistUpdate ${OTHER_FIELDS}`;
/**
 * Answers to documents with this list carry neither `playlistLike` nor `unseenPlaylistLike`, so
 * their absence says nothing about likes.
 */
const FIELDS_WITHOUT_LIKES = `${PLAYLIST_FIELDS} ${OTHER_FIELDS}`;

// JSON texts are valid literals of the query language, escapes included.
const text = (value: string | number) => JSON.stringify(String(value));
/**
 * Null and undefined become "[]", so a mutation called without arguments still has a valid list in
 * each place.
 */
const list = (values: unknown) => JSON.stringify(values || []);

export const badgeQuery = `query getAppBadgeInfo { getAppBadgeInfo { ${FIELDS} } }`;

export const SubscriptionGQL = (username: string) =>
  `subscription subscribe { subscribeToAppBadgeInfoUpdate(username: ${text(username)}) { ${FIELDS} } }`;

// These tell the service what the user has seen; `markSeen` sends them.

export const seenPhotosTab = (playlistInvite?: unknown, playlistUpdate?: unknown, playlistLike?: unknown) =>
  `mutation seenPhotosTab { seenPhotosTab(playlistInvite: ${list(playlistInvite)}, ` +
  `playlistUpdate: ${list(playlistUpdate)}, playlistLike: ${list(playlistLike)}) { ${FIELDS} } }`;

/**
 * The id goes out in quotes even when it is a number: 7 becomes "7".
 */
export const seenPlaylist = (playlistId: string | number) =>
  `mutation seenPlaylist { seenPlaylist(playlistId: ${text(playlistId)}) { ${FIELDS} } }`;

export const seenNotificationFeed = () =>
  `mutation seenNotificationFeedTab { seenNotificationFeedTab { ${FEED_FIELDS} } }`;

/** A photo is named by its content digest. */
export const seenFriendComment = (itemId: string) =>
  `mutation seenFriendComment { seenFriendComment(itemId: ${text(itemId)}) { ${FIELDS_WITHOUT_LIKES} } }`;

export const seenFramesTab = (frameInvite?: unknown) =>
  `mutation seenFramesTab { seenFramesTab(frameInvite: ${list(frameInvite)}) { ${FIELDS_WITHOUT_LIKES} } }`;
