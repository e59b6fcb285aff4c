import { File, FileMode } from 'expo-file-system';
import { readMovie } from '../readMovie';

export async function movieFacts(uri: string) {
  const source = new File(uri);
  if (!source.exists) return {};
  const file = source.open(FileMode.ReadOnly);
  async function read(offset: number, length: number) {
    file.offset = offset;
    const { buffer, byteOffset, byteLength } = file.readBytes(length);
    return new DataView(buffer, byteOffset, byteLength);
  }
  return readMovie(read, file.size ?? 0).finally(() => file.close());
}
