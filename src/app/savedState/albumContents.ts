import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { type Changes, parse, withoutSessions } from './encoding';

// The contents of albums are most of what is saved. Each album has a key of its own, and each piece of its list
// another, so that a page that arrives writes that page.

export type AlbumContents = Readonly<Record<string, PlaylistContentPage>>;

/** They sort behind all slices, so that a start can read these in one go. */
export const FIRST_CONTENT = '~';
const CONTENTS = '~playlists/pieces/';
/** Where each album was saved in one. */
const FORMER_CONTENTS = '~playlists/playlistContent/';
const LAST = 'last';
/** Photos in a piece, in the mean. */
const LENGTH = 32;

type Pieces = ReadonlyMap<string, readonly PlaylistSlide[]>;

/** True for the same photos always, and for one in so many. */
function endsPiece(id: string) {
  let hash = 0x811c9dc5;
  for (let index = 0; index < id.length; index += 1) {
    hash = Math.imul(hash ^ id.charCodeAt(index), 0x01000193);
  }
  return (hash >>> 8) % LENGTH === 0;
}

const known = new WeakMap<readonly PlaylistSlide[], Pieces>();

/**
 * Cuts a list behind certain photos, wherever they stand, and names each piece after its last one. What arrives,
 * goes or moves changes only the pieces around it, not all that follow.
 */
function piecesOf(slides: readonly PlaylistSlide[] = []): Pieces {
  const held = known.get(slides);
  if (held) return held;
  const pieces = new Map<string, readonly PlaylistSlide[]>();
  let start = 0;
  slides.forEach(({ uniqueHtmlId: id }, index) => {
    if (!endsPiece(id) || pieces.has(id)) return;
    pieces.set(id, slides.slice(start, index + 1));
    start = index + 1;
  });
  if (start < slides.length) pieces.set(LAST, slides.slice(start));
  known.set(slides, pieces);
  return pieces;
}

const isSameList = (held: readonly unknown[] | undefined, list: readonly unknown[]) =>
  held?.length === list.length && list.every((item, index) => item === held[index]);

/** These are plain data without secret fields, and to ask about every value would hold up a list that scrolls. */
const encode = (value: unknown) => withoutSessions(JSON.stringify(value));

function changesOfAlbum(key: string, before?: PlaylistContentPage, after?: PlaylistContentPage): Changes {
  const [old, now] = [piecesOf(before?.slides), piecesOf(after?.slides)];
  const changes: Changes = {};
  for (const name of old.keys()) if (!now.has(name)) changes[`${key}/${name}`] = undefined;
  for (const [name, slides] of now) {
    if (!isSameList(old.get(name), slides)) changes[`${key}/${name}`] = encode(slides);
  }
  changes[key] = after && encode({ ...after, slides: [...now.keys()] });
  return changes;
}

/** What to write so that storage follows the albums; unchanged parts cost nothing. */
export function changesOfContents(before: AlbumContents, after: AlbumContents): Changes {
  const changes: Changes = {};
  if (before === after) return changes;
  for (const id of Object.keys({ ...before, ...after })) {
    if (before[id] !== after[id])
      Object.assign(changes, changesOfAlbum(CONTENTS + id, before[id], after[id]));
  }
  return changes;
}

/** The stored keys of each album, by its id. */
export function keysByAlbum(keys: readonly string[]): Map<string, string[]> {
  const albums = new Map<string, string[]>();
  for (const key of keys) {
    const prefix = [CONTENTS, FORMER_CONTENTS].find(start => key.startsWith(start));
    const id = prefix ? (key.slice(prefix.length).split('/')[0] ?? '') : '';
    albums.set(id, [...(albums.get(id) ?? []), key]);
  }
  return albums;
}

/** An album's contents from their texts, and which of these belong to nothing any more. */
export function readAlbum(id: string, texts: Readonly<Record<string, string>>) {
  const key = CONTENTS + id;
  const page = parse(key, texts[key]) as { slides?: string[] } | undefined;
  if (!page) {
    const former = parse(id, texts[FORMER_CONTENTS + id]) as PlaylistContentPage | undefined;
    return { page: former, isFormer: true, unused: Object.keys(texts) };
  }
  const names = page.slides ?? [];
  const used = new Set([key, ...names.map(name => `${key}/${name}`)]);
  const pieces = names.map(name => parse(`${key}/${name}`, texts[`${key}/${name}`]) as PlaylistSlide[]);
  return {
    page: { ...page, slides: pieces.flatMap(piece => piece ?? []) } as PlaylistContentPage,
    isFormer: false,
    unused: Object.keys(texts).filter(each => !used.has(each)),
  };
}
