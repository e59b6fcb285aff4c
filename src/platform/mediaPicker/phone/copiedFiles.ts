import { File, Paths } from 'expo-file-system';
import { DOWNLOADS } from '../../fileDownload';
import { shareExtensionHost } from '../../shareExtensionHost';
import { deleteUnused } from './cacheFolder';
import { EXPORTS } from './exportedFiles';

/** The picker hands out copies and leaves it to us to delete them. */
const PICKED = 'ImagePicker';
/**
 * So do the packages that make stills of videos and profile pictures; like downloads, only screens use them. An iPhone
 * uploads from a copy of its own, which stays when the application ends meanwhile.
 */
const PASSING = ['ImageManipulator', 'VideoThumbnails', DOWNLOADS, 'uploads'];
/** Begins the names of the trimmer's files. Those of a cut that failed, or ended with the application, stay behind. */
const CUT = 'trimmedVideo';

/** Deletes exports and copies, but for those that `inUse` names. */
export async function deleteCopies(inUse: string[], isStart: boolean) {
  for (const name of [EXPORTS, PICKED, ...(isStart ? PASSING : [])]) deleteUnused(name, inUse);
  shareExtensionHost.deleteFiles(inUse);
  if (!isStart) return;
  for (const entry of Paths.document.list()) if (entry.name.startsWith(CUT)) entry.delete();
}

/** Items of outside sources have no file here. */
export function deleteFiles(files: string[]) {
  for (const url of new Set(files)) {
    const file = url.startsWith('file:') ? new File(url) : undefined;
    if (file?.exists) file.delete();
  }
}
