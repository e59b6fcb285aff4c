import { resolveBuildValue } from './resolveBuildValue';
import type { BuildValue } from './types';

export const buildValue: BuildValue = key => resolveBuildValue(key, globalThis.location?.origin);
