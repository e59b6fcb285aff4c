import type { MdnsBrowser } from './types';

export const mdnsBrowser = {} as MdnsBrowser;
