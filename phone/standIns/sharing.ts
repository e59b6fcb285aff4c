import { randomUUID } from 'node:crypto';
import { statSync } from 'node:fs';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';
import { device, noted, pathOf } from './device';
import { Directory, File, Paths } from './fileSystem';
import { isIntentHeard, openLink } from './linking';
import { withSystemWindow } from './windows';

const isIOS = Platform.OS === 'ios';

/** The system's own sheet, for texts. */
export const Share = {
  share(content: object) {
    noted('share.open')(content);
    return withSystemWindow('The share sheet', async () => ({ action: 'sharedAction' }));
  },
};

const DAY_MS = 24 * 60 * 60 * 1000;

const store = new Directory(Paths.appleSharedContainers.group ?? Paths.cache, 'expo-sharing');

function removeStaleFiles() {
  for (const folder of store.exists ? store.list() : []) {
    if (statSync(pathOf(folder.uri)).mtimeMs < Date.now() - DAY_MS) folder.delete();
  }
}

async function copied(asset: ImagePickerAsset): Promise<ImagePickerAsset> {
  const folder = new Directory(store, randomUUID());
  folder.create({ intermediates: true });
  const copy = new File(folder, asset.fileName ?? 'unknown');
  await new File(asset.uri).copy(copy);
  return { ...asset, uri: copy.uri };
}

function copyAll(assets: ImagePickerAsset[]) {
  removeStaleFiles();
  return Promise.all(assets.map(copied));
}

/**
 * The user shares from another application, which opens this one. An iPhone copies the files by then, once; Android
 * each time that they are asked for.
 */
export async function shareFromElsewhere(...assets: ImagePickerAsset[]) {
  if (!isIntentHeard()) return;
  device.shared = isIOS ? await copyAll(assets) : assets;
  openLink('lumora://expo-sharing');
}

device.events.once('process.end', () => {
  if (!isIOS) device.shared = [];
});

const withoutFile = ({ uri, type, mimeType }: ImagePickerAsset) => ({
  value: uri,
  shareType: type,
  mimeType,
});

export const getSharedPayloads = () => device.shared.map(withoutFile);

export async function getResolvedSharedPayloadsAsync() {
  const files = isIOS ? device.shared : await copyAll(device.shared);
  return files.map(asset => ({
    ...withoutFile(asset),
    // Java writes such URLs with one slash.
    contentUri: isIOS ? asset.uri : asset.uri.replace('file:///', 'file:/'),
    contentType: asset.type,
    contentMimeType: asset.mimeType,
    originalName: asset.fileName,
  }));
}

/** Takes the files of earlier shares along. */
export function clearSharedPayloads() {
  device.shared = [];
  if (store.exists) store.delete();
}

export const isAvailableAsync = async () => true;

export async function shareAsync(uri: string, options?: object) {
  if (!new File(uri).exists) throw new Error(`There is no file ${uri}`);
  noted('sharing.share')(uri, options);
}
