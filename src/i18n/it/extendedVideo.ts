/*
 * Gives the Italian alert shown for videos over the length limit.
 */
import type { Translation } from '../textKeys';

/**
 * No unit is converted here, so maxVideoLength must match the chosen key: 90 in alertBodySeconds
 * reads "90 secondi".
 */
export const extendedVideo: Translation['extendedVideo'] = {
  alertTitle: 'Video lungo',
  alertBodySeconds: 'I video di durata maggiore di {{maxVideoLength}} secondi saranno tagliati',
  alertBodyMinute: 'Video longer than {{maxVideoLength}} minutes will be trimmed',
  alertBodyMinutes: 'Video longer than {{maxVideoLength}} minutes will be trimmed',
  alertNBtn: 'Non mostrare più',
  alertPBtn: 'OK',
};
