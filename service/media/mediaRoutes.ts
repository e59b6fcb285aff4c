/*
 * Serves picture and video files on two routes. One accepts a signed address and finds the picture
 * by its storage key, the other takes a session token and a picture id. Both end in a JPEG or MP4
 * reply that browsers may keep.
 */
import { type Call, open, Reply, type Route } from '../http/routes';
import { notAllowed, notFound, notSignedIn } from '../http/serviceError';
import { canSeePicture, personById } from '../world/findRecords';
import type { Picture } from '../world/records';
import { isSignatureValid, type PictureSize, parseMediaPath } from './mediaUrls';
import { pictureFile } from './pictureFiles';
import { videoFile } from './videoFiles';

// The path of a file never gets other content, so a browser need not ask again.
const KEEP = { 'cache-control': 'private, max-age=31536000, immutable' };

const jpeg = (bytes: Buffer) => new Reply(200, bytes, { 'content-type': 'image/jpeg', ...KEEP });
const mp4 = (bytes: Buffer) => new Reply(200, bytes, { 'content-type': 'video/mp4', ...KEEP });

/**
 * Gives the error instead of throwing it; for a readable picture the result is falsy.
 */
const unreadable = (picture: Picture) => picture.broken && notAllowed('The file cannot be read');

async function signedFile({ world, params, query }: Call) {
  const path = `${params.owner}/${params.file}`;
  // Checked before any lookup, so a wrong signature gets the same answer whether or not the file
  // exists.
  if (!isSignatureValid(path, query)) throw notAllowed('The address has expired');
  const { key, size } = parseMediaPath(path);
  const picture = [...world.pictures.values()].find(entry => entry.key === key);
  // Files without a picture record are looked up by their full path, and the ending decides the
  // content type.
  if (!picture) {
    const file = world.files.get(path);
    if (!file) throw notFound('File');
    return path.endsWith('.mp4') ? mp4(file) : jpeg(file);
  }
  const refusal = unreadable(picture);
  if (refusal) throw refusal;
  return size === 'video'
    ? mp4(await videoFile(world, picture))
    : jpeg(await pictureFile(world, picture, size));
}

async function googleItem({ world, params, query }: Call) {
  const person = personById(world, world.tokens.read(query.get('token') ?? '')?.userProfileId);
  if (!person) throw notSignedIn();
  // An id that is no number becomes NaN, which finds no picture. A picture the person may not see
  // gets the same answer as a missing one, so the reply does not tell that it exists.
  const picture = world.pictures.get(Number(params.id));
  if (!picture || !canSeePicture(world, person, picture)) throw notFound('Item');
  return jpeg(
    await pictureFile(world, picture, (params.size ?? 'preview').replace('.jpg', '') as PictureSize),
  );
}

export const mediaRoutes: Route[] = [
  open('GET /media/{owner}/{file}', signedFile),
  open('GET /api/google-photos/media-items/{id}/{size}', googleItem),
];
