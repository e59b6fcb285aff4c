import type { Sharp } from 'sharp';
import type { Picture } from '../world/records';
import type { World } from '../world/world';
import { drawnOnce } from './drawnOnce';
import { drawScene } from './drawScene';
import { loadSharp } from './loadSharp';
import type { PictureSize } from './mediaUrls';
import { SCENE_COUNT } from './scenes';

// Raise it when the drawings change, so that nobody keeps seeing the old ones.
const CACHE_VERSION = 1;

const LONGEST_SIDE = { thumbnail: 400, preview: 1200, original: 2400 };

/** Turns an upright picture so that applying the EXIF orientation makes it upright again. */
function turnForOrientation(picture: Sharp, orientation: number): Sharp {
  const degrees = { 3: 180, 4: 180, 5: 270, 6: 270, 7: 90, 8: 90 }[orientation] ?? 0;
  const mirrored = [2, 4, 5, 7].includes(orientation);
  return mirrored ? picture.rotate(degrees).flop() : picture.rotate(degrees);
}

async function makeSceneFile(scene: number, orientation: number, size: PictureSize): Promise<Buffer> {
  const sharp = await loadSharp();
  const side = LONGEST_SIDE[size];
  // Drawing at full size takes many seconds, which somebody who saves the photo would have to wait.
  const upright = await drawScene(scene, Math.min(side, LONGEST_SIDE.preview));
  const turned = await turnForOrientation(sharp(upright), orientation)
    .png({ compressionLevel: 1 })
    .toBuffer();
  const quality = size === 'original' ? 88 : 82;
  const file = sharp(turned)
    .resize(side, side, { fit: 'inside' })
    .jpeg({ quality, mozjpeg: size !== 'original' });
  // Only the full-size file carries the tag, as a camera writes it; the application turns the small ones itself.
  return (size === 'original' ? file.withMetadata({ orientation }) : file).toBuffer();
}

const sceneFile = (scene: number, orientation: number, size: PictureSize) =>
  drawnOnce(`v${CACHE_VERSION}-${scene}-${orientation}-${size}.jpg`, () =>
    makeSceneFile(scene, orientation, size),
  );

async function resized(bytes: Buffer, size: PictureSize): Promise<Buffer> {
  if (size === 'original') return bytes;
  const sharp = await loadSharp();
  const box = LONGEST_SIDE[size];
  return sharp(bytes)
    .resize(box, box, { fit: 'inside', withoutEnlargement: true })
    .jpeg({ quality: 82 })
    .toBuffer();
}

export function pictureFile(
  world: Pick<World, 'files'>,
  picture: Pick<Picture, 'key' | 'id' | 'scene' | 'orientation'>,
  size: PictureSize,
): Promise<Buffer> {
  const uploaded = world.files.get(picture.key);
  if (uploaded) return resized(uploaded, size);
  return sceneFile(Math.abs(picture.scene ?? picture.id) % SCENE_COUNT, picture.orientation, size);
}

/** Size and orientation of an uploaded file; nothing when it is no picture. */
export async function readPictureFile(bytes: Buffer) {
  try {
    const { width, height, orientation = 1 } = await (await loadSharp())(bytes).metadata();
    return { width, height, orientation };
  } catch {
    return undefined;
  }
}
