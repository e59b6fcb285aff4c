import type { Translate } from '@/i18n/i18n';
import { timeZones } from './timeZones';

const twoDigitsBelow = (count: number) =>
  Array.from({ length: count }, (_, index) => String(index).padStart(2, '0'));

export const hours = twoDigitsBelow(24);
export const minutes = twoDigitsBelow(60);

/** The values that a frame takes, in the order in which they are offered. */
const frameSettingsOptions = {
  sleepMotionTime: ['15', '60', '300', '600', '1800', '3600', '7200', '10800', '14400'],
  mostRecentTimeSpan: ['-1', '86400', '259200', '604800'],
  alwaysShowRecent: ['-1', '100', '200', '500', '1000'],
  photoFit: [
    'fitToScreen',
    'smartFaceFraming',
    'fitToScreenBlack',
    'fillScreen',
    'fillScreenNoPan',
    'kenBurns',
    'kenBurnsBlack',
    'snapshot',
    'tile',
  ],
  transitionType: [
    'random',
    'jumpCut',
    'crossFade',
    'circle',
    'wipe',
    'directionWipe',
    'slice',
    'moveIn',
    'reveal',
    'push',
    'fold',
    'pixelate',
  ],
  displayDuration: ['5', '10', '15', '20', '25', '30', '60', '300', '600', '1800', '3600'],
  sleepClock: ['disabled', 'enabled'],
  clockSlideshowDisplay: ['enabled', 'enabled24'],
  captionSize: ['caption_small', 'enabled', 'caption_large'],
  soundSensitivity: ['90', '110', '140', '170', '210', '250', '310', '360', '450', '700'],
  customButton: ['disabled', 'browsePlaylists', 'toggleTransition', 'togglePhotofit', 'fileBrowser'],
  timezone: timeZones,
} as const;

type Lists = typeof frameSettingsOptions;
export type OptionListName = keyof Lists;

export interface SettingOption {
  value: string;
  label: string;
}

type LabelKey = { [Name in OptionListName]: `frameSettings.${Name}.${Lists[Name][number]}` }[OptionListName];

export function getSettingOpts(t: Translate, name: OptionListName): SettingOption[] {
  // The compiler cannot see that a value belongs to the list that it was taken from.
  return frameSettingsOptions[name].map(value => ({
    value,
    label: t(`frameSettings.${name}.${value}` as LabelKey),
  }));
}

export const asOptions = (values: readonly string[]) => values.map(value => ({ value, label: value }));

/** The fits that lay several photos together know three transitions only. */
export function transitionsOf(photoFit: unknown): readonly string[] {
  if (photoFit === 'snapshot' || photoFit === 'tile') return ['random', 'crossFade', 'moveIn'];
  return frameSettingsOptions.photoFit.some(fit => fit === photoFit)
    ? frameSettingsOptions.transitionType
    : [];
}
