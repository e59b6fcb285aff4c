import { Directory, Paths } from 'expo-file-system';
import { shareExtensionHost } from '../../shareExtensionHost';
import { EXPORTS } from './exportedFiles';

/** The picker and the share sheet hand out copies and leave it to us to delete them. */
const PICKED = 'ImagePicker';
const SHARED = 'shared';

/** Deletes exports and copies, but for those that `inUse` names; a name of theirs occurs once in all folders. */
export async function deleteCopies(inUse: string[]) {
  for (const name of [EXPORTS, PICKED, ...(shareExtensionHost.isOpen() ? [] : [SHARED])]) {
    const folder = new Directory(Paths.cache, name);
    for (const entry of folder.exists ? folder.list() : []) {
      if (!inUse.some(uri => uri.split('/').includes(entry.name))) entry.delete();
    }
  }
}
