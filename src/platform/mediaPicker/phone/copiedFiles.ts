import { Directory, Paths } from 'expo-file-system';
import { shareExtensionHost } from '../../shareExtensionHost';
import { EXPORTS } from './exportedFiles';

/** The picker and the share sheet hand out copies and leave it to us to delete them. */
const PICKED = 'ImagePicker';
const SHARED = 'shared';

/** An iPhone's share extension writes to a place of its own, which the system never empties. */
const sharedFolders = () =>
  [Paths.cache, ...Object.values(Paths.appleSharedContainers)].map(place => new Directory(place, SHARED));

/** Deletes exports and copies, but for those that `inUse` names; a name of theirs occurs once in all folders. */
export async function deleteCopies(inUse: string[]) {
  const own = [EXPORTS, PICKED].map(name => new Directory(Paths.cache, name));
  for (const folder of [...own, ...(shareExtensionHost.isOpen() ? [] : sharedFolders())]) {
    for (const entry of folder.exists ? folder.list() : []) {
      if (!inUse.some(uri => uri.split('/').includes(entry.name))) entry.delete();
    }
  }
}
