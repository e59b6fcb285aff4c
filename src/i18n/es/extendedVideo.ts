import type { Translation } from '../textKeys';

export const extendedVideo: Translation['extendedVideo'] = {
  alertTitle: 'Vídeo largo',
  alertBodySeconds: 'Los vídeos de más de {{maxVideoLength}} s se recortarán',
  alertBodyMinute: 'Los vídeos de más de {{maxVideoLength}} min se recortarán',
  alertBodyMinutes: 'Los vídeos de más de {{maxVideoLength}} min se recortarán',
  alertNBtn: 'No volver a mostrar',
  alertPBtn: 'OK',
};
