import { isIOS } from '../../os';
import { fileAt, startOf } from './exportedFiles';

/** The notes of a JPEG fill at most half of this, and stand near its beginning; a HEIC may have them at its end. */
const FRONT_BYTES = 128 * 1024;
const HEIC_START = 0;
/** Without a list of names, which only the whole package can take; Hermes does not compile that one. */
const AS_WRITTEN = { reviveValues: false };

const NOTES_BOX = 0x6d657461;
/** Stands for a length that follows behind the name. */
const LONG_BOX = 1;

/** The package looks for ever at a box without a length, as where the rest of a HEIC was never written. */
function isEndless(content: Uint8Array) {
  const view = new DataView(content.buffer, content.byteOffset, content.byteLength);
  let length = 0;
  for (let at = 0; at + 8 <= content.length && view.getUint32(at + 4) !== NOTES_BOX; at += length) {
    length = view.getUint32(at);
    // Joined as the package does it, so that both go on at the same place.
    if (length === LONG_BOX && at + 16 <= content.length)
      length = view.getInt32(at + 8) | view.getInt32(at + 12);
    if (length <= 0) return true;
  }
  return false;
}

async function notesIn(content: Uint8Array) {
  if (content[0] === HEIC_START && isEndless(content)) return undefined;
  // The package asks for the browser's name while it loads, and phones have none.
  Object.assign(navigator, { userAgent: '' });
  const { parse } = await import('exifr/dist/lite.umd.js');
  return parse(content, AS_WRITTEN);
}

/** What the camera wrote into a photo that no picker tells of; an export leaves it out. */
export async function cameraNotes(uri: string): Promise<Record<string, unknown> | undefined> {
  try {
    const front = startOf(uri, FRONT_BYTES);
    const notes = await notesIn(front);
    const mayFollow = front[0] === HEIC_START && !notes?.DateTimeOriginal;
    return mayFollow ? await notesIn(await fileAt(uri).bytes()) : notes;
  } catch {
    return undefined;
  }
}

/** Android's picker tells the time without its zone, which a photo from a journey needs. */
export async function withZone(uri: string, notes: Record<string, unknown> | null | undefined) {
  if (isIOS || !notes?.DateTimeOriginal || notes.OffsetTimeOriginal) return notes;
  try {
    const { OffsetTimeOriginal } = (await notesIn(startOf(uri, FRONT_BYTES))) ?? {};
    return { ...notes, OffsetTimeOriginal };
  } catch {
    return notes;
  }
}
