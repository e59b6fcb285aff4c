/*
 * Lists the Italian labels for a photo editor's crop, adjustment and filter tools.
 */
import type { Translation } from '../textKeys';

/**
 * Inside filter, title names the group itself, while the other keys label choices within it.
 */
export const imgly: Translation['imgly'] = {
  crop: 'Ritaglia',
  rotate: 'Ruota',
  mirror: 'Specchia',
  free: 'Libero',
  adjust: 'Regola',
  brightness: 'Luminosità',
  contrast: 'Contrasto',
  saturation: 'Saturazione',
  filter: {
    title: 'Filtro',
    vivid: 'Vivace',
    warm: 'Caldo',
    cool: 'Freddo',
    soft: 'Morbido',
    blackWhite: 'Mono',
    sepia: 'Seppia',
    reset: 'resettare',
    none: 'nessuna',
  },
};
