import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Reply } from '../http/routes';

/** The page at "/": the application in a phone-shaped frame, and the desk beside it. */
export const deskPage = async () =>
  new Reply(200, await readFile(join(__dirname, 'desk.html')), {
    'content-type': 'text/html; charset=utf-8',
  });
