type Slice = Record<string, unknown>;
export type SavedRoot = Record<string, Slice | undefined>;
type Migration = (saved: SavedRoot) => SavedRoot;

export const SAVED_STATE_VERSION = 40;

const userName = (saved: SavedRoot) => (saved.user?.username as string | undefined) ?? '';

/** Keeps only the named slices, without inventing those that were not stored. */
function keep(saved: SavedRoot, names: string[]): SavedRoot {
  return Object.fromEntries(names.filter(name => saved[name]).map(name => [name, saved[name]]));
}

const withLastFrame = (saved: SavedRoot): SavedRoot =>
  saved.frames ? { ...saved, frames: { lastAccessedFrame: 0, ...saved.frames } } : saved;

const withAvatarOwner = (saved: SavedRoot): SavedRoot => ({
  ...saved,
  avatar: { ...saved.avatar, username: userName(saved) },
});

const onlyAvatarOwner = (saved: SavedRoot): SavedRoot => ({
  ...saved,
  avatar: { username: userName(saved) },
});

const firstSlices = ['user', 'app', 'prompts', 'onboarding', 'frames'];

const keepFrames: Migration = saved => withLastFrame(keep(saved, firstSlices));
const keepTests: Migration = saved => withLastFrame(keep(saved, [...firstSlices, 'abtesting']));

const emptySharedPlaylists: Migration = saved => ({
  ...withAvatarOwner(withLastFrame(keep(saved, [...firstSlices, 'abtesting', 'sharedPlaylists', 'avatar']))),
  sharedPlaylists: { ...saved.sharedPlaylists, playlistById: {} },
});

const emptyFrameMaps: Migration = saved => ({
  ...emptySharedPlaylists(saved),
  frames: {
    lastAccessedFrame: 0,
    ...saved.frames,
    frameIds: [],
    frame: {},
    frameState: {},
    frameStatus: {},
    framePlaylistIds: {},
    framePlaylist: {},
    frameSettings: {},
    frameNeedUpdate: {},
    frameSpecs: {},
  },
  playlists: { ...saved.playlists, playlistFrameIds: {}, playlistFrame: {} },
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

/** Each one brings a stored record to the version that it is named after. */
const migrations: Readonly<Record<number, Migration>> = {
  1: keepFrames,
  2: keepFrames,
  25: keepFrames,
  26: keepFrames,
  27: keepFrames,
  28: keepTests,
  29: keepTests,
  30: emptySharedPlaylists,
  31: emptyFrameMaps,
  32: emptyFrameMaps,
  33: emptyFrameMaps,
  34: keepAccount('onboarding', 'abtesting'),
  35: keepAccount('onboarding', 'abtesting'),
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
