export type CastingPayloads = {};
