export { FramePairing } from './discovery/FramePairing';
export { PersonalizeFrame } from './naming/PersonalizeFrame';
export { FramePairingWebView } from './pairing/FramePairingWebView';
export { PersonalizeFrameWizard } from './wizard/PersonalizeFrameWizard';
