export type FrameSettingsPayloads = {};
