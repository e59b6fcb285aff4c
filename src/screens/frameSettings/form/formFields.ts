/*
 * Lists the settings that the form can edit, with the group each is stored and sent under and the
 * statistics event for a change. The field names and value types derive from this one table, so a
 * new setting starts with an entry here. storedValues uses the table to flatten the grouped
 * settings of a frame into one record by field name.
 */
import type {
  FrameSettingsChange,
  FrameSettingsData,
  FrameSettingsGroup,
} from '@/core/records/frameSettingsRecords';

interface FormField {
  group: FrameSettingsGroup;
  /** What the statistics call a change of it. */
  event?: string;
}

/**
 * `satisfies` checks each key against the settings that can be changed, yet keeps the exact keys,
 * from which FieldName is derived.
 */
const fields = {
  timezone: { group: 'frame' },
  shuffle: { group: 'slideshow', event: 'shuffle' },
  alwaysShowRecent: { group: 'frame', event: 'change_playback_mode' },
  photoFit: { group: 'slideshow', event: 'change_transition' },
  transitionType: { group: 'slideshow', event: 'change_animation' },
  displayDuration: { group: 'slideshow', event: 'interval_select' },
  sleepInterval: { group: 'frame', event: 'sleep_schedule' },
  sleepIntervalStartTime: { group: 'frame', event: 'sleep_schedule' },
  sleepIntervalEndTime: { group: 'frame', event: 'sleep_schedule' },
  sleepWhenNoMotionDetected: { group: 'frame', event: 'motion_detector' },
  sleepMotionTime: { group: 'frame', event: 'motion_detector' },
  soundSensitivity: { group: 'frame' },
  clockSlideshow: { group: 'slideshow', event: 'frame_clock' },
  sleepClock: { group: 'frame', event: 'sleep_clock' },
  mostRecentTimeSpan: { group: 'frame', event: 'on_wake' },
  captions: { group: 'slideshow', event: 'frame_caption' },
  showAlert: { group: 'slideshow', event: 'frame_connectivity_status' },
  customButton: { group: 'frame' },
  volume: { group: 'frame', event: 'set_frame_volume' },
  brightness: { group: 'frame', event: 'set_frame_brightness' },
  saturation: { group: 'frame' },
  contrast: { group: 'frame' },
  hue: { group: 'frame' },
} satisfies Partial<Record<keyof FrameSettingsChange, FormField>>;

export type FieldName = keyof typeof fields;
/** Sliders write numbers; undefined where the frame has not reported the setting. */
export type FieldValue = string | number | undefined;
export type FieldValues = Partial<Record<FieldName, FieldValue>>;

/**
 * The same table under a wider type, so that `event` can be read for any name, including entries
 * such as `hue` that have none.
 */
export const formFields: Record<FieldName, FormField> = fields;
export const fieldNames = Object.keys(fields) as FieldName[];

/**
 * Every field gets a key, even where its group or value is missing: { frame: { hue: '5' } } gives
 * hue '5' and shuffle undefined.
 */
export function storedValues(settings: FrameSettingsData): FieldValues {
  const groups: Partial<Record<FrameSettingsGroup, FieldValues>> = settings;
  return Object.fromEntries(fieldNames.map(name => [name, groups[formFields[name].group]?.[name]]));
}
