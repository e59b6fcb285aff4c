/** The group "frame" of a frame's settings, by the names the frame knows; values are mostly texts. */
export interface FrameGroupSettings {
  name?: string;
  location?: string;
  timezone?: string;
  alwaysShowRecent?: string;
  mostRecentTimeSpan?: string;
  sleepInterval?: string;
  sleepIntervalStartTime?: string;
  sleepIntervalEndTime?: string;
  /** "-1" for never, else seconds; the settings screen also sends "enabled". */
  sleepWhenNoMotionDetected?: string;
  /** Derived: the seconds to offer while sleeping without motion is off. */
  sleepMotionTime?: string;
  soundSensitivity?: string;
  sleepClock?: string;
  customButton?: string;
  volume?: string | number;
  brightness?: string | number;
  saturation?: string | number;
  contrast?: string | number;
  hue?: string | number;
}

export interface SlideshowGroupSettings {
  shuffle?: string;
  photoFit?: string;
  transitionType?: string;
  displayDuration?: string;
  clockSlideshow?: string;
  /** Derived from `clockSlideshow`; the settings screen reads that itself. */
  clockSlideshowEnabled?: boolean;
  clockSlideshowDisplay?: string;
  captions?: string;
  /** Derived from `captions`; the settings screen reads that itself. */
  captionsEnabled?: boolean;
  captionSizeDisplay?: string;
  showAlert?: string;
}

export interface FrameSettingsData {
  frame?: FrameGroupSettings;
  slideshow?: SlideshowGroupSettings;
  /** When the last live change of each of these two was made. */
  timestamp?: { volume?: number; shuffle?: number };
}

export type FrameSettingsGroup = 'frame' | 'slideshow';

/** Some settings of one group, as a screen changes them. */
export type FrameSettingsChange = FrameGroupSettings & SlideshowGroupSettings;
