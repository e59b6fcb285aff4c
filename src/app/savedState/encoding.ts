import type { RestoredEntries } from '@/core/action';
import { withRecentItems } from '@/state/activity/activityFeedSlice';
import { withRecentEntries } from '@/state/friends/friendActivitiesSlice';

type Slice = Record<string, unknown>;
export type SavedSlices = Record<string, Slice>;
/** Texts by storage key; undefined removes the key. */
export type Changes = Record<string, string | undefined>;

/**
 * Maps whose entries are large and change one at a time: each entry has a key of its own, so that one opened
 * album does not rewrite all the others.
 */
const SPLIT_MAPS: Readonly<Record<string, readonly string[]>> = { playlists: ['playlistContent'] };

/** Fields that are cut down to what a start needs; most grow while somebody scrolls. */
const SHORTENED: Readonly<Record<string, (slice: Slice) => Slice>> = {
  activityFeed: withRecentItems,
  // No response outlives the application, so a mark that waits for one would stay for good.
  emailShield: () => ({ validatingRequest: [] }),
  friendActivities: withRecentEntries,
};

const SEPARATOR = '/';
/** Entries sort behind all slices, so that these can be read in one go. */
export const FIRST_ENTRY = '~';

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
const withoutSessions = (text: string) =>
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

/**
 * Entries of split maps are plain data without secret fields. They are written again with each page that arrives
 * while somebody scrolls, and to be asked about every value would hold up the list.
 */
const encodeEntry = (entry: unknown) => withoutSessions(JSON.stringify(entry));

function changesOfMap(prefix: string, before: Slice = {}, after: Slice = {}): Changes {
  const changes: Changes = {};
  if (before === after) return changes;
  for (const id of Object.keys(after)) {
    if (after[id] !== before[id]) changes[prefix + id] = encodeEntry(after[id]);
  }
  for (const id of Object.keys(before)) {
    if (!(id in after)) changes[prefix + id] = undefined;
  }
  return changes;
}

/** What to write so that storage follows one slice from `before` to `after`; unchanged parts cost nothing. */
export function changesOf(name: string, before: Slice | undefined, after: Slice): Changes {
  if (before === after) return {};
  const split = SPLIT_MAPS[name] ?? [];
  const changes: Changes = {};
  for (const field of split) {
    const prefix = [FIRST_ENTRY + name, field, ''].join(SEPARATOR);
    Object.assign(changes, changesOfMap(prefix, before?.[field] as Slice, after[field] as Slice));
  }
  const ownFields = Object.keys({ ...before, ...after }).filter(field => !split.includes(field));
  if (!before || ownFields.some(field => before[field] !== after[field])) {
    changes[name] = encode(name, {
      ...after,
      ...SHORTENED[name]?.(after),
      ...Object.fromEntries(split.map(field => [field, {}])),
    });
  }
  return changes;
}

/** What stored texts hold; one that cannot be read is left out. */
function parseAll(stored: Readonly<Record<string, string>>): [string, Slice][] {
  return Object.entries(stored).flatMap(([key, text]) => {
    try {
      return [[key, JSON.parse(text)] as [string, Slice]];
    } catch (error) {
      console.warn(`The saved "${key}" could not be read`, error);
      return [];
    }
  });
}

export const decode = (stored: Readonly<Record<string, string>>): SavedSlices =>
  Object.fromEntries(parseAll(stored));

/** Sorts stored entries into `restored`, by the slice and the field that they belong to. */
export function decodeEntries(stored: Readonly<Record<string, string>>, restored: RestoredEntries) {
  for (const [key, value] of parseAll(stored)) {
    const [name = '', field = '', ...id] = key.slice(FIRST_ENTRY.length).split(SEPARATOR);
    restored[name] ??= {};
    restored[name][field] ??= {};
    restored[name][field][id.join(SEPARATOR)] = value;
  }
}
