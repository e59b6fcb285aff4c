/*
 * Serves the desk's page with its styles, fonts and scripts. The request path is only a key into a
 * fixed table, which gives the file to read and its content type. The file is read again for each
 * request.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Reply } from '../http/routes';

/**
 * The name "log" becomes the address /desk/log.js and the file log.js beside this module. A script
 * missing here has no address.
 */
const SCRIPTS = ['page', 'phone', 'controls', 'account', 'frames', 'camera', 'log'];
const ASSETS = '../../src/assets';

const files: Record<string, [path: string, contentType: string]> = {
  '/': ['page.html', 'text/html; charset=utf-8'],
  '/desk/page.css': ['page.css', 'text/css; charset=utf-8'],
  '/desk/icon.png': [`${ASSETS}/brand/icon.png`, 'image/png'],
  '/desk/title.ttf': [`${ASSETS}/fonts/NewZen-SemiBold.ttf`, 'font/ttf'],
  '/desk/text.ttf': [`${ASSETS}/fonts/NotoSans-Regular.ttf`, 'font/ttf'],
  '/desk/strong.ttf': [`${ASSETS}/fonts/NotoSans-SemiBold.ttf`, 'font/ttf'],
  ...Object.fromEntries(
    SCRIPTS.map(name => [`/desk/${name}.js`, [`${name}.js`, 'text/javascript; charset=utf-8']]),
  ),
};

/** The page at "/": the application in a phone-shaped frame, and the desk beside it. */
export async function deskPage(pathname: string): Promise<Reply | undefined> {
  const [path, contentType] = files[pathname] ?? [];
  // Undefined tells the caller that the path is not one of the desk's files.
  if (!path || !contentType) return undefined;
  return new Reply(200, await readFile(join(__dirname, path)), { 'content-type': contentType });
}
