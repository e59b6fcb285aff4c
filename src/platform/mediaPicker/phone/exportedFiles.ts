import { randomUUID } from 'expo-crypto';
import { File, FileMode } from 'expo-file-system';
import { cacheFolder } from './cacheFolder';

/** The folder in the cache. Not "uploads": iOS keeps the bodies of running requests there. */
export const EXPORTS = 'exports';

/** Native code names a file now by its path, now by its URL. */
export const fileAt = (path: string) => new File(path.startsWith('/') ? `file://${path}` : path);

/** The first bytes of a file, or all of a shorter one. */
export function startOf(path: string, length: number) {
  const handle = fileAt(path).open(FileMode.ReadOnly);
  try {
    return handle.readBytes(length);
  } finally {
    handle.close();
  }
}

/** Under a name of its own, because the path of a file is its identity within an upload. */
const newExport = ({ extension }: File) => new File(cacheFolder(EXPORTS), randomUUID() + extension);

/** Moves a finished file to where `deleteCopies` finds it; the result is its new URL. */
export async function moveToExports(file: File): Promise<string> {
  const target = newExport(file);
  await file.move(target);
  return target.uri;
}
