/*
 * Supplies the German labels for a photo editor's crop, rotate, adjust and filter controls.
 */
import type { Translation } from '../textKeys';

/**
 * reset and none sit inside filter, next to the filter names, so they are reached through filter
 * and not from the top level.
 */
export const imgly: Translation['imgly'] = {
  crop: 'Zuschneiden',
  rotate: 'Drehen',
  mirror: 'Spiegeln',
  free: 'Frei',
  adjust: 'Anpassen',
  brightness: 'Helligkeit',
  contrast: 'Kontrast',
  saturation: 'Sättigung',
  filter: {
    title: 'Filter',
    vivid: 'Lebhaft',
    warm: 'Warm',
    cool: 'Kühl',
    soft: 'Sanft',
    blackWhite: 'Mono',
    sepia: 'Sepia',
    reset: 'zurücksetzen',
    none: 'keine',
  },
};
