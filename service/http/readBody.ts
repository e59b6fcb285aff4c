/*
 * Collects the bytes of a request and turns them into fields and files. The content type selects
 * the multipart or form reader; everything else is tried as JSON, even without a header. All of it
 * works on the complete body in memory, which is why readBytes sets a limit.
 */
import type { IncomingMessage } from 'node:http';
import type { UploadedFile } from './routes';
import { invalid, ServiceError } from './serviceError';

const LARGEST_BODY = 300_000_000;

export async function readBytes(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Checked before the chunk is kept, so an endless body is refused as soon as it passes the
    // limit; exactly 300,000,000 bytes still pass.
    if (size > LARGEST_BODY)
      throw new ServiceError(413, 'The file is too large', { name: 'FileTooLargeError' });
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

export interface ParsedBody {
  body: Record<string, unknown>;
  files: Record<string, UploadedFile>;
}

/** Reads JSON, form and multipart bodies into one shape; lists of a form come as `name[]`. */
export function parseBody(bytes: Buffer, contentType = ''): ParsedBody {
  // Many requests have no body, and JSON.parse would throw on an empty text.
  if (bytes.length === 0) return { body: {}, files: {} };
  const boundary = /^multipart\/form-data.*boundary="?([^";]+)/i.exec(contentType)?.[1];
  if (boundary) return parseMultipart(bytes, boundary);
  if (contentType.includes('application/x-www-form-urlencoded')) {
    return { body: parseForm(bytes.toString()), files: {} };
  }
  try {
    const body: unknown = JSON.parse(bytes.toString());
    // The result is a record in each case: a list [5, 6] becomes { 0: 5, 1: 6 }, and a bare number
    // or null becomes {}.
    return { body: body !== null && typeof body === 'object' ? { ...body } : {}, files: {} };
  } catch {
    throw invalid('The body is not valid JSON');
  }
}

function parseForm(text: string) {
  const body: Record<string, unknown> = {};
  const form = new URLSearchParams(text);
  for (const key of new Set(form.keys())) {
    // "tag[]=a&tag[]=b" gives tag: ["a", "b"]. Without brackets the first value of a repeated name
    // counts.
    if (key.endsWith('[]')) body[key.slice(0, -2)] = form.getAll(key);
    else body[key] = form.get(key);
  }
  return body;
}

function parseMultipart(bytes: Buffer, boundary: string): ParsedBody {
  const parsed: ParsedBody = { body: {}, files: {} };
  const delimiter = Buffer.from(`--${boundary}`);
  let start = bytes.indexOf(delimiter);
  while (start >= 0) {
    const end = bytes.indexOf(delimiter, start + delimiter.length);
    // The closing delimiter has no other after it, so the loop ends there.
    if (end < 0) break;
    // A part is CRLF, headers, an empty line, the content and a CRLF that belongs to the next delimiter.
    const part = bytes.subarray(start + delimiter.length + 2, end - 2);
    const headerEnd = part.indexOf('\r\n\r\n');
    const headers = part.subarray(0, headerEnd).toString();
    const content = part.subarray(headerEnd + 4);
    // The character before "name" keeps this from matching inside "filename".
    const name = /[; ]name="([^"]*)"/i.exec(headers)?.[1] ?? '';
    const filename = /filename="([^"]*)"/i.exec(headers)?.[1];
    // A filename, even an empty one, makes the part a file.
    if (filename === undefined) {
      parsed.body[name] = content.toString();
    } else {
      const contentType = /content-type: *([^\r\n]+)/i.exec(headers)?.[1] ?? 'application/octet-stream';
      parsed.files[name] = { filename, contentType, bytes: content };
    }
    // The delimiter that ended this part also begins the next.
    start = end;
  }
  return parsed;
}
