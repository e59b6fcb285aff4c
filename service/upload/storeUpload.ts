/*
 * Turns an uploaded file into a picture record and stored bytes. A photo is its own still image,
 * while a video relies on a poster sent along. What can be read from the still takes precedence
 * over the metadata, and the checks come before the record is made, so a refused file leaves
 * nothing behind.
 */
import { randomUUID } from 'node:crypto';
import type { UploadedFile } from '../http/routes';
import { invalid } from '../http/serviceError';
import { storageKey } from '../media/mediaUrls';
import { readPictureFile } from '../media/pictureFiles';
import { makePicture } from '../world/makePicture';
import type { Person, Picture } from '../world/records';
import type { World } from '../world/world';

interface Upload {
  file: UploadedFile;
  /** The still image of a video. */
  poster?: Buffer | undefined;
  albumId: number;
  caption: string;
  /** JSON text of what the phone knows about the file. */
  metadata: string;
}

interface Metadata {
  width?: number;
  height?: number;
  orientation?: number;
  duration?: number;
  date?: number | string;
}

function parseMetadata(text: string): Metadata {
  if (!text) return {};
  try {
    // Object() turns null into an empty object and wraps a bare number or string, so reading a
    // field of the result can't fail.
    return Object(JSON.parse(text)) as Metadata;
  } catch {
    throw invalid('metadata is not valid JSON');
  }
}

/** Keeps an uploaded file and gives its owner a picture of it. */
export async function storeUpload(world: World, owner: Person, upload: Upload): Promise<Picture> {
  const { file, poster, albumId, caption } = upload;
  const metadata = parseMetadata(upload.metadata);
  const isVideo = file.contentType.startsWith('video/');
  const still = isVideo ? poster : file.bytes;
  const found = still && (await readPictureFile(still));
  // A video may come without a readable poster; its size is then taken from the metadata, or is 0.
  if (!isVideo && !found) throw invalid('The file is not a picture');
  // An unreadable date gives NaN and falls back to the present, as a missing one does. The
  // duration of a video is rounded but is at least 1: 0.3 becomes 1 and 12.6 becomes 13.
  const picture = makePicture(world, owner, {
    // The same file may be uploaded twice and makes two pictures.
    key: storageKey(owner.id, randomUUID()),
    albumId,
    caption,
    filename: file.filename,
    bytes: file.bytes.length,
    takenAt: metadata.date ? new Date(metadata.date).getTime() || Date.now() : Date.now(),
    orientation: found?.orientation ?? 1,
    width: found?.width ?? metadata.width ?? 0,
    height: found?.height ?? metadata.height ?? 0,
    duration: isVideo ? Math.max(1, Math.round(metadata.duration ?? 1)) : 0,
  });
  // The still lies under the picture's key and the video beside it with the ending .mp4, which is
  // the name signOriginal in the viewer routes derives again.
  if (still) world.files.set(picture.key, still);
  if (isVideo) world.files.set(picture.key.replace('.jpg', '.mp4'), file.bytes);
  return picture;
}
