import type { Permissions } from './types';

export const permissions = {} as Permissions;
