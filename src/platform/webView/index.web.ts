/*
 * Exports an empty object under the type of WebView.
 */
import type { WebView as Type } from './types';

export const WebView = {} as Type;
