import type { FrameSettingsChange } from '@/core/records/frameSettingsRecords';
import { foldFrameSettings } from './foldFrameSettings';

test.each<[FrameSettingsChange, FrameSettingsChange, FrameSettingsChange?]>([
  [{ volume: 7 }, { volume: 7 }],
  [{ clockSlideshowEnabled: true, clockSlideshowDisplay: 'enabled24' }, { clockSlideshow: 'enabled24' }],
  [{ clockSlideshowEnabled: true }, { clockSlideshow: 'enabled' }],
  [{ captionsEnabled: false, captionSizeDisplay: 'caption_large' }, { captions: 'disabled' }],
  [{ sleepWhenNoMotionDetected: 'enabled' }, { sleepWhenNoMotionDetected: '300' }],
  [
    { sleepWhenNoMotionDetected: '-1' },
    { sleepWhenNoMotionDetected: '-1' },
    { sleepWhenNoMotionDetected: '-1', sleepMotionTime: '300' },
  ],
  [
    { sleepMotionTime: '600' },
    { sleepWhenNoMotionDetected: '600' },
    { sleepWhenNoMotionDetected: '600', sleepMotionTime: '600' },
  ],
])('%p goes to the frame as %p', (settings, sent, reported = sent) => {
  expect(foldFrameSettings(settings)).toEqual({ sent, reported });
});
