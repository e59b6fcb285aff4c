import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { deskPage } from '../desk/deskPage';
import { Reply } from './routes';
import { termsPage } from './termsPage';

/** The exported application; not in "dist", to which Expo writes whatever is exported by hand. */
const DIST = process.env.LUMORA_DIST ?? join(__dirname, '../../.cache/application');

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const NOT_BUILT =
  '<!doctype html><title>Lumora</title><p>The application is not built yet. Run <code>npm start</code>.</p>';

const readable = (path: string) => readFile(path).catch(() => undefined);

/** A file of the exported application; its routes without a file of their own get the index page. */
async function applicationFile(pathname: string): Promise<Reply | undefined> {
  const path = normalize(decodeURIComponent(pathname.replace(/^\/app\/?/, '')));
  if (path.startsWith('..')) return undefined;
  const extension = extname(path);
  const file = extension ? await readable(join(DIST, path)) : undefined;
  if (file) {
    // Exported files carry a digest of their content in the name.
    const hashed = /[.-][0-9a-f]{32}\./.test(path);
    return new Reply(200, file, {
      'content-type': TYPES[extension] ?? 'application/octet-stream',
      'cache-control': hashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    });
  }
  if (extension) return undefined;
  const index = await readable(join(DIST, 'index.html'));
  return new Reply(index ? 200 : 503, index ?? NOT_BUILT, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-cache',
  });
}

/** Pages and files that are no part of the service's own interface. */
export async function webPage(pathname: string): Promise<Reply | undefined> {
  const page = await deskPage(pathname);
  if (page) return page;
  if (pathname === '/app' || pathname.startsWith('/app/')) return applicationFile(pathname);
  if (/^\/pages\/\w+\/terms/.test(pathname))
    return new Reply(200, termsPage(), { 'content-type': TYPES['.html'] ?? '' });
  if (/^\/(ping|reachable)\/?$/.test(pathname)) return new Reply(200, 'ok', { 'content-type': 'text/plain' });
  return undefined;
}
