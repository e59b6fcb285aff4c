export type PlaylistsPayloads = {};
