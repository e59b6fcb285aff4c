/*
 * Supplies the German wording for changing, cropping and deleting the profile picture, and for the
 * prompts that invite a user to set one; german.ts adds it to the full translation.
 */
import type { Translation } from '../textKeys';

/**
 * Texts that appear together share a nested object, so a title and its description should be
 * changed as a pair. Only the title in pushNotification has a slot: with name set to Mia it begins
 * "Hallo Mia, wir haben".
 */
export const avatar: Translation['avatar'] = {
  adjustPhoto: 'Foto anpassen',
  avatarUpdated: 'Ihr Profilbild wurde aktualisiert.',
  changePicture: 'Profilbild ändern',
  change: 'Ändern',
  cropPhoto: 'Foto Zuschneiden',
  dialogue: {
    deleteAvatar: {
      description: 'Durch die Löschung Ihres Profilfotos werden Sie von Ihren Freunden nicht mehr erkannt.',
      title: 'Profilfoto löschen',
    },
  },
  done: 'Fertig',
  homeNotification: {
    description: 'Zeigen Sie sich Ihren Freunden',
    title: 'Aktualisieren Sie jetzt Ihr Profilbild',
    updateNow: 'Jetzt aktualisieren',
  },
  pushNotification: {
    description:
      'Gestalten Sie jetzt Ihren Avatar und zeigen Sie sich Ihren Freunden von Ihrer besten Seite!',
    title: 'Hallo {{name}}, wir haben ein neues Feature für Sie',
  },
  tutorialOverlay: {
    text: 'Gestalten Sie jetzt Ihren Avatar!',
  },
};
