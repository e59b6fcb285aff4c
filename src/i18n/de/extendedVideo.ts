/*
 * Supplies the German wording of the alert that says an overlong video will be shortened.
 */
import type { Translation } from '../textKeys';

/**
 * maxVideoLength must already be in the unit its text names: 15 suits alertBodySeconds, 1
 * alertBodyMinute and 2 alertBodyMinutes.
 */
export const extendedVideo: Translation['extendedVideo'] = {
  alertTitle: 'Langes Video',
  alertBodySeconds: 'Videos, die länger als {{maxVideoLength}} Sekunden sind, werden gekürzt',
  alertBodyMinute: 'Videos, die länger als {{maxVideoLength}} Minute sind, werden gekürzt',
  alertBodyMinutes: 'Videos, die länger als {{maxVideoLength}} Minuten sind, werden gekürzt',
  alertNBtn: 'Nicht mehr anzeigen',
  alertPBtn: 'OK',
};
