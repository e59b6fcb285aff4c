import { Directory, File, Paths } from 'expo-file-system';
import { keyValueStore } from '../../keyValueStore';

const OPEN_SINCE = 'cameraOpenSince';

/** Android may end the application while the camera is in front; the next start has to know that it was. */
export async function whileCameraIsNoted<Result>(shoot: () => Promise<Result>): Promise<Result> {
  await keyValueStore.setItem(OPEN_SINCE, String(Date.now())).catch(() => undefined);
  return shoot().finally(() => keyValueStore.removeItem(OPEN_SINCE).catch(() => undefined));
}

/** What the camera has written since into the file that it was given; the system itself no longer tells of it. */
export async function fileOfInterruptedCamera(): Promise<File | undefined> {
  const since = await keyValueStore.getItem(OPEN_SINCE);
  if (!since) return undefined;
  await keyValueStore.removeItem(OPEN_SINCE);
  const folder = new Directory(Paths.cache, 'ImagePicker');
  return (folder.exists ? folder.list() : [])
    .filter(entry => entry instanceof File)
    .find(({ size, modificationTime }) => size > 0 && (modificationTime ?? 0) >= Number(since));
}
