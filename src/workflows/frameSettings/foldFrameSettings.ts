import { FRAME_CLOCK_ENABLED } from '@/core/frames/frameConstants';
import type { FrameSettingsChange } from '@/core/records/frameSettingsRecords';

const DEFAULT_MOTION_TIME = '300';

/** A switch and its choice become one setting again. */
const joined = (isOn: boolean | undefined, choice: string | undefined) =>
  isOn ? choice || FRAME_CLOCK_ENABLED : 'disabled';

/**
 * Turns a change into the frame's own settings; what was derived from them is folded back. `reported` is for the
 * state, which also keeps the motion time that the settings screen offers.
 */
export function foldFrameSettings(settings: FrameSettingsChange) {
  const {
    clockSlideshowEnabled,
    clockSlideshowDisplay,
    captionsEnabled,
    captionSizeDisplay,
    sleepMotionTime,
    ...sent
  } = settings;
  if ('clockSlideshowEnabled' in settings || 'clockSlideshowDisplay' in settings) {
    sent.clockSlideshow = joined(clockSlideshowEnabled, clockSlideshowDisplay);
  }
  if ('captionsEnabled' in settings || 'captionSizeDisplay' in settings) {
    sent.captions = joined(captionsEnabled, captionSizeDisplay);
  }
  if (sent.sleepWhenNoMotionDetected === 'enabled') {
    sent.sleepWhenNoMotionDetected = DEFAULT_MOTION_TIME;
  } else if (sent.sleepWhenNoMotionDetected === '-1') {
    return { sent, reported: { ...sent, sleepMotionTime: DEFAULT_MOTION_TIME } };
  } else if (sleepMotionTime !== undefined) {
    sent.sleepWhenNoMotionDetected = sleepMotionTime;
    return { sent, reported: { ...sent, sleepMotionTime } };
  }
  return { sent, reported: sent };
}
