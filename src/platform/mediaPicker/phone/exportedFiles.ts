import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

/** Not "uploads": iOS keeps the bodies of running requests there. */
const exportsFolder = () => new Directory(Paths.cache, 'exports');

/** Native code names a file now by its path, now by its URL. */
export const fileAt = (path: string) => new File(path.startsWith('/') ? `file://${path}` : path);

/** Under a name of its own, because the path of a file is its identity within an upload. */
function newExport({ extension }: File) {
  const folder = exportsFolder();
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, randomUUID() + extension);
}

/** Moves a finished file to where `deleteExports` finds it; the result is its new URL. */
export async function moveToExports(file: File): Promise<string> {
  const target = newExport(file);
  await file.move(target);
  return target.uri;
}

export async function deleteExports() {
  const folder = exportsFolder();
  if (folder.exists) folder.delete();
}
