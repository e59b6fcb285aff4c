import { clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads } from 'expo-sharing';
import { BackHandler } from 'react-native';
import { links } from '@/platform/links';
import type { ShareExtensionHost } from './types';

export const shareExtensionHost: ShareExtensionHost = {
  isOpen: () => getSharedPayloads().length > 0,

  async data() {
    const payloads = await getResolvedSharedPayloadsAsync();
    const media = payloads.filter(({ contentType }) => contentType === 'image' || contentType === 'video');
    const images = media.map(payload => {
      const uri = payload.contentUri ?? payload.value;
      return {
        id: uri,
        uri,
        type: payload.contentMimeType ?? payload.mimeType,
        fileName: payload.originalName ?? undefined,
        fileSize: payload.contentSize ?? undefined,
      };
    });
    return { images, fileProvider: payloads[0]?.shareType ?? '' };
  },

  close() {
    clearSharedPayloads();
    // iOS has no way back but the system's own link at the top of the screen.
    BackHandler.exitApp();
  },

  openURL: url => void links.open(url).catch(() => undefined),
};
