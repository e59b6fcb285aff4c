/*
 * Supplies the Spanish labels of an image editor: crop, rotate and mirror, the brightness,
 * contrast and saturation adjustments, and the named filters.
 */
import type { Translation } from '../textKeys';

export const imgly: Translation['imgly'] = {
  crop: 'Recortar',
  rotate: 'Girar',
  mirror: 'Reflejar',
  free: 'Libre',
  adjust: 'Ajustar',
  brightness: 'Brillo',
  contrast: 'Contraste',
  saturation: 'Saturación',
  filter: {
    title: 'Filtro',
    vivid: 'Vivo',
    warm: 'Cálido',
    cool: 'Frío',
    soft: 'Suave',
    blackWhite: 'B/N',
    sepia: 'Sepia',
    reset: 'restablecer',
    none: 'nada',
  },
};
