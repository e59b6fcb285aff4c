import type { FileDownload } from './types';

export const fileDownload = {} as FileDownload;
