/*
 * Exports an object without methods, typed like the native one.
 */
import type { AppState } from './types';

export const appState = {} as AppState;
