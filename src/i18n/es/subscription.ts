/*
 * Supplies the Spanish texts about membership and its limits: full storage, full video storage,
 * the trial and the maximum number of frames.
 */
import type { Translation } from '../textKeys';

/**
 * Both storage messages ask the user to free space first; the video one concerns videos alone, so
 * they are not interchangeable.
 */
export const subscription: Translation['subscription'] = {
  membership: 'Suscripción',
  storageFullPlus: 'Para subir nuevos contenidos, primero debe liberar algo de espacio de almacenamiento.',
  videoStorageFullPlus: 'Para cargar más vídeos, tienes que liberar espacio de almacenamiento.',
  freeTrialFeature: {
    dailyTipsToGetMore: 'Consejos diarios para sacar más partido a Lumora Plus',
  },
  tryItNow: 'Probar ahora',
  maxFrameDialog: {
    subscriber: {
      title: 'Administrar marcos',
      description:
        'Ha alcanzado el número máximo de marcos. Para añadir otro, primero elimine uno en la configuración del marco.',
    },
  },
};
