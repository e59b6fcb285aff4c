/*
 * Opens the frame's settings on the seeded "Living Room" frame.
 */
import { onFrame, type RouteSamples } from './seeded';

export const frameSettingsRoutes: RouteSamples = {
  FrameSettings: onFrame,
};
