import { createHash } from 'node:crypto';
import type { Picture, PlaylistItem } from '../world/records';
import { signText } from '../world/tokens';

export type PictureSize = 'thumbnail' | 'preview' | 'original';

const SUFFIX = { thumbnail: '_MICRO_THUMBNAIL', preview: '_PREVIEW', original: '' } as const;
const VALID_SECONDS = 6 * 3600;

/** The storage name of a picture; the digest stays the same when a copy goes to another person. */
export function storageKey(ownerId: number, content: string | Buffer) {
  return `${ownerId}/${ownerId}_${createHash('md5').update(content).digest('hex')}.jpg`;
}

export const digestOf = (key: string) => /_([0-9a-f]{32})/.exec(key)?.[1] ?? '';

/** Signs a path under /media; the signature changes with every second, the path never does. */
export function signedUrl(origin: string, path: string) {
  const expires = Math.floor(Date.now() / 1000) + VALID_SECONDS;
  return `${origin}/media/${path}?expires=${expires}&signature=${signText(`${path}:${expires}`)}`;
}

export function isSignatureValid(path: string, query: URLSearchParams) {
  const policy = Buffer.from(query.get('Policy') ?? '', 'base64url').toString();
  const expires = Number(query.get('expires') ?? policy);
  const signature = query.get('signature') ?? query.get('Signature');
  return expires * 1000 > Date.now() && signature === signText(`${path}:${expires}`);
}

export const pictureUrl = (origin: string, { key }: Picture, size: PictureSize) =>
  signedUrl(origin, key.replace('.jpg', `${SUFFIX[size]}.jpg`));

export const videoUrl = (origin: string, { key }: Picture) => signedUrl(origin, key.replace('.jpg', '.mp4'));

/** Splits the name of a media file into the picture's key and what is asked of it. */
export function parseMediaPath(path: string): { key: string; size: PictureSize | 'video' } {
  if (path.endsWith('.mp4')) return { key: path.replace('.mp4', '.jpg'), size: 'video' };
  for (const size of ['thumbnail', 'preview'] as const) {
    if (path.includes(SUFFIX[size])) return { key: path.replace(SUFFIX[size], ''), size };
  }
  return { key: path, size: 'original' };
}

/** Items kept at Google are unsigned: whoever loads them appends "?token=" and the session token. */
export function itemUrl(
  origin: string,
  picture: Picture,
  category: PlaylistItem['category'],
  size: PictureSize,
) {
  return category === 'google'
    ? `${origin}/api/google-photos/media-items/${picture.id}/${size}.jpg`
    : pictureUrl(origin, picture, size);
}
