import type { Clipboard } from './types';

export const clipboard = {} as Clipboard;
