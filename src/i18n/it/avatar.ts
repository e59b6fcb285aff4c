/*
 * Holds the Italian wording for changing, cropping and deleting the profile picture, and for the
 * notices that announce the feature. Texts that appear together share a group, so a title and its
 * description are read under the same prefix, such as `avatar.homeNotification`.
 */
import type { Translation } from '../textKeys';

/**
 * Only `pushNotification.title` takes a value, `name`; if it is absent, the greeting becomes "Ciao
 * , abbiamo…". The curly apostrophes are ordinary characters inside the single-quoted strings,
 * whereas a straight one would need escaping.
 */
export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Adatta la foto',
  avatarUpdated: 'L’immagine del tuo profilo è stata aggiornata',
  changePicture: 'Cambia foto del profilo',
  change: 'Modifica',
  cropPhoto: 'Ritaglia foto',
  dialogue: {
    deleteAvatar: {
      description:
        'Cancellando l’immagine del tuo profilo, i tuoi amici non saranno più in grado di identificarti.',
      title: 'Cancella l’immagine del profilo',
    },
  },
  done: 'Fatto',
  homeNotification: {
    description: 'Mostrati ai tuoi amici',
    title: 'Aggiorna l’immagine del tuo profilo adesso',
    updateNow: 'Aggiorna adesso',
  },
  pushNotification: {
    description: 'Ora puoi personalizzare il tuo Avatar e mostrare il tuo profilo migliore ai tuoi amici!',
    title: 'Ciao {{name}}, abbiamo una nuova funzione per te!',
  },
  tutorialOverlay: {
    text: 'Personalizza il tuo Avatar adesso!',
  },
};
