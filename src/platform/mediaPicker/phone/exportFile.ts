import { decodeText } from '@/core/decodeText';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import { appState } from '../../appState';
import { isAndroid } from '../../os';
import { fitInside, POSTER_SIZE, trimWindow } from '../fitInside';
import { HEADER_BYTES, isOpaque } from '../isOpaque';
import { isVideoType } from '../selectionLimits';
import { ExportError, type ExportOptions } from '../types';
import { encodePicture } from './encodePicture';
import { fileAt, moveToExports, startOf } from './exportedFiles';

/** Settles at the return, or when nobody waits for the export any more. */
function untilSeen(signal: AbortSignal) {
  return new Promise<void>(resolve => {
    const isOver = () => signal.aborted || appState.current() === 'active';
    const look = () => {
      if (!isOver()) return;
      unsubscribe();
      signal.removeEventListener('abort', look);
      resolve();
    };
    const unsubscribe = appState.subscribe(look);
    signal.addEventListener('abort', look);
    look();
  });
}

/** An iPhone encodes no video for an application that is out of sight; what fails there begins again in sight. */
async function inSight<Result>(encode: () => Promise<Result>, signal: AbortSignal): Promise<Result> {
  let wasLeft = appState.current() === 'background';
  const unsubscribe = appState.subscribe(status => {
    wasLeft ||= status === 'background';
  });
  try {
    return await encode();
  } catch (failure) {
    if (isAndroid || !wasLeft) throw failure;
  } finally {
    unsubscribe();
  }
  await untilSeen(signal);
  if (signal.aborted) throw new Error('export cancelled');
  return inSight(encode, signal);
}

async function cutVideo(uri: string, window: { startTime: number; endTime: number }, signal: AbortSignal) {
  const { trim } = await import('react-native-video-trim');
  // Android hands the path to a tool that reads no escapes; a shared file keeps the ending that people gave it.
  const source = isAndroid ? decodeText(uri.replace('file://', '')) : uri;
  const { startTime, endTime } = window;
  const options = { startTime: startTime * 1000, endTime: endTime * 1000, enablePreciseTrimming: true };
  const { outputPath } = await inSight(() => trim(source, options), signal);
  return moveToExports(fileAt(outputPath));
}

async function posterOf(video: string, options: ExportOptions, signal: AbortSignal) {
  const { takeVideoStill } = await import('../../videoStill');
  const still = await inSight(() => takeVideoStill(video), signal);
  const small = { ...options, maxWidth: POSTER_SIZE, maxHeight: POSTER_SIZE, quality: 80 };
  const { uri } = await encodePicture(still, small);
  fileAt(still).delete();
  return uri;
}

async function exportVideo(
  item: PickedAsset,
  options: ExportOptions,
  signal: AbortSignal,
): Promise<UploadItem> {
  const { width, height, timestamp: date } = item;
  const uri = item.videoFullFilePath ?? item.fullFilePath ?? item.uri;
  const window = trimWindow(item, options.maxVideoLength);
  const fullFilePath = window ? await cutVideo(uri, window, signal) : uri;
  const thumbnail = await posterOf(fullFilePath, options, signal);
  const mime = window ? 'video/mp4' : (item.mime ?? 'video/mp4');
  const duration = window ? window.endTime - window.startTime : item.duration;
  return { fullFilePath, mime, uri: thumbnail, thumbnail, meta: { width, height, duration, date } };
}

/** A picture that fits as it is stays untouched, with what the camera wrote into it. */
function asItIs({ width, height, mime }: PickedAsset, uri: string, options: ExportOptions) {
  if (!width || !height || !uri.startsWith('file:') || options.quality < 100) return undefined;
  const { exists, size } = fileAt(uri);
  const fits = exists && size <= options.fileSizeLimit && !fitInside(width, height, options).isSmaller;
  return fits && isOpaque(mime, startOf(uri, HEADER_BYTES)) ? { uri, width, height, mime } : undefined;
}

async function exportPicture(item: PickedAsset, options: ExportOptions): Promise<UploadItem> {
  const source = item.fullFilePath ?? item.uri;
  try {
    const { uri, width, height, mime } = asItIs(item, source, options) ?? {
      ...(await encodePicture(source, options)),
      mime: 'image/jpeg',
    };
    const meta = { width, height, date: item.timestamp };
    return { fullFilePath: uri, fileSize: fileAt(uri).size, mime, uri, thumbnail: uri, meta };
  } catch (error) {
    throw new ExportError('FORMAT_NOT_SUPPORTED', error instanceof Error ? error.message : '');
  }
}

let lastExport: Promise<unknown> = Promise.resolve();

/**
 * One item at a time: a phone has no room for several decoded pictures, and the trimmer gives all videos that it
 * cuts within one second the same file.
 */
export function exportFile(item: PickedAsset, options: ExportOptions, signal: AbortSignal) {
  const exported = lastExport.then(async (): Promise<UploadItem> => {
    if (signal.aborted) throw new Error('export cancelled');
    const file = await (isVideoType(item.type) ? exportVideo : exportPicture)(item, options, signal);
    return { ...file, fileName: item.fileName, caption: item.caption ?? '' };
  });
  lastExport = exported.catch(() => undefined);
  return exported;
}
