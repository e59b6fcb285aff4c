import { File, type FileHandle, FileMode } from 'expo-file-system';

/** Seconds from 1904, where the clock of MP4 and QuickTime files begins, to 1970. */
const MOVIE_EPOCH_S = 2_082_844_800;
const BOX_HEADER_BYTES = 16;

/** When a photo was taken, in milliseconds. Cameras write the local time, and newer ones its offset. */
export function photoTakenAt(exif: Record<string, unknown> | null | undefined): number | undefined {
  const parts = /^(\d{4}):(\d\d):(\d\d) (\d\d:\d\d:\d\d)/.exec(String(exif?.DateTimeOriginal));
  if (!parts) return undefined;
  const [, year, month, day, time] = parts;
  const offset = /^[+-]\d\d:\d\d$/.exec(String(exif?.OffsetTimeOriginal))?.[0] ?? '';
  return Date.parse(`${year}-${month}-${day}T${time}${offset}`) || undefined;
}

function read(file: FileHandle, offset: number, length: number) {
  file.offset = offset;
  const bytes = file.readBytes(length);
  return new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
}

const readLong = (view: DataView, at: number) => view.getUint32(at) * 2 ** 32 + view.getUint32(at + 4);

/** Where the content of the next box of this type begins. */
function findBox(file: FileHandle, type: string, from: number): number {
  for (let offset = from; ; ) {
    const header = read(file, offset, BOX_HEADER_BYTES);
    const isLong = header.getUint32(0) === 1;
    const name = String.fromCharCode(...[4, 5, 6, 7].map(at => header.getUint8(at)));
    if (name === type) return offset + (isLong ? 16 : 8);
    const size = isLong ? readLong(header, 8) : header.getUint32(0);
    if (size < 8) throw new RangeError(`There is no ${type} box`);
    offset += size;
  }
}

/** Pickers and share sheets tell little about a video, so the movie's header is read. */
function readMovieHeader(uri: string) {
  let file: FileHandle | undefined;
  try {
    file = new File(uri).open(FileMode.ReadOnly);
    const header = read(file, findBox(file, 'mvhd', findBox(file, 'moov', 0)), 32);
    return header.getUint8(0) === 1
      ? { created: readLong(header, 4), duration: readLong(header, 24) / header.getUint32(20) }
      : { created: header.getUint32(4), duration: header.getUint32(16) / header.getUint32(12) };
  } catch {
    // Another format, or the end of the file came first.
    return undefined;
  } finally {
    file?.close();
  }
}

/** When a video was recorded, in milliseconds. */
export function videoTakenAt(uri: string): number | undefined {
  const seconds = readMovieHeader(uri)?.created ?? 0;
  return seconds > MOVIE_EPOCH_S ? (seconds - MOVIE_EPOCH_S) * 1000 : undefined;
}

/** In seconds. */
export const videoDuration = (uri: string) => readMovieHeader(uri)?.duration;
