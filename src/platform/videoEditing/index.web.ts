import type { VideoEditing } from './types';

/** Browsers have no editor for videos, so the preview offers them Trim only. */
export const videoEditing: VideoEditing = {};
