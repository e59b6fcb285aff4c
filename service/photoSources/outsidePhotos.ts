import { type Call, Reply } from '../http/routes';
import { pictureUrl } from '../media/mediaUrls';
import { type SceneKind, sceneOf } from '../media/scenes';
import { makePicture } from '../world/makePicture';
import type { Picture } from '../world/records';
import type { World } from '../world/world';

/** Owner of everything that lies at other companies; no account has this id. */
const OUTSIDE = { id: 1 };
const DAY = 86_400_000;

export interface OutsideAlbum {
  id: string;
  title: string;
  shared: boolean;
  pictures: Picture[];
}

const shoots: [title: string, count: number, kinds: SceneKind[], shared?: boolean][] = [
  ['A Week in the Dolomites', 64, ['mountains', 'meadow', 'lake']],
  ['Harbor Lights', 18, ['city', 'sunset']],
  ['Balloon Festival', 12, ['balloons', 'sunset']],
  ['October Walks', 27, ['autumn', 'forest'], true],
  ['Beach House 2025', 33, ['beach', 'dunes', 'sunset'], true],
  ['Nothing Yet', 0, ['lake']],
];

/** The sample library that every connected account outside the service shows. */
export const outsideAlbums = (world: World): OutsideAlbum[] =>
  shoots.map(([title, count, kinds, shared = false], album) => ({
    id: `album-${album + 1}`,
    title,
    shared,
    pictures: Array.from({ length: count }, (_, index) =>
      makePicture(world, OUTSIDE, {
        scene: sceneOf(kinds[index % kinds.length] ?? 'lake', Math.floor(index / kinds.length) + album),
        takenAt: Date.now() - (album * 40 + 12) * DAY - index * 3_600_000,
      }),
    ),
  }));

export const outsidePictures = (world: World) =>
  world
    .store(outsideAlbums)
    .flatMap(({ pictures }) => pictures)
    .sort((one, other) => other.takenAt - one.takenAt);

/** The token of the outside account: as a bearer, or in the URL. */
export const outsideToken = ({ headers, query }: Call) =>
  /^Bearer (.+)$/i.exec(headers.authorization ?? '')?.[1] ?? query.get('access_token') ?? '';

/** A page of a list and the mark of the next one. */
export function pageOf<Item>(items: Item[], mark: unknown, size: number) {
  const start = Number(mark) || 0;
  const end = start + size;
  return { items: items.slice(start, end), next: end < items.length ? String(end) : undefined };
}

/** A refusal in the form of another company; its type must not look like the end of our own session. */
export const refusal = (status: number, message: string) =>
  new Reply(status, { message, error: { code: status, message, type: 'OAuthException' } });

export const sizesOf = (origin: string, picture: Picture) => ({
  preview: pictureUrl(origin, picture, 'preview'),
  original: pictureUrl(origin, picture, 'original'),
  thumbnail: pictureUrl(origin, picture, 'thumbnail'),
});
