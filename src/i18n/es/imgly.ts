import type { Translation } from '../textKeys';

export const imgly: Translation['imgly'] = {
  filter: {
    reset: 'restablecer',
    none: 'nada',
  },
};
