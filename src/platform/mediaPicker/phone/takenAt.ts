import { boxOf, read, readLong, readMovie } from './movieFile';

/** Seconds from 1904, where the clock of MP4 and QuickTime files begins, to 1970. */
const MOVIE_EPOCH_S = 2_082_844_800;

/** When a photo was taken, in milliseconds. Cameras write the local time, and newer ones its offset. */
export function photoTakenAt(exif: Record<string, unknown> | null | undefined): number | undefined {
  const parts = /^(\d{4}):(\d\d):(\d\d) (\d\d:\d\d:\d\d)/.exec(String(exif?.DateTimeOriginal));
  if (!parts) return undefined;
  const [, year, month, day, time] = parts;
  const offset = /^[+-]\d\d:\d\d$/.exec(String(exif?.OffsetTimeOriginal))?.[0] ?? '';
  return Date.parse(`${year}-${month}-${day}T${time}${offset}`) || undefined;
}

/** Pickers and share sheets tell little about a video, so the movie's header is read. */
const readMovieHeader = (uri: string) =>
  readMovie(uri, (file, movie) => {
    const header = read(file, boxOf(file, 'mvhd', movie).content, 32);
    return header.getUint8(0) === 1
      ? { created: readLong(header, 4), duration: readLong(header, 24) / header.getUint32(20) }
      : { created: header.getUint32(4), duration: header.getUint32(16) / header.getUint32(12) };
  });

/** When a video was recorded, in milliseconds. */
export function videoTakenAt(uri: string): number | undefined {
  const seconds = readMovieHeader(uri)?.created ?? 0;
  return seconds > MOVIE_EPOCH_S ? (seconds - MOVIE_EPOCH_S) * 1000 : undefined;
}

/** In seconds. */
export const videoDuration = (uri: string) => readMovieHeader(uri)?.duration;
