import type { SystemAlert } from './types';

export const systemAlert = {} as SystemAlert;
