import { clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads } from 'expo-sharing';
import { BackHandler } from 'react-native';
import { links } from '@/platform/links';
import { deleteUnused } from '@/platform/mediaPicker/phone/cacheFolder';
import { movieFacts } from '@/platform/mediaPicker/phone/movieFacts';
import { SHARED, takeFile } from './phone/takeFile';
import type { ShareExtensionHost } from './types';
import { announceClosing, watchShares } from './watchShares';

export const shareExtensionHost: ShareExtensionHost = {
  isOpen: () => getSharedPayloads().length > 0,
  subscribe: watchShares,

  async data() {
    const payloads = await getResolvedSharedPayloadsAsync();
    const media = payloads.filter(({ contentType }) => contentType === 'image' || contentType === 'video');
    const items = media.map(async (payload, index) => {
      const uri = await takeFile(payload.contentUri ?? payload.value);
      const { duration, takenAt } = payload.contentType === 'video' ? await movieFacts(uri) : {};
      return {
        id: String(index),
        uri,
        type: payload.contentMimeType ?? payload.mimeType,
        fileName: payload.originalName ?? undefined,
        fileSize: payload.contentSize ?? undefined,
        duration,
        timestamp: takenAt,
      };
    });
    return { images: await Promise.all(items), fileProvider: payloads[0]?.shareType ?? '' };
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
