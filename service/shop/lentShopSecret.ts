import { randomBytes } from 'node:crypto';

/** New at each start; the desk hands it to the browser build. */
export const lentShopSecret = randomBytes(16).toString('hex');
