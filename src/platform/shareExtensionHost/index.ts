import { clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads } from 'expo-sharing';
import { BackHandler } from 'react-native';
import { links } from '@/platform/links';
import { deleteUnused } from '@/platform/mediaPicker/phone/cacheFolder';
import { cameraNotes } from '@/platform/mediaPicker/phone/cameraNotes';
import { movieFacts } from '@/platform/mediaPicker/phone/movieFacts';
import { photoTakenAt } from '@/platform/mediaPicker/photoTakenAt';
import { SHARED, takeFile } from './phone/takeFile';
import type { SharedData, ShareExtensionHost } from './types';
import { announceClosing, watchShares } from './watchShares';

const photoFacts = async (uri: string) => ({
  duration: undefined,
  takenAt: photoTakenAt(await cameraNotes(uri)),
});

export const shareExtensionHost: ShareExtensionHost = {
  isOpen: () => getSharedPayloads().length > 0,
  subscribe: watchShares,

  async data() {
    const payloads = await getResolvedSharedPayloadsAsync();
    const media = payloads.filter(({ contentType }) => contentType === 'image' || contentType === 'video');
    const images: SharedData['images'] = [];
    // One after the other, since some photos have to be read as a whole.
    for (const [index, payload] of media.entries()) {
      const uri = await takeFile(payload.contentUri ?? payload.value);
      const isVideo = payload.contentType === 'video';
      const { duration, takenAt } = isVideo ? await movieFacts(uri) : await photoFacts(uri);
      images.push({
        id: String(index),
        uri,
        type: payload.contentMimeType ?? payload.mimeType,
        fileName: payload.originalName ?? undefined,
        fileSize: payload.contentSize ?? undefined,
        duration,
        timestamp: takenAt,
      });
    }
    return { images, fileProvider: payloads[0]?.shareType ?? '' };
  },

  forget: clearSharedPayloads,

  close() {
    shareExtensionHost.forget();
    announceClosing();
    // iOS has no way back but the system's own link at the top of the screen.
    BackHandler.exitApp();
  },

  deleteFiles(inUse) {
    if (!shareExtensionHost.isOpen()) deleteUnused(SHARED, inUse);
  },

  openURL: url => void links.open(url).catch(() => undefined),
};
