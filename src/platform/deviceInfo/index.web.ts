import { packageManifest } from '@/platform/appConfig';
import { keyValueStore } from '@/platform/keyValueStore';
import { isIOS } from '@/platform/os';
import { localeId, timeZoneName } from './locales';
import type { DeviceInfo } from './types';

const ROOT_FONT_SIZE = 16;
const platformVersion = isIOS ? '17.5' : '34';

async function findInstallationId() {
  const kept = await keyValueStore.getItem('installationId').catch(() => null);
  if (kept) return kept;
  // Not randomUUID, which pages without https lack.
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  await keyValueStore.setItem('installationId', made).catch(() => undefined);
  return made;
}

/** Several ask at the first start, when there is none yet; they all get the same. */
let installationId: Promise<string> | undefined;

export const deviceInfo: DeviceInfo = {
  appVersion: packageManifest.version,
  buildNumber: '0',
  model: 'Browser',
  platformVersion,
  platformLevel: Number.parseInt(platformVersion, 10),
  isTablet: false,
  uniqueId: () => (installationId ??= findInstallationId()),
  deviceName: async () => 'Browser',
  // Follows the text size that the user has set in the browser.
  fontScale: async () =>
    Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / ROOT_FONT_SIZE || 1,
  async freeDiskSpace() {
    const { quota, usage = 0 } = (await globalThis.navigator.storage?.estimate()) ?? {};
    return quota === undefined ? Number.NaN : quota - usage;
  },
  timeZoneName,
  localeId,
};
