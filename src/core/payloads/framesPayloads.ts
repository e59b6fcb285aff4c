export type FramesPayloads = {};
