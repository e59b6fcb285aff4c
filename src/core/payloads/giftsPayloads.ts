export type GiftsPayloads = {};
