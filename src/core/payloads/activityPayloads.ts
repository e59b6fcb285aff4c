export type ActivityPayloads = {};
