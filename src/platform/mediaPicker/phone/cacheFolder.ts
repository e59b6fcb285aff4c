import { Directory, Paths } from 'expo-file-system';
import { decodeText } from '@/core/decodeText';

/** A folder of the cache, which is there afterwards. */
export function cacheFolder(name: string): Directory {
  const folder = new Directory(Paths.cache, name);
  folder.create({ intermediates: true, idempotent: true });
  return folder;
}

/** Empties a folder of the cache, but for what `inUse` names; a name occurs once in all of them. */
export function deleteUnused(name: string, inUse: string[]) {
  const names = new Set(inUse.flatMap(uri => decodeText(uri).split('/')));
  for (const entry of cacheFolder(name).list()) {
    if (!names.has(entry.name)) entry.delete();
  }
}
