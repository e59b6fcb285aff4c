/*
 * Takes in photos and videos in two steps. prepareDelivery checks album, playlists and friends and
 * hands out a token; each upload then shows the token, and findDelivery returns what was agreed.
 * The picture enters the album during the request, while deliver passes it on to playlists and
 * friends after the processing time. Trackers, one for each playlist, let a client ask how far
 * that is. A delivery is not used up by an upload, so one token serves several files.
 */
import { randomUUID } from 'node:crypto';
import { MAX_STORAGE_BYTES, usedBytes } from '../account/limits';
import { defaultAlbum } from '../albums/createAlbum';
import { friendshipWith } from '../friends/friendships';
import { listOf, numbersOf, requiredText, textOf } from '../http/fields';
import { open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound, ServiceError } from '../http/serviceError';
import { isSignatureValid, parseMediaPath } from '../media/mediaUrls';
import { addPictures } from '../playlists/playlistItems';
import { visiblePlaylist } from '../world/findRecords';
import { copyPicture } from '../world/makePicture';
import type { Person, Picture, Playlist } from '../world/records';
import type { World } from '../world/world';
import { storeUpload } from './storeUpload';

/** Where the files of one upload go, agreed on before the first byte. */
interface Delivery {
  /**
   * Ties the token to the person who prepared the delivery; findDelivery refuses it to anybody
   * else.
   */
  personId: number;
  /**
   * Zero means that no album was chosen, and the default album is then looked up when a file comes
   * in.
   */
  albumId: number;
  playlists: Playlist[];
  friends: string[];
  /**
   * One for each entry of playlists, in the same order.
   */
  trackerIds: string[];
}

const deliveries = (_world: World) => new Map<string, Delivery>();

interface Tracker {
  /**
   * Files received but not yet processed; several can be under way under one token.
   */
  waiting: number;
  /**
   * Tells a tracker that has finished from a new one, since waiting is 0 in both. It stays true
   * after the first processed file.
   */
  arrived: boolean;
}

const trackers = (_world: World) => new Map<string, Tracker>();

/** Friends are named by user name, alone or inside their record. */
const friendName = (friend: unknown) =>
  textOf(friend !== null && typeof friend === 'object' && 'username' in friend ? friend.username : friend);

function prepareDelivery({ world, person, body }: SignedInCall) {
  // A missing or unreadable id becomes 0 and skips the check below.
  const albumId = Number(body.albumId) || 0;
  if (albumId && !world.albums.some(({ id, ownerId }) => id === albumId && ownerId === person.id)) {
    throw notFound('Album');
  }
  const playlists = numbersOf(body.playlistIds).map(id => visiblePlaylist(world, person, id));
  const trackerIds = playlists.map(() => randomUUID());
  for (const id of trackerIds) world.store(trackers).set(id, { waiting: 0, arrived: false });
  const token = randomUUID();
  const friends = listOf(body.friends).map(friendName).filter(Boolean);
  // A friendship that is not accepted yet doesn't count. One such name refuses the whole request,
  // before a token is stored.
  if (friends.some(name => !friendshipWith(world, person, name)?.accepted))
    throw notAllowed('You can only send photos to friends');
  world.store(deliveries).set(token, { personId: person.id, albumId, playlists, friends, trackerIds });
  return {
    token,
    trackerIds: playlists.map(({ id }, index) => ({
      type: 'playlist',
      receiver: id,
      trackerId: trackerIds[index],
    })),
  };
}

function findDelivery({ world, person, body }: SignedInCall): Delivery {
  const delivery = world.store(deliveries).get(requiredText(body, 'uploadToken'));
  if (!delivery || delivery.personId !== person.id) throw notAllowed('The upload token is not valid');
  return delivery;
}

/** Playlists and friends receive the pictures once they are processed; the album has them at once. */
function deliver(world: World, sender: Person, delivery: Delivery, pictures: Picture[]) {
  // Holds the stored tracker objects themselves, so the changes made later in the callback are
  // what the monitor route reads.
  const states = delivery.trackerIds.flatMap(id => world.store(trackers).get(id) ?? []);
  // Counted before the delay, so a question right after the upload gets the answer processing.
  // With two files waiting rises to 2; after the first is processed it is 1 and still processing,
  // and only at 0 does the tracker report completed.
  for (const state of states) state.waiting += 1;
  world.later(world.processingTime, () => {
    for (const state of states) {
      state.waiting -= 1;
      state.arrived = true;
    }
    // A picture can be deleted during the wait and must not be handed on then.
    const present = pictures.filter(({ id }) => world.pictures.has(id));
    for (const playlist of delivery.playlists) {
      // Caught for each playlist by itself, so one that refuses the pictures stops neither the
      // next playlist nor the event for friends.
      try {
        addPictures(world, sender, playlist, present);
      } catch {
        // A playlist that filled up in the meantime keeps what it has; the pictures stay in the album.
      }
    }
    if (delivery.friends.length > 0) {
      world.events.emit('sentToFriends', { sender, friends: delivery.friends, pictures: present });
    }
  });
}

