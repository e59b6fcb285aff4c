/*
 * Writes the result of a handler to the connection, with headers for CORS and caching. The content
 * type decides between two paths: text-like bodies may be compressed, and other files may be sent
 * in part. The length is worked out last, from the bytes that are left after either step.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { Reply } from './routes';

const COMPRESSIBLE = /^(text\/|application\/(json|javascript)|image\/svg)/;
const WORTH_COMPRESSING = 1000;
const compress = promisify(gzip);

export const corsHeaders = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE, HEAD, OPTIONS',
  'access-control-allow-headers':
    'authorization, content-type, source, appname, appversion, devicemodel, deviceplatform, deviceplatformversion, pragma, cache-control, range, x-api-key',
  'access-control-expose-headers': 'content-length, content-range, accept-ranges',
  'access-control-max-age': '86400',
};

const bytesOf = (body: Reply['body']) => {
  if (Buffer.isBuffer(body)) return body;
  return Buffer.from(typeof body === 'string' ? body : JSON.stringify(body));
};

/** The asked part of a file: first and last byte, or "unsatisfiable". Only single ranges are served. */
function parseRange(
  header: string | undefined,
  size: number,
): [number, number] | 'unsatisfiable' | undefined {
  const found = /^bytes=(\d*)-(\d*)$/.exec(header ?? '');
  // No range, "bytes=-" or several ranges at once: the whole file is sent with status 200.
  if (!found || (!found[1] && !found[2])) return undefined;
  // For 1000 bytes, "bytes=-200" gives 800 to 999, "bytes=900-2000" is cut to 900 to 999, and
  // "bytes=1000-" is unsatisfiable.
  const start = found[1] ? Number(found[1]) : Math.max(0, size - Number(found[2]));
  const end = found[1] && found[2] ? Math.min(Number(found[2]), size - 1) : size - 1;
  return start > end || start >= size ? 'unsatisfiable' : [start, end];
}

/** Sends what a handler returned: a reply as it stands, anything else as JSON. */
export async function sendReply(request: IncomingMessage, response: ServerResponse, result: unknown) {
  // Object() wraps plain values, so that a returned string is sent as JSON, in quotes, and not as
  // raw text. Null and undefined become {}.
  const reply = result instanceof Reply ? result : new Reply(200, Object(result ?? {}) as object);
  let bytes = bytesOf(reply.body);
  let status = reply.status;
  const headers: Record<string, string> = { ...corsHeaders, 'cache-control': 'no-store' };
  if (typeof reply.body === 'object' && !Buffer.isBuffer(reply.body))
    headers['content-type'] = 'application/json';
  // Comes after the defaults, so a reply can set its own content type or caching.
  Object.assign(headers, reply.headers);
  const type = headers['content-type'] ?? '';

  if (COMPRESSIBLE.test(type)) {
    // Set even if this response goes out uncompressed, since a cache must keep the two forms
    // apart.
    headers.vary = 'accept-encoding';
    if (bytes.length > WORTH_COMPRESSING && /\bgzip\b/.test(String(request.headers['accept-encoding']))) {
      bytes = await compress(bytes);
      headers['content-encoding'] = 'gzip';
    }
  } else if (status === 200) {
    headers['accept-ranges'] = 'bytes';
    const range = parseRange(request.headers.range, bytes.length);
    if (range === 'unsatisfiable') {
      status = 416;
      headers['content-range'] = `bytes */${bytes.length}`;
      bytes = Buffer.alloc(0);
    } else if (range) {
      status = 206;
      headers['content-range'] = `bytes ${range[0]}-${range[1]}/${bytes.length}`;
      // Both ends of a range are included, while subarray leaves out its end: 0 to 99 needs 100.
      bytes = bytes.subarray(range[0], range[1] + 1);
    }
  }
  headers['content-length'] = String(bytes.length);
  response.writeHead(status, headers);
  // HEAD gets the same headers as GET, including the length, but no body.
  response.end(request.method === 'HEAD' ? undefined : bytes);
}
