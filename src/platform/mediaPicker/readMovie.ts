/** Reads a part of the file, which its end may cut short. */
type Read = (offset: number, length: number) => Promise<DataView>;

/** MP4 and QuickTime files consist of boxes within boxes. */
interface Box {
  content: number;
  end: number;
}

interface MovieFacts {
  /** Seconds. */
  duration?: number;
  /** When it was recorded, in milliseconds. */
  takenAt?: number | undefined;
  hasSound?: boolean;
}

const BOX_HEADER_BYTES = 16;
/** Seconds from 1904, where the clock of these files begins, to 1970. */
const MOVIE_EPOCH_S = 2_082_844_800;

const readLong = (view: DataView, at: number) => view.getUint32(at) * 2 ** 32 + view.getUint32(at + 4);

const readName = (view: DataView, at: number) =>
  String.fromCharCode(...[0, 1, 2, 3].map(index => view.getUint8(at + index)));

async function boxesOf(read: Read, type: string, { content, end }: Box): Promise<Box[]> {
  const boxes: Box[] = [];
  for (let offset = content; offset < end; ) {
    const header = await read(offset, BOX_HEADER_BYTES);
    const isLong = header.getUint32(0) === 1;
    const size = isLong ? readLong(header, 8) : header.getUint32(0);
    if (size < 8) break;
    if (readName(header, 4) === type) {
      boxes.push({ content: offset + (isLong ? 16 : 8), end: offset + size });
    }
    offset += size;
  }
  return boxes;
}

async function boxOf(read: Read, type: string, around: Box): Promise<Box> {
  const [box] = await boxesOf(read, type, around);
  if (!box) throw new RangeError(`There is no ${type} box`);
  return box;
}

/** Pickers and share sheets tell little about a video; of another format or a broken file nothing is known. */
export async function readMovie(read: Read, size: number): Promise<MovieFacts> {
  try {
    const movie = await boxOf(read, 'moov', { content: 0, end: size });
    const header = await read((await boxOf(read, 'mvhd', movie)).content, 32);
    const [created, duration] =
      header.getUint8(0) === 1
        ? [readLong(header, 4), readLong(header, 24) / header.getUint32(20)]
        : [header.getUint32(4), header.getUint32(16) / header.getUint32(12)];
    const handlers: string[] = [];
    for (const track of await boxesOf(read, 'trak', movie)) {
      const handler = await boxOf(read, 'hdlr', await boxOf(read, 'mdia', track));
      handlers.push(readName(await read(handler.content, 12), 8));
    }
    const takenAt = created > MOVIE_EPOCH_S ? (created - MOVIE_EPOCH_S) * 1000 : undefined;
    return { duration, takenAt, hasSound: handlers.includes('soun') };
  } catch {
    return {};
  }
}
