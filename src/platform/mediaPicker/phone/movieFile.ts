import { File, type FileHandle, FileMode } from 'expo-file-system';

const BOX_HEADER_BYTES = 16;

/** MP4 and QuickTime files consist of boxes within boxes. */
interface Box {
  content: number;
  end: number;
}

export function read(file: FileHandle, offset: number, length: number) {
  file.offset = offset;
  const bytes = file.readBytes(length);
  return new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
}

export const readLong = (view: DataView, at: number) => view.getUint32(at) * 2 ** 32 + view.getUint32(at + 4);

const readName = (view: DataView, at: number) =>
  String.fromCharCode(...[0, 1, 2, 3].map(index => view.getUint8(at + index)));

function boxesOf(file: FileHandle, type: string, { content, end }: Box): Box[] {
  const boxes: Box[] = [];
  for (let offset = content; offset < end; ) {
    const header = read(file, offset, BOX_HEADER_BYTES);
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

export function boxOf(file: FileHandle, type: string, around: Box): Box {
  const [box] = boxesOf(file, type, around);
  if (!box) throw new RangeError(`There is no ${type} box`);
  return box;
}

/** Undefined when the file is of another format or broken. */
export function readMovie<Result>(uri: string, use: (file: FileHandle, movie: Box) => Result) {
  let file: FileHandle | undefined;
  try {
    file = new File(uri).open(FileMode.ReadOnly);
    return use(file, boxOf(file, 'moov', { content: 0, end: file.size ?? 0 }));
  } catch {
    return undefined;
  } finally {
    file?.close();
  }
}

export const hasSound = (uri: string) =>
  readMovie(uri, (file, movie) =>
    boxesOf(file, 'trak', movie).some(track => {
      const handler = boxOf(file, 'hdlr', boxOf(file, 'mdia', track));
      return readName(read(file, handler.content, 12), 8) === 'soun';
    }),
  );
