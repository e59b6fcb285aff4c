import { shareExtensionHost } from '../../shareExtensionHost';
import { deleteUnused } from './cacheFolder';
import { EXPORTS } from './exportedFiles';

/** The picker hands out copies and leaves it to us to delete them. */
const PICKED = 'ImagePicker';

/** Deletes exports and copies, but for those that `inUse` names. */
export async function deleteCopies(inUse: string[]) {
  for (const name of [EXPORTS, PICKED]) deleteUnused(name, inUse);
  if (!shareExtensionHost.isOpen()) shareExtensionHost.deleteFiles(inUse);
}
