export type AlbumsPayloads = {};
