/**
 * Translates between orientation codes and a clockwise turn with a mirror flag, both ways through
 * one table, with upright as the fallback.
 */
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

/**
 * Numbers and numeric texts find the same entry; undefined becomes the key "undefined", which has
 * none, and gives upright.
 */
export function orientationToRotation(orientation?: number | string): PictureRotation {
  return orientations[String(orientation)] ?? UPRIGHT;
}

/**
 * Searches the table backwards: 270 with flip gives 7, without it 8.
 */
export function rotationToOrientation(rotation: unknown, flip = false): number {
  const match = Object.entries(orientations).find(
    ([, picture]) => picture.rotation === rotation && picture.flip === flip,
  );
  return match ? Number(match[0]) : 1;
}
