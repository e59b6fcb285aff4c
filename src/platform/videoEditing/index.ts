import type { VideoEditing } from './types';

/** Neither phones nor browsers have an editor for videos, so the preview offers them Trim only. */
export const videoEditing: VideoEditing = {};
