/*
 * Groups the Italian texts that ask for photo, storage, camera and notification access and that
 * guide the user to system settings after a refusal. Wording that depends on the platform is split
 * into android and ios, because the two systems name their permissions and settings screens
 * differently; neutral wording sits beside them at the top level. The two branches share several
 * key names, so code can choose the platform first and then read the same key, but some keys exist
 * in one branch only.
 */
import type { Translation } from '../textKeys';

/**
 * grantGuideStorage, grantGuidePhotoVideo and 'grantGuideCamera&PhotoVideo' exist only under
 * android, where newer systems grant photos and videos separately from storage; the instruction
 * and photo selection texts exist only under ios. Keys containing an ampersand need bracket
 * access. The b tags mark bold text, while a bare > is a visible path separator; the ios
 * grantGuide keeps separators inside one bold span, so whatever renders it must not take them for
 * tag ends. In download, description explains the first request and descriptionBlocked covers
 * access already refused. qos appears at the top level and under ios with different wording.
 */
export const permission: Translation['permission'] = {
  android: {
    allowAccess: "Autorizza l'accesso allo storage",
    allowAccessAllPhotos: "Consenti l'accesso alle foto",
    grantGuide:
      "L'accesso è stato negato in precedenza, consenti l'accesso in <b>Impostazioni</b> > <b>App</b> > <b>Lumora</b> > <b>Autorizzazioni</b>. Tocca <b>File e contenuti multimediali</b> per <b>Consenti l'accesso solo ai file multimediali</b>.",
    grantGuideStorage:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Storage</b> permission.',
    grantGuidePhotoVideo:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Photos and Videos</b> permission.',
    grantGuideCamera:
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> permission.',
    'grantGuideCamera&Storage':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Storage</b> permissions.',
    'grantGuideCamera&PhotoVideo':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Photos and Videos</b> permissions.',
    optionNone: 'Nessuna',
    download: {
      description: 'Per salvare le foto dalla album al tuo telefono, Lumora deve accedere allo storage',
      descriptionBlocked:
        "Lumora non ha accesso al tuo storage. Per consentire l'accesso, vai alle impostazioni e attiva l’autorizzazione allo storage in app",
      title: 'Autorizzazione all’accesso allo storage',
    },
    goToSettings: 'Vai alle impostazioni',
  },
  ios: {
    allowAccess: "Consenti l'accesso alla libreria fotografica",
    allowAccessAllPhotos: "Consenti l'accesso a tutte le foto",
    'allowAccessAllPhotos&Camera': "Consenti l'accesso per caricare le foto scattate dalla tua fotocamera",
    instruction:
      "Per la funzionalità completa dell'app, seleziona <b>Consenti l'accesso a tutte le foto</b>\nCon questo accesso puoi visualizzare l'intera libreria di foto.",
    instructionCamera:
      "Per sfruttare tutte le funzionalità dell'app, seleziona <b>Consenti l'accesso a tutte le foto</b> e attiva <b>l'accesso alla fotocamera</b>. Puoi modificare questa opzione in qualsiasi momento nelle impostazioni del tuo dispositivo.",
    grantGuide:
      "L'accesso è stato negato in precedenza, consenti l'accesso in <b>Impostazioni > Lumora > Foto</b>. Per la funzionalità completa dell'app, seleziona <b>Tutte le foto</b>.",
    grantGuideCamera:
      "L'accesso è stato negato in precedenza, consenti l'accesso in <b>Impostazioni</b> > <b>Lumora</b> > <b>Fotocamera</b>.",
    'grantGuideCamera&Storage':
      "L'accesso è stato negato in precedenza, consenti l'accesso in <b>Impostazioni</b> > <b>Lumora</b> > <b>Foto</b>. Per la funzionalità completa dell'app, seleziona <b>Tutte le foto</b> e attiva <b>Accesso alla fotocamera</b>.",
    optionSelectPhotos: 'Seleziona Foto',
    optionAllowAccessAll: "Consenti l'accesso a tutte le foto",
    optionDontAllow: 'Non consentire',
    optionSelectedPhotos: 'Foto selezionate',
    optionAllPhotos: 'Tutte le foto',
    optionNone: 'Nessuna',
    qos: 'Rispettiamo la tua privacy.',
    download: {
      description:
        'Per salvare le foto dalla album al tuo telefono, Lumora deve accedere alla libreria fotografica',
      descriptionBlocked:
        "Lumora non ha accesso alle tue foto o ai tuoi video. Per consentire l'accesso, vai alle impostazioni e attiva le foto",
      title: 'Autorizzazione accesso alle foto',
    },
    goToSettings: 'Vai alle impostazioni',
  },
  doItLater: 'Fallo più tardi',
  qos: 'Rispettiamo la tua privacy. In questo modo nessuno potrà accedere alle tue foto.',
  qosCamera: 'Rispettiamo la tua privacy. In questo modo nessuno potrà accedere alla tua fotocamera.',
  openSettings: 'Apri Impostazioni',
  gotoAppInfo: 'Vai alle Informazioni app',
  chooseAccess: 'Scegli accesso',
  limitedText: 'Accesso alle foto limitato',
  limitedButtonText: 'Cambia ora',
  notificationBlockedTitle: 'Accendi le notifiche',
  notificationBlockedDescription: 'Potrai ricevere notifiche per le nuove foto e i like degli altri utenti.',
  turnOnCamera: "Attiva l'accesso alla fotocamera per scattare foto e registrare video",
  turnOnNow: 'Accendi ora',
};
