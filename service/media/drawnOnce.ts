import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const CACHE_FOLDER = join(__dirname, '../../.cache/pictures');

const running = new Map<string, Promise<Buffer>>();

/** Drawing takes a while, so each picture is kept on the disk under its name. */
export async function drawnOnce(name: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  const path = join(CACHE_FOLDER, name);
  if (existsSync(path)) return readFile(path);
  const started = running.get(name);
  if (started !== undefined) return started;
  const making = draw()
    .then(async bytes => {
      await mkdir(CACHE_FOLDER, { recursive: true });
      // Renamed into place, so that another service never reads half a file.
      await writeFile(`${path}.${process.pid}`, bytes);
      await rename(`${path}.${process.pid}`, path);
      return bytes;
    })
    .finally(() => running.delete(name));
  running.set(name, making);
  return making;
}
