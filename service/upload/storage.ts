import { randomUUID } from 'node:crypto';
import { type Call, open, Reply, type Route } from '../http/routes';
import { invalid, notAllowed } from '../http/serviceError';
import { storageKey } from '../media/mediaUrls';
import { signText } from '../world/tokens';
import type { World } from '../world/world';

interface Target {
  ownerId: number;
  /** Names what the file is for; the storage itself treats all alike. */
  kind: string;
}

interface StoredFile extends Target {
  key: string;
}

const storedFiles = (_world: World) => new Map<string, StoredFile>();

/** A permission to post one file to the object storage: the URL and the form fields that must go along. */
export function storagePolicy(_world: World, origin: string, { ownerId, kind }: Target) {
  const uploadId = randomUUID();
  const policy = Buffer.from(JSON.stringify({ ownerId, kind, uploadId })).toString('base64');
  const fields = { key: `uploads/${uploadId}`, policy, 'x-signature': signText(policy) };
  return { uploadId, uploadPolicy: { url: `${origin}/storage/uploads`, fields } };
}

/** The file that was posted under a policy, once it has arrived. */
export const storedFile = (world: World, uploadId: string) => world.store(storedFiles).get(uploadId);

export const keepFile = (world: World, uploadId: string, file: StoredFile) =>
  world.store(storedFiles).set(uploadId, file);

function receiveFile({ world, body, files }: Call) {
  const policy = String(body.policy ?? '');
  if (signText(policy) !== body['x-signature']) throw notAllowed('The upload policy is not valid');
  if (!files.file) throw invalid('file is required');
  const { ownerId, kind, uploadId } = JSON.parse(Buffer.from(policy, 'base64').toString()) as Target & {
    uploadId: string;
  };
  const isVideo = files.file.contentType.startsWith('video/');
  const key = storageKey(ownerId, uploadId).replace('.jpg', isVideo ? '.mp4' : '.jpg');
  world.files.set(key, files.file.bytes);
  keepFile(world, uploadId, { ownerId, kind, key });
  return new Reply(201, { key });
}

export const storageRoutes: Route[] = [open('POST /storage/uploads', receiveFile)];
