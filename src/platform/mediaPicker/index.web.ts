import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import { shareExtensionHost } from '../shareExtensionHost';
import { chooseFiles } from './chooseFiles';
import { createMediaPicker } from './createMediaPicker';
import { canCutVideos, cutVideo } from './cutVideo';
import { drawPicture, drawScaled, toJpeg } from './drawPicture';
import { fitInside, POSTER_SIZE, trimWindow } from './fitInside';
import { holdFile, isHeld, readFile, releaseFiles } from './heldFiles';
import { openVideo, seek } from './openVideo';
import { photoTakenAt } from './photoTakenAt';
import { readMovie } from './readMovie';
import { isVideoType } from './selectionLimits';
import { takeStill } from './takeStill';
import { ExportError, type ExportOptions, type Pick } from './types';

/** Cheaper than decoding, which a hundred large photos at once would not survive. */
const loadPicture = (url: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = reject;
    image.src = url;
  });

const readPart = async (file: File, offset: number, length: number) =>
  new DataView(await file.slice(offset, offset + length).arrayBuffer());

/** One object for all photos: the package keeps what it has made of each that it is given. */
const DATE_ONLY = { pick: ['DateTimeOriginal', 'OffsetTimeOriginal'], reviveValues: false };

async function photoDate(file: File) {
  const { default: exifr } = await import('exifr');
  return photoTakenAt(await exifr.parse(file, DATE_ONLY).catch(() => undefined));
}

async function measure(file: File, url: string) {
  if (isVideoType(file.type)) {
    const { duration, videoWidth: width, videoHeight: height } = await openVideo(url);
    const { takenAt } = await readMovie((offset, length) => readPart(file, offset, length), file.size);
    return { type: 'video', duration, width, height, takenAt };
  }
  const { naturalWidth: width, naturalHeight: height } = await loadPicture(url);
  return { type: file.type, width, height, takenAt: await photoDate(file) };
}

async function toPick(file: File): Promise<Pick> {
  const identity = `${file.name}/${file.size}/${file.lastModified}`;
  const uri = holdFile(file);
  try {
    const { takenAt, ...measures } = await measure(file, uri);
    const asset = {
      uri,
      timestamp: takenAt ?? file.lastModified,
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

async function exportVideo(
  item: PickedAsset,
  source: Blob,
  options: ExportOptions,
  signal: AbortSignal,
  onCut: (progress: number) => void,
) {
  const video = await openVideo(item.uri);
  const { videoWidth: width, videoHeight: height, duration } = video;
  const window = trimWindow({ ...item, duration }, options.maxVideoLength);
  const cut = window && (await cutVideo(item.uri, window, signal, onCut));
  const length = window ? window.endTime - window.startTime : duration;
  await seek(video, window?.startTime ?? 0);
  const small = fitInside(width, height, {
    ...options,
    maxWidth: POSTER_SIZE,
    maxHeight: POSTER_SIZE,
  });
  const thumbnail = holdFile(await toJpeg(drawScaled(video, small.width, small.height), 0.8));
  // A window that could not be cut goes along with the whole video.
  const meta = { width, height, duration: length, ...(cut ? {} : window) };
  return { file: cut ?? source, thumbnail, meta };
}

async function exportItem(
  item: PickedAsset,
  options: ExportOptions,
  signal: AbortSignal,
  onCut: (progress: number) => void,
): Promise<UploadItem> {
  const source = await readFile(item.uri);
  if (!source) throw new ExportError('FILE_NOT_FOUND', item.fileName ?? '');
  const { caption = '', fileName = 'photo', timestamp: date } = item;
  if (isVideoType(item.type) || isVideoType(source.type)) {
    const { file, thumbnail, meta } = await exportVideo(item, source, options, signal, onCut);
    const fullFilePath = holdFile(file);
    return {
      fullFilePath,
      fileName,
      caption,
      mime: file.type || 'video/mp4',
      uri: thumbnail,
      thumbnail,
      meta: { ...meta, date },
    };
  }
  const { file, width, height } = await drawPicture(source, options).catch(() => {
    throw new ExportError('FORMAT_NOT_SUPPORTED', source.type || fileName);
  });
  const fullFilePath = holdFile(file);
  const meta = { width, height, date };
  return {
    fullFilePath,
    fileName,
    fileSize: file.size,
    caption,
    mime: file.type,
    uri: fullFilePath,
    thumbnail: fullFilePath,
    meta,
  };
}

export const mediaPicker = createMediaPicker({
  hasOneCamera: true,
  canCutVideos,
  async chooseFiles({ multiple = true, mediaType }) {
    return toPicks(await chooseFiles({ isMultiple: multiple, hasVideos: mediaType !== 'photo' }));
  },
  takePicture,
  isThere: isHeld,
  exportItem,
  async deleteCopies(inUse) {
    // What was shared is in the state only when it is sent.
    if (!shareExtensionHost.isOpen()) releaseFiles(inUse);
  },
  async saveToCameraRoll(path) {
    const link = document.createElement('a');
    link.href = path;
    link.download = path.split('/').pop() ?? '';
    link.click();
  },
});