/** Phones send one file a request. */
const posterInField = ({ posterBase64 }: SignedInCall['body']) =>
  posterBase64 ? Buffer.from(textOf(posterBase64), 'base64') : undefined;

async function receiveFile(call: SignedInCall) {
  const { world, person, body, files } = call;
  const delivery = findDelivery(call);
  if (!files.file) throw invalid('file is required');
  // Looks at the use before this file, so the video that crosses the limit is still accepted and
  // the next one is refused. Photos pass without this check.
  if (files.file.contentType.startsWith('video/') && usedBytes(world, person) >= MAX_STORAGE_BYTES) {
    throw new ServiceError(403, 'The video storage is full', { name: 'StorageFullError' });
  }
  const albumId = delivery.albumId || defaultAlbum(world, person).id;
  // The name in the form wins over the one of the file part, and a poster sent as a file wins over
  // one sent as base64 text.
  const picture = await storeUpload(world, person, {
    file: { ...files.file, filename: textOf(body.fileName) || files.file.filename },
    poster: files.poster?.bytes ?? posterInField(body),
    albumId,
    caption: textOf(body.caption),
    metadata: textOf(body.metadata),
  });
  deliver(world, person, delivery, [picture]);
  return { success: true, photo: { id: picture.id, s3filename: picture.key } };
}

/**
 * Holds promises instead of finished responses, so a repeat that arrives while the first request
 * is still running waits for the same picture.
 */
const receivedFiles = (_world: World) => new Map<string, ReturnType<typeof receiveFile>>();

/** A phone that lost the response sends the file again under its old name; that makes no second picture. */
function uploadFile(call: SignedInCall) {
  const fileId = textOf(call.body.fileId);
  // Without a fileId a repeat can't be recognised, and each request makes a picture.
  if (!fileId) return receiveFile(call);
  const received = call.world.store(receivedFiles);
  // The person's id keeps apart two people whose phones use the same fileId.
  const key = `${call.person.id}/${fileId}`;
  const response = received.get(key) ?? receiveFile(call);
  received.set(key, response);
  // A failed upload is forgotten, so the phone can try again under the same fileId. The caller
  // still sees the error through the returned promise.
  response.catch(() => received.delete(key));
  return response;
}

/** Takes over pictures that lie at a URL of this service, as the outside photo sources hand them out. */
function uploadByUrl(call: SignedInCall) {
  const { world, person, body } = call;
  const delivery = findDelivery(call);
  const albumId = delivery.albumId || defaultAlbum(world, person).id;
  const pictures = listOf(body.photos).flatMap(entry => {
    const { imageUrl, fileCaption, fileName } = Object(entry) as Record<string, unknown>;
    const source = pictureAtUrl(world, textOf(imageUrl));
    // An entry without a valid URL or a matching picture is left out while the others go through;
    // success is false only if none is left.
    if (!source) return [];
    const copy = copyPicture(world, source, person, albumId);
    // The caption is replaced even by an empty one, whereas the copy keeps its file name when none
    // is sent.
    Object.assign(copy, { caption: textOf(fileCaption), filename: textOf(fileName) || copy.filename });
    return [copy];
  });
  if (pictures.length > 0) deliver(world, person, delivery, pictures);
  return { success: pictures.length > 0, photos: pictures.map(({ id, key }) => ({ id, s3filename: key })) };
}

/** The signature shows that the URL was handed out; a picture's name alone gives no right to it. */
function pictureAtUrl(world: World, url: string): Picture | undefined {
  // From /media/a/b.jpg?s=1 this takes the path a/b.jpg and the query s=1. A URL of another form
  // yields an empty array, which leaves path undefined.
  const [, path, query] = /\/media\/([^?]+)\?(.*)/.exec(url) ?? [];
  if (!path || !isSignatureValid(path, new URLSearchParams(query))) return undefined;
  const { key } = parseMediaPath(path);
  return [...world.pictures.values()].find(picture => picture.key === key);
}

export const uploadRoutes: Route[] = [
  signedIn('POST /api/v2/photos/receivers', prepareDelivery),
  signedIn('POST /api/v3/photos/upload', uploadFile),
  signedIn('POST /api/v3/photos/upload-by-url', uploadByUrl),
  signedIn('POST /api/v3/photos/upload-completed', () => ({ success: true })),
  signedIn('GET /api/v1/photos/S3token', ({ person }) => ({ prefix: `${person.id}/`, bucket: 'original' })),
  open('GET /upload-monitor/tracker', ({ world, query }) => {
    const tracker = world.store(trackers).get(query.get('id') ?? '');
    if (!tracker) throw notFound('Tracker');
    return { status: tracker.arrived && tracker.waiting === 0 ? 'completed' : 'processing' };
  }),
];
