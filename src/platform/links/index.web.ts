import type { Links } from './types';

export const links = {} as Links;
