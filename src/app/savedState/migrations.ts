type Slice = Record<string, unknown>;
export type SavedRoot = Record<string, Slice | undefined>;
type Migration = (saved: SavedRoot) => SavedRoot;

export const SAVED_STATE_VERSION = 40;

const userName = (saved: SavedRoot) => (saved.user?.username as string | undefined) ?? '';

/** Keeps only the named slices, without inventing those that were not stored. */
function keep(saved: SavedRoot, names: string[]): SavedRoot {
  return Object.fromEntries(names.filter(name => saved[name]).map(name => [name, saved[name]]));
}

const onlyAvatarOwner = (saved: SavedRoot): SavedRoot => ({
  ...saved,
  avatar: { username: userName(saved) },
});

const keepAccount =
  (...more: string[]): Migration =>
  saved =>
    onlyAvatarOwner(keep(saved, ['user', 'app', 'prompts', ...more]));

const optimizeUploadByUser: Migration = saved => ({
  ...keepAccount('onboarding')(saved),
  settings: {
    ...saved.settings,
    username: userName(saved),
    optimizeUpload: { [userName(saved)]: saved.settings?.optimizeUpload ?? false },
  },
});

/**
 * Each one brings a stored record to the version that it is named after. 36 keeps so little that older records need
 * no steps of their own.
 */
const migrations: Readonly<Record<number, Migration>> = {
  36: keepAccount('abtesting'),
  37: keepAccount('onboarding', 'abtesting'),
  38: keepAccount('onboarding'),
  39: keepAccount('onboarding'),
  40: optimizeUploadByUser,
};

/** A record of this version or a newer one is taken as it is. */
export function migrate(saved: SavedRoot, version: number): SavedRoot {
  return Object.entries(migrations)
    .map(([target, migration]) => ({ target: Number(target), migration }))
    .filter(({ target }) => target > version)
    .sort((a, b) => a.target - b.target)
    .reduce((record, { migration }) => migration(record), saved);
}
