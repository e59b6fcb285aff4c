import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import { createMediaPicker } from './createMediaPicker';
import { fitInside, trimWindow } from './fitInside';
import { isVideoType } from './selectionLimits';
import { ExportError, type ExportOptions, PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED, type Pick } from './types';

const LOWEST_QUALITY = 0.5;

const exportsFolder = () => new Directory(Paths.cache, 'uploads');

function toPick(chosen: ImagePickerAsset): Pick {
  const { uri, assetId, fileName, fileSize, width, height, duration, mimeType } = chosen;
  const isVideo = chosen.type === 'video' || isVideoType(mimeType);
  const asset: PickedAsset = {
    uri,
    fullFilePath: uri,
    fileName: fileName ?? undefined,
    fileSize: fileSize ?? new File(uri).size,
    width,
    height,
    type: isVideo ? 'video' : (mimeType ?? 'image/jpeg'),
    mime: mimeType,
    ...(isVideo ? { duration: (duration ?? 0) / 1000, videoFullFilePath: uri } : {}),
  };
  // The system copies a file anew each time it is chosen.
  return { identity: assetId ?? `${fileName}/${asset.fileSize}`, asset };
}

const toPicks = ({ assets }: ImagePickerResult) => assets?.map(toPick);

const pickerOptions = ({ mediaType, multiple = true, maxItems = 0 }: PickerOptions): ImagePickerOptions => ({
  mediaTypes: mediaType === 'photo' ? ['images'] : ['images', 'videos'],
  allowsMultipleSelection: multiple,
  orderedSelection: true,
  selectionLimit: multiple ? maxItems : 1,
  quality: 1,
  // The system turns formats that others cannot read into common ones.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
});

const refused = (error: unknown): never => {
  const message = error instanceof Error ? error.message : '';
  throw /permission/i.test(message) ? new Error(PHOTO_LIBRARY_PERMISSIONS_NOT_GRANTED) : error;
};

/** Moves a finished file to where `deleteExports` finds it. */
async function keepExport(path: string) {
  const folder = exportsFolder();
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(path.startsWith('/') ? `file://${path}` : path);
  await file.move(folder);
  return file;
}

async function exportPicture(uri: string, options: ExportOptions) {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  let { width, height } = fitInside(original.width, original.height, options);
  let compress = options.quality / 100;
  for (;;) {
    const drawn = await ImageManipulator.manipulate(original).resize({ width, height }).renderAsync();
    const saved = new File((await drawn.saveAsync({ compress, format: SaveFormat.JPEG })).uri);
    if (saved.size <= options.fileSizeLimit) return { file: await keepExport(saved.uri), width, height };
    saved.delete();
    if (compress > LOWEST_QUALITY) {
      compress -= 0.1;
    } else {
      width = Math.round(width * 0.8);
      height = Math.round(height * 0.8);
    }
  }
}

async function cutVideo(uri: string, window: { startTime: number; endTime: number }) {
  const { trim } = await import('react-native-video-trim');
  const { outputPath } = await trim(uri, {
    startTime: window.startTime * 1000,
    endTime: window.endTime * 1000,
    enablePreciseTrimming: true,
  });
  return (await keepExport(outputPath)).uri;
}

async function exportItem(item: PickedAsset, options: ExportOptions): Promise<UploadItem> {
  const { caption = '', fileName, width, height } = item;
  const source = item.fullFilePath ?? item.uri;
  if (isVideoType(item.type)) {
    const uri = item.videoFullFilePath ?? source;
    const window = trimWindow(item, options.maxVideoLength);
    const fullFilePath = window ? await cutVideo(uri, window) : uri;
    const { getThumbnailAsync } = await import('expo-video-thumbnails');
    const thumbnail = (await keepExport((await getThumbnailAsync(fullFilePath, { time: 0 })).uri)).uri;
    const mime = window ? 'video/mp4' : (item.mime ?? 'video/mp4');
    return { fullFilePath, fileName, caption, mime, uri: thumbnail, thumbnail, meta: { width, height } };
  }
  const exported = await exportPicture(source, options).catch(error => {
    throw new ExportError('FORMAT_NOT_SUPPORTED', error instanceof Error ? error.message : '');
  });
  const { uri } = exported.file;
  const meta = { width: exported.width, height: exported.height };
  return { fullFilePath: uri, fileName, caption, mime: 'image/jpeg', uri, thumbnail: uri, meta };
}

export const mediaPicker = createMediaPicker({
  chooseFiles: async options => toPicks(await launchImageLibraryAsync(pickerOptions(options)).catch(refused)),
  async takePicture(options) {
    const { maxVideoLength: videoMaxDuration } = options;
    return toPicks(await launchCameraAsync({ ...pickerOptions(options), videoMaxDuration }).catch(refused));
  },
  exportItem,
  async deleteExports() {
    const folder = exportsFolder();
    if (folder.exists) folder.delete();
  },
  async saveToCameraRoll(path) {
    const { Asset } = await import('expo-media-library');
    await Asset.create(path);
  },
});
