import { randomUUID } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ImagePickerAsset } from 'expo-image-picker';
import sharp from 'sharp';
import { pathOf } from '../standIns/device';
import { File, Paths } from '../standIns/fileSystem';
import { newPicture } from '../standIns/newPicture';

export async function photo(fileName: string, width = 1600, height = 1200): Promise<ImagePickerAsset> {
  const exif = { DateTimeOriginal: '2021:07:04 18:30:00', OffsetTimeOriginal: '+02:00' };
  const uri = await newPicture(width, height);
  const path = pathOf(uri);
  writeFileSync(path, await sharp(readFileSync(path)).withExif({ IFD2: exif }).toBuffer());
  return { uri, fileName, width, height, exif, type: 'image', mimeType: 'image/jpeg' };
}

/** A clip of the local service, with a day of recording written into its header. */
export function video(fileName: string, seconds: 2 | 10 | 90, recordedAt = new Date()): ImagePickerAsset {
  const content = readFileSync(join(__dirname, `../../service/fixtures/clip-${seconds}s.mp4`));
  const sinceMovieEpoch = (recordedAt.getTime() - Date.UTC(1904, 0)) / 1000;
  content.writeUInt32BE(Math.floor(sinceMovieEpoch), content.indexOf('mvhd') + 8);
  const file = new File(Paths.cache, `${randomUUID()}.mp4`);
  file.write(content);
  const size = { width: 1920, height: 1080 };
  return { uri: file.uri, fileName, ...size, duration: seconds * 1000, type: 'video', mimeType: 'video/mp4' };
}
