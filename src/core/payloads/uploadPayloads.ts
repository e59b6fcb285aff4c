export type UploadPayloads = {};
