import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Reply } from '../http/routes';

const SCRIPTS = ['page', 'controls', 'account', 'frames', 'camera'];

const files: Record<string, [name: string, contentType: string]> = {
  '/': ['page.html', 'text/html; charset=utf-8'],
  '/desk/page.css': ['page.css', 'text/css; charset=utf-8'],
  ...Object.fromEntries(
    SCRIPTS.map(name => [`/desk/${name}.js`, [`${name}.js`, 'text/javascript; charset=utf-8']]),
  ),
};

/** The page at "/": the application in a phone-shaped frame, and the desk beside it. */
export async function deskPage(pathname: string): Promise<Reply | undefined> {
  const [name, contentType] = files[pathname] ?? [];
  if (!name || !contentType) return undefined;
  return new Reply(200, await readFile(join(__dirname, name)), { 'content-type': contentType });
}
