/*
 * Warns in French that a video over the length limit will be cut.
 */
import type { Translation } from '../textKeys';

/**
 * The caller picks the unit and converts maxVideoLength to it: 15 suits alertBodySeconds, 1
 * alertBodyMinute and 2 alertBodyMinutes.
 */
export const extendedVideo: Translation['extendedVideo'] = {
  alertTitle: 'Vidéo longue durée',
  alertBodySeconds: 'Les vidéos de plus de {{maxVideoLength}} secondes seront coupées',
  alertBodyMinute: 'Les vidéos de plus de {{maxVideoLength}} minute seront coupées',
  alertBodyMinutes: 'Les vidéos de plus de {{maxVideoLength}} minutes seront coupées',
  alertNBtn: 'Ne plus afficher',
  alertPBtn: 'OK',
};
