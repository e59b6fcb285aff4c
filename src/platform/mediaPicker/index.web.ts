import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import { chooseFiles } from './chooseFiles';
import { createMediaPicker } from './createMediaPicker';
import { cutVideo } from './cutVideo';
import { drawPicture, drawScaled, toJpeg } from './drawPicture';
import { fitInside, trimWindow } from './fitInside';
import { holdFile, readFile, releaseExports } from './heldFiles';
import { openVideo } from './openVideo';
import { isVideoType } from './selectionLimits';
import { takeStill } from './takeStill';
import { ExportError, type ExportOptions, type Pick } from './types';

const THUMBNAIL_SIZE = 480;

async function measure(file: File, address: string) {
  if (isVideoType(file.type)) {
    const { duration, videoWidth: width, videoHeight: height } = await openVideo(address);
    return { type: 'video', duration, width, height };
  }
  const { width, height } = await createImageBitmap(file);
  return { type: file.type, width, height };
}

async function toPick(file: File): Promise<Pick> {
  const identity = `${file.name}/${file.size}/${file.lastModified}`;
  const uri = holdFile(file);
  try {
    const measures = await measure(file, uri);
    const asset = {
      uri,
      fullFilePath: uri,
      fileName: file.name,
      fileSize: file.size,
      mime: file.type,
      ...measures,
    };
    return { identity, asset };
  } catch {
    return { identity, asset: { uri, unreadableFile: file.name } };
  }
}

const toPicks = async (files?: File[]) => files && Promise.all(files.map(toPick));

async function takePicture(options: PickerOptions) {
  // Phones have a camera application of their own, which takes videos too.
  const isTouchDevice = matchMedia('(pointer: coarse)').matches;
  if (!isTouchDevice && navigator.mediaDevices) {
    try {
      const still = await takeStill();
      return await toPicks(still && [still]);
    } catch {
      // Without a camera a file has to do.
    }
  }
  const hasVideos = options.mediaType !== 'photo';
  return toPicks(await chooseFiles({ isMultiple: false, hasVideos, fromCamera: true }));
}

async function exportVideo(item: PickedAsset, source: Blob, options: ExportOptions, signal: AbortSignal) {
  const video = await openVideo(item.uri);
  const { videoWidth, videoHeight, duration } = video;
  const window = trimWindow({ ...item, duration }, options.maxVideoLength);
  const cut = window && (await cutVideo(item.uri, window, signal));
  const file = cut ?? source;
  const frame = { ...options, maxWidth: THUMBNAIL_SIZE, maxHeight: THUMBNAIL_SIZE };
  const { width, height } = fitInside(videoWidth, videoHeight, frame);
  const thumbnail = holdFile(await toJpeg(drawScaled(video, width, height), 0.8), { isExport: true });
  // A window that could not be cut goes along with the whole video.
  return { file, thumbnail, meta: { width: videoWidth, height: videoHeight, ...(cut ? {} : window) } };
}

async function exportItem(
  item: PickedAsset,
  options: ExportOptions,
  signal: AbortSignal,
): Promise<UploadItem> {
  const source = await readFile(item.uri);
  if (!source) throw new ExportError('FILE_NOT_FOUND', item.fileName ?? '');
  const { caption = '', fileName = 'photo' } = item;
  if (isVideoType(item.type) || isVideoType(source.type)) {
    const { file, thumbnail, meta } = await exportVideo(item, source, options, signal);
    const fullFilePath = holdFile(file, { isExport: true });
    return {
      fullFilePath,
      fileName,
      caption,
      mime: file.type || 'video/mp4',
      uri: thumbnail,
      thumbnail,
      meta,
    };
  }
  const { file, width, height } = await drawPicture(source, options).catch(() => {
    throw new ExportError('FORMAT_NOT_SUPPORTED', source.type || fileName);
  });
  const fullFilePath = holdFile(file, { isExport: true });
  const meta = { width, height };
  return {
    fullFilePath,
    fileName,
    caption,
    mime: file.type,
    uri: fullFilePath,
    thumbnail: fullFilePath,
    meta,
  };
}

export const mediaPicker = createMediaPicker({
  async chooseFiles({ multiple = true, mediaType }) {
    return toPicks(await chooseFiles({ isMultiple: multiple, hasVideos: mediaType !== 'photo' }));
  },
  takePicture,
  exportItem,
  deleteExports: async () => releaseExports(),
  async saveToCameraRoll(path) {
    const link = document.createElement('a');
    link.href = path;
    link.download = path.split('/').pop() ?? '';
    link.click();
  },
});
