/*
 * Supplies the pairing page and the two personalizing screens.
 */
import { onFrame, type RouteSamples } from './seeded';

export const frameSetupRoutes: RouteSamples = {
  FramePairingWebView: ({ origin }) => ({
    webViewUrl: `${origin}/pairing/app/v2/#/input/expired/LM15N4V7X2`,
    serial: 'LM15N4V7X2',
    modelName: 'Lumora Touch',
  }),
  // This route takes the id inside a frame object, unlike the flat frameId of onFrame.
  PersonalizeFrame: ({ frame }) => ({ frame: { id: frame('Living Room').id } }),
  PersonalizeFrameWizard: onFrame,
};
