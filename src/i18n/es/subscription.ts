import type { Translation } from '../textKeys';

export const subscription: Translation['subscription'] = {
  storageFullPlus: 'Para subir nuevos contenidos, primero debe liberar algo de espacio de almacenamiento.',
  videoStorageFullPlus: 'Para cargar más vídeos, tienes que liberar espacio de almacenamiento.',
  tryItNow: 'Probar ahora',
  membership: 'Suscripción',
};
