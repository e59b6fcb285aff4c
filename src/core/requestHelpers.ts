import type { PlaylistSlide } from './records/playlistRecords';

const hexGroup = () =>
  Math.floor((1 + Math.random()) * 0x10000)
    .toString(16)
    .slice(1);

/** A random identifier, good enough to tell instances apart; not for security. */
export function createUUID(): string {
  const groups = [2, 1, 1, 1, 3].map(count => Array.from({ length: count }, hexGroup).join(''));
  return groups.join('-');
}

export function isJsonString(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

export interface PictureRotation {
  /** Degrees, clockwise. */
  rotation: number;
  /** Mirrored. */
  flip: boolean;
}

const UPRIGHT: PictureRotation = { rotation: 0, flip: false };

/** By EXIF orientation, 1 to 8. */
const orientations: Record<string, PictureRotation> = {
  1: UPRIGHT,
  2: { rotation: 0, flip: true },
  3: { rotation: 180, flip: false },
  4: { rotation: 180, flip: true },
  5: { rotation: 90, flip: true },
  6: { rotation: 90, flip: false },
  7: { rotation: 270, flip: true },
  8: { rotation: 270, flip: false },
};

export function orientationToRotation(orientation?: number | string): PictureRotation {
  return orientations[String(orientation)] ?? UPRIGHT;
}

export function rotationToOrientation(rotation: unknown, flip = false): number {
  const match = Object.entries(orientations).find(
    ([, picture]) => picture.rotation === rotation && picture.flip === flip,
  );
  return match ? Number(match[0]) : 1;
}

export const mediaName = { dropbox: 'Dropbox', google: 'Google Photos' } as const;

/** The storage key inside a signed address, without the marks of its small versions. */
export function getS3keyFromUrl(address: string): string {
  const key = /\d+\/\d+_[\s\S]*(?=\?)/.exec(address)?.[0];
  return key ? key.replace('_PREVIEW', '').replace('_MICRO_THUMBNAIL', '') : address;
}

export function getS3keyFromFilename(name: string): string {
  return name.replace(/(\.[^/.]+)+$/, '');
}

/** The full-size file of a photo lies under its owner's profile. */
export function replaceS3keyProfileId(key: string, profileId: number | string): string {
  return key && profileId ? key.replace(/\d+\/\d*/g, `${profileId}/${profileId}`) : key;
}

/** The key of an item's likes: its identifier in the playlist up to the first colon. */
export function mediaItemIdOf(
  slide: Partial<Pick<PlaylistSlide, 'uniqueHtmlId' | 'playlistItemId'>>,
): string {
  return String(slide.uniqueHtmlId || slide.playlistItemId || '').split(':', 1)[0] ?? '';
}
