import type { Translation } from '../textKeys';

export const imgly: Translation['imgly'] = {
  filter: {
    reset: 'resettare',
    none: 'nessuna',
  },
};
