import { randomUUID } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { Platform } from 'react-native';
import appState from './appState';
import { device, noted, pathOf } from './device';
import { send } from './network';

type Part = string | Entry;
type Relocation = { overwrite?: boolean };

class Entry {
  protected path: string;

  constructor(...parts: Part[]) {
    const texts = parts.map(part => (typeof part === 'string' ? part : part.uri));
    if (!texts[0]?.startsWith('file://')) throw new Error(`${texts[0]} is no file URL`);
    // The package's script leaves these as they are, and Java's URLs may not hold them.
    if (Platform.OS === 'android' && /[[\]|]/.test(texts.join('/'))) {
      throw new Error(`Illegal character in path: ${texts.join('/')}`);
    }
    this.path = path.join(...texts.map(pathOf));
  }
  get uri() {
    return pathToFileURL(this.path).href;
  }
  get name() {
    return path.basename(this.path);
  }
  get exists() {
    return fs.existsSync(this.path);
  }
  delete() {
    fs.rmSync(this.path, { recursive: true });
  }
}

export class Directory extends Entry {
  create({ intermediates = false, idempotent = false } = {}) {
    if (this.exists && idempotent) return;
    if (this.exists) throw new Error(`${this.uri} exists already`);
    fs.mkdirSync(this.path, { recursive: intermediates });
  }
  list(): (Directory | File)[] {
    return fs
      .readdirSync(this.path, { withFileTypes: true })
      .map(entry => (entry.isDirectory() ? new Directory(this, entry.name) : new File(this, entry.name)));
  }
}

export class File extends Entry {
  get size() {
    return this.exists ? fs.statSync(this.path).size : null;
  }
  get modificationTime() {
    return this.exists ? fs.statSync(this.path).mtimeMs : null;
  }
  get extension() {
    return path.extname(this.path);
  }
  async bytes() {
    return Uint8Array.from(fs.readFileSync(this.path));
  }
  async base64() {
    return fs.readFileSync(this.path, 'base64');
  }
  write(content: string | Uint8Array) {
    fs.writeFileSync(this.path, content);
  }
  open() {
    const content = fs.readFileSync(this.path);
    return {
      offset: 0,
      size: content.length,
      readBytes(length: number) {
        const bytes = Uint8Array.from(content.subarray(this.offset, this.offset + length));
        this.offset += bytes.length;
        return bytes;
      },
      close() {},
    };
  }
  get parentDirectory() {
    return new Directory(pathToFileURL(path.dirname(this.path)).href);
  }
  async copy(target: Entry, options?: Relocation) {
    fs.copyFileSync(this.path, this.placeIn(target, options));
  }
  async move(target: Entry, options?: Relocation) {
    const place = this.placeIn(target, options);
    fs.renameSync(this.path, place);
    this.path = place;
  }
  private placeIn(target: Entry, { overwrite = false }: Relocation = {}) {
    const place = target instanceof Directory ? new File(target, this.name) : target;
    if (place.exists && !overwrite) throw new Error(`${place.uri} exists already`);
    return pathOf(place.uri);
  }
}

const sandbox = new Directory(pathToFileURL(device.folder).href);

/** The share extension's folder; Android has none. */
const appleSharedContainers: Record<string, Directory> =
  Platform.OS === 'ios' ? { group: new Directory(sandbox, 'AppGroup') } : {};

export const Paths = {
  cache: sandbox,
  document: sandbox,
  appleSharedContainers,
  availableDiskSpace: 10e9,
};
export const FileMode = { ReadOnly: 'r' };
export const UploadType = { BINARY_CONTENT: 0, MULTIPART: 1 };

interface UploadOptions {
  httpMethod?: string;
  uploadType?: number;
  fieldName?: string;
  mimeType?: string;
  headers?: Record<string, string>;
  parameters?: Record<string, unknown>;
  onProgress?: (progress: { bytesSent: number; totalBytes: number }) => void;
  signal?: AbortSignal;
  sessionType?: string;
}

const BOUNDARY = 'phone-boundary';

/** One file a request, under the name that it has on the disk. */
function multipartBody(file: File, { parameters = {}, fieldName, mimeType }: UploadOptions) {
  const head = (name = file.name) => `--${BOUNDARY}\r\nContent-Disposition: form-data; name="${name}"`;
  const fields = Object.entries(parameters).map(([name, value]) => {
    if (typeof value !== 'string') throw new Error(`The field ${name} is no text`);
    return `${head(name)}\r\n\r\n${value}\r\n`;
  });
  return Buffer.concat([
    Buffer.from(`${fields.join('')}${head(fieldName)}; filename="${file.name}"\r\n`),
    Buffer.from(`Content-Type: ${mimeType}\r\n\r\n`),
    fs.readFileSync(pathOf(file.uri)),
    Buffer.from(`\r\n--${BOUNDARY}--\r\n`),
  ]);
}

/** An iPhone sends a form from a file, which nobody deletes when the process ends by then. */
async function sendingFromCopy<Result>(body: Uint8Array, sendBody: () => Promise<Result>): Promise<Result> {
  const folder = new Directory(Paths.cache, 'uploads');
  folder.create({ idempotent: true });
  const copy = new File(folder, randomUUID());
  copy.write(body);
  return sendBody().finally(() => copy.delete());
}

export class UploadTask {
  constructor(
    private readonly file: File,
    private readonly url: string,
    private readonly options: UploadOptions = {},
  ) {}

  async uploadAsync() {
    const { httpMethod: method = 'POST', uploadType, onProgress, signal, sessionType } = this.options;
    const isForm = uploadType === UploadType.MULTIPART;
    const body = isForm ? multipartBody(this.file, this.options) : await this.file.bytes();
    const headers = {
      ...this.options.headers,
      ...(isForm && { 'content-type': `multipart/form-data; boundary=${BOUNDARY}` }),
    };
    noted('upload.start')(this.file.uri);
    const begin = async () => {
      // What begins in the background waits until iOS finds it convenient.
      if (Platform.OS === 'ios' && appState.currentState === 'background') {
        await new Promise((_, reject) => signal?.addEventListener('abort', reject));
      }
      const outlivesProcess = Platform.OS === 'ios' && sessionType === 'background';
      return send(this.url, { method, headers, body, signal, outlivesProcess });
    };
    const response = await (Platform.OS === 'ios' && isForm ? sendingFromCopy(body, begin) : begin());
    onProgress?.({ bytesSent: body.length, totalBytes: body.length });
    return { status: response.status, body: String(response.body) };
  }
}

/** Android escapes all but a few characters. */
const asReported = (uri: string) =>
  Platform.OS === 'ios' ? uri : `file://${pathOf(uri).split('/').map(encodeURIComponent).join('/')}`;

export const legacy = {
  createDownloadResumable(url: string, uri: string) {
    const controller = new AbortController();
    return {
      async downloadAsync() {
        try {
          const { status, body } = await send(url, { signal: controller.signal });
          new File(uri).write(body);
          return { status, uri: asReported(uri) };
        } catch (error) {
          if (controller.signal.aborted) return null;
          throw error;
        }
      },
      cancelAsync: async () => controller.abort(),
    };
  },
};
