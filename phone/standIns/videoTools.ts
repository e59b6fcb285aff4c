import { copyFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Platform } from 'react-native';
import { device, pathOf } from './device';
import { newPicture } from './newPicture';

export const trimmer = {
  /** Names its result by the second in which it began and writes over what has that name. It cuts nothing here. */
  async trim(uri: string) {
    const path = join(device.folder, `trimmedVideo_${Math.floor(Date.now() / 1000)}.mp4`);
    // On Android the tool beneath takes "file:" away and reads no escapes.
    await copyFile(Platform.OS === 'ios' ? pathOf(uri) : uri.replace(/^file:/, ''), path);
    return { success: true, outputPath: Platform.OS === 'ios' ? `file://${path}` : path };
  },
};

export const thumbnails = {
  /** As large as the video itself. */
  getThumbnailAsync: async () => ({ uri: await newPicture(1920, 1080), width: 1920, height: 1080 }),
};
