export type FrameSetupPayloads = {};
