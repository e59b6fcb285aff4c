/*
 * Labels the tools of a photo editor in French, from cropping and rotating to colour adjustments
 * and filters.
 */
import type { Translation } from '../textKeys';

/**
 * The filter names sit in their own group, where title is the heading and reset and none are
 * choices beside the actual filters. No text takes a value.
 */
export const imgly: Translation['imgly'] = {
  crop: 'Recadrer',
  rotate: 'Pivoter',
  mirror: 'Miroir',
  free: 'Libre',
  adjust: 'Ajuster',
  brightness: 'Luminosité',
  contrast: 'Contraste',
  saturation: 'Saturation',
  filter: {
    title: 'Filtre',
    vivid: 'Vif',
    warm: 'Chaud',
    cool: 'Froid',
    soft: 'Doux',
    blackWhite: 'Mono',
    sepia: 'Sépia',
    reset: 'réinitialiser',
    none: 'aucune',
  },
};
