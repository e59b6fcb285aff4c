import type { Store } from 'redux';
import { type Action, CONTENTS_RESTORED } from '@/core/action';
import { UNSHARED } from '@/core/playlists/playlistConstants';
import type { StateStorage } from '@/platform/stateStorage/types';
import type { RootState } from '@/state/rootState';
import {
  type AlbumContents,
  changesOfContents,
  FIRST_CONTENT,
  keysByAlbum,
  readAlbum,
} from './albumContents';
import type { Changes } from './encoding';

/** Pieces of an album that are read at a time: a few hundred photos, which hold up nobody. */
const PIECES_AT_ONCE = 8;
/** So many albums come back together, as each time all screens look whether they show them. */
const ALBUMS_AT_ONCE = 25;

const removal = (keys: string[]): Changes => Object.fromEntries(keys.map(key => [key, undefined]));

/** Without the albums that are in no list and on no frame any more. */
function presentContents({ playlists, frames }: RootState): AlbumContents {
  const { playlistIds, playlist, playlistContent, framePlaylist } = playlists;
  if (!playlistIds) return playlistContent;
  const onFrames = Object.entries(framePlaylist).flatMap(([id, held]) => (frames.frame[id] ? [held] : []));
  const isPresent = (id: string) =>
    [playlist, ...onFrames].some(held => held[Number(id)] && held[Number(id)]?.type !== UNSHARED);
  const ids = Object.keys(playlistContent);
  if (ids.every(isPresent)) return playlistContent;
  return Object.fromEntries(Object.entries(playlistContent).filter(([id]) => isPresent(id)));
}

/** The contents of albums: most of what is saved, and nothing that a first screen shows. */
export function createSavedContents(store: Store<RootState, Action>, storage: StateStorage) {
  /** What is stored; absent until that has been read. */
  let written: AlbumContents | undefined;
  let leftover: Changes = {};
  let isReading = false;

  async function readPieces(keys: string[]) {
    const texts: Record<string, string> = {};
    for (let at = 0; at < keys.length; at += PIECES_AT_ONCE) {
      Object.assign(texts, await storage.read(keys.slice(at, at + PIECES_AT_ONCE)));
    }
    return texts;
  }

  /** Gives back album by album, and says what is stored. Somebody else's, or an older version's, are removed. */
  async function giveBack(owner: string | undefined): Promise<AlbumContents> {
    const keys = await storage.keysFrom(FIRST_CONTENT);
    const isTheirs = () => !!owner && store.getState().user.username === owner;
    const all: Record<string, AlbumContents[string]> = {};
    let batch: typeof all = {};
    const dispatchBatch = () => {
      store.dispatch({ type: CONTENTS_RESTORED, payload: batch });
      batch = {};
    };
    for (const [id, pieces] of keysByAlbum(keys)) {
      const { page, isFormer, unused } = readAlbum(id, await readPieces(pieces));
      if (!isTheirs()) break;
      if (page && isFormer)
        await storage.write({ ...removal(unused), ...changesOfContents({}, { [id]: page }) });
      else leftover = { ...leftover, ...removal(unused) };
      if (page) batch[id] = all[id] = page;
      if (Object.keys(batch).length === ALBUMS_AT_ONCE) dispatchBatch();
    }
    if (!isTheirs()) {
      leftover = removal(keys);
      return {};
    }
    dispatchBatch();
    return all;
  }

  return {
    /** True when they have come back now, and storage can follow them. */
    async restore(owner: string | undefined): Promise<boolean> {
      if (isReading || written) return false;
      isReading = true;
      try {
        written = await giveBack(owner);
        return true;
      } catch (error) {
        console.warn('The contents of the albums could not be read', error);
        return false;
      } finally {
        isReading = false;
      }
    },

    /** What to write now, and what to call when it is written. */
    follow(state: RootState): { changes: Changes; confirm: () => void } {
      if (!written) return { changes: {}, confirm: () => undefined };
      const contents = presentContents(state);
      const changes = { ...leftover, ...changesOfContents(written, contents) };
      const confirm = () => {
        written = contents;
        leftover = {};
      };
      return { changes, confirm };
    },
  };
}
