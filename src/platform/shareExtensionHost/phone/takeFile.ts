import { File } from 'expo-file-system';
import { cacheFolder } from '@/platform/mediaPicker/phone/cacheFolder';

/** The folder in the cache. */
export const SHARED = 'shared';

/**
 * The end of any share deletes the files of all, also of one that is still being uploaded: each is moved to a place
 * of ours, whose URL is the result. An iPhone names the same files again after a restart; they lie there already.
 */
export async function takeFile(url: string): Promise<string> {
  if (!url.startsWith('file:')) return url;
  // Android writes the URL of its copy with one slash.
  const source = new File(url.replace(/^file:\/+/, 'file:///'));
  // Each file comes in a folder of its own, and that one's name is unique.
  const place = new File(cacheFolder(SHARED), source.parentDirectory.name + source.extension);
  if (source.exists) await source.move(place, { overwrite: true });
  return place.uri;
}
