import type { Translation } from '../textKeys';

export const imgly: Translation['imgly'] = {
  filter: {
    reset: 'zurücksetzen',
    none: 'keine',
  },
};
