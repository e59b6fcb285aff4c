import { desk } from '@/platform/desk';
import { links } from '@/platform/links';
import { chooseFiles } from '@/platform/mediaPicker/chooseFiles';
import { holdFile } from '@/platform/mediaPicker/heldFiles';
import { systemAlert } from '@/platform/systemAlert';
import type { SharedData, ShareExtensionHost } from './types';
import { announceClosing, watchShares } from './watchShares';

/** A browser opens its file dialogue only in answer to a press. */
async function askForFiles(): Promise<SharedData> {
  const files = await new Promise<File[] | undefined>(resolve => {
    const onPress = () => resolve(chooseFiles({ isMultiple: true, hasVideos: true }));
    systemAlert.alert('Share to Lumora', undefined, [{ text: 'Choose files', onPress }]);
  });
  const images = (files ?? []).map(file => {
    const uri = holdFile(file);
    return { id: uri, uri, type: file.type, fileName: file.name };
  });
  return { images, fileProvider: 'files' };
}

/** `?share` in the URL opens the application as a share sheet would, with the desk's items or chosen files. */
export const shareExtensionHost: ShareExtensionHost = {
  isOpen: () => new URLSearchParams(location.search).has('share'),
  subscribe: watchShares,
  async data() {
    const shared = await desk.read('shared', { images: [], fileProvider: '' });
    return shared.fileProvider ? shared : askForFiles();
  },
  forget() {
    const url = new URL(location.href);
    url.searchParams.delete('share');
    history.replaceState(history.state, '', url);
  },
  close() {
    shareExtensionHost.forget();
    announceClosing();
  },
  deleteFiles() {},
  openURL: url => void links.open(url).catch(() => undefined),
};
