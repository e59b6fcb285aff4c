import { FRAME_CLOCK_24H, FRAME_CLOCK_DISABLED, FRAME_CLOCK_ENABLED } from '@/core/frames/frameConstants';
import type { FrameSettingsData, SlideshowGroupSettings } from '@/core/records/frameSettingsRecords';

const CLOCKS = [FRAME_CLOCK_ENABLED, FRAME_CLOCK_24H] as string[];
const CAPTION_SIZES = ['enabled', 'caption_small', 'caption_large'];
/** Offered while sleeping without motion is off, in seconds. */
const DEFAULT_MOTION_TIME = '300';

function unfoldClock({ clockSlideshow = '' }: SlideshowGroupSettings): SlideshowGroupSettings {
  return CLOCKS.includes(clockSlideshow)
    ? { clockSlideshowEnabled: true, clockSlideshowDisplay: clockSlideshow }
    : { clockSlideshowEnabled: false, clockSlideshow: FRAME_CLOCK_DISABLED };
}

function unfoldCaptions({ captions = '' }: SlideshowGroupSettings): SlideshowGroupSettings {
  return CAPTION_SIZES.includes(captions)
    ? { captionsEnabled: true, captionSizeDisplay: captions }
    : { captionsEnabled: false, captions: 'disabled' };
}

/**
 * Adds what is derived: of the clock and the captions, which the frame keeps in one setting each, the switch and the
 * choice apart; of the motion sensor the time that is offered, which alone the settings screen reads.
 */
export function processFrameSettings(settings: FrameSettingsData): FrameSettingsData {
  const { frame = {}, slideshow = {} } = settings;
  const motionTime = frame.sleepWhenNoMotionDetected ?? '-1';
  return {
    ...settings,
    frame: { ...frame, sleepMotionTime: motionTime === '-1' ? DEFAULT_MOTION_TIME : motionTime },
    slideshow: { ...slideshow, ...unfoldClock(slideshow), ...unfoldCaptions(slideshow) },
  };
}
