import type { ShareExtensionHost } from './types';

export const shareExtensionHost = {} as ShareExtensionHost;
