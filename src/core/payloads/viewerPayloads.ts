export type ViewerPayloads = {};
