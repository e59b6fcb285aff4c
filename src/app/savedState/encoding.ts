import { withRecentItems } from '@/state/activity/activityFeedSlice';
import { withRecentEntries } from '@/state/friends/friendActivitiesSlice';
import { withCopies, withoutCopies } from '@/state/playlists/savedPlaylists';

type Slice = Record<string, unknown>;
export type SavedSlices = Record<string, Slice>;
/** Texts by storage key; undefined removes the key. */
export type Changes = Record<string, string | undefined>;

/** Fields that are saved by other means, see `albumContents`. */
const SAVED_APART: Readonly<Record<string, readonly string[]>> = { playlists: ['playlistContent'] };

/** Fields that are cut down to what a start needs; most grow while somebody scrolls. */
const SHORTENED: Readonly<Record<string, (slice: Slice) => Slice>> = {
  activityFeed: withRecentItems,
  // No response outlives the application, so a mark that waits for one would stay for good.
  emailShield: () => ({ validatingRequest: [] }),
  friendActivities: withRecentEntries,
  playlists: withoutCopies,
};

/** Puts back what can be made from the rest. */
const COMPLETED: Readonly<Record<string, (slice: Slice) => Slice>> = { playlists: withCopies };

/** Tokens have their place in the secure store; passwords and upload permits are asked for again. */
const SECRET_FIELDS: Readonly<Record<string, readonly string[]>> = {
  user: ['token'],
  google: ['accessToken', 'idToken', 'refreshToken', 'serverAuthCode'],
  facebook: ['accessToken'],
  instagram: ['accessToken', 'token'],
  avatar: ['uploadPolicy'],
  gifting: ['s3UploadUrl', 'uploadPolicy'],
  events: ['password', 'passwordHash', 'uploadPolicy'],
  // A TV is driven with its token alone, which is the key of its record, too.
  playlists: ['tvSession'],
  digitalSuccession: ['cancelToken'],
};

/** URLs may carry a session; & and # end it in the written text as they do in a URL. */
export const withoutSessions = (text: string) =>
  text.includes('token=') ? text.replace(/token=(?:[^&#"\\]|\\.)*/g, 'token=') : text;

/** The text of a slice's value, without its secrets. */
function encode(name: string, value: unknown) {
  const secrets = SECRET_FIELDS[name] ?? [];
  const text = JSON.stringify(value, (field, inner) => {
    if (secrets.includes(field)) return undefined;
    // An error would come back as an empty record; its message survives.
    return inner instanceof Error ? inner.message : inner;
  });
  return withoutSessions(text);
}

/** What to write so that storage follows one slice from `before` to `after`. */
export function changesOf(name: string, before: Slice | undefined, after: Slice): Changes {
  const apart = SAVED_APART[name] ?? [];
  const fields = Object.keys({ ...before, ...after }).filter(field => !apart.includes(field));
  if (before && fields.every(field => before[field] === after[field])) return {};
  const empty = Object.fromEntries(apart.map(field => [field, {}]));
  return { [name]: encode(name, { ...after, ...SHORTENED[name]?.(after), ...empty }) };
}

/** What a stored text holds; nothing when it is damaged. */
export function parse(key: string, text: string | undefined): unknown {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch (error) {
    console.warn(`The saved "${key}" could not be read`, error);
    return undefined;
  }
}

/** A slice that cannot be read is left out. */
export const decode = (stored: Readonly<Record<string, string>>): SavedSlices =>
  Object.fromEntries(
    Object.entries(stored).flatMap(([key, text]) => {
      const slice = parse(key, text);
      if (slice === undefined) return [];
      return [[key, (slice && COMPLETED[key]?.(slice as Slice)) ?? (slice as Slice)]];
    }),
  );
