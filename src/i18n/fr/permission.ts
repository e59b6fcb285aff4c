/*
 * Explains in French why the app asks for access to photos, storage, camera and notifications, and
 * how to grant it after a refusal. The android and ios groups hold the texts that depend on the
 * system, because the settings paths and permission names differ, while the entries beside them
 * serve both. Nothing here detects the platform or the state of a permission; the caller chooses
 * the group first and then the text for the access that is lacking.
 */
import type { Translation } from '../textKeys';

/**
 * Several keys, such as allowAccess, grantGuide, goToSettings and download, occur in both platform
 * groups, but others exist in one alone: grantGuideStorage and grantGuidePhotoVideo only under
 * android, instruction and optionSelectPhotos only under ios. Code that builds a path from the
 * platform name must therefore use a key that the group has. Keys that join two permissions with &
 * need quotes and bracket access. The <b> tags are markup for the renderer, whereas a lone >
 * between menu names is text to display. In download, description gives the reason for asking and
 * descriptionBlocked sends the user to the settings.
 */
export const permission: Translation['permission'] = {
  android: {
    allowAccess: "Permettre l'accès à l'espace de stockage",
    allowAccessAllPhotos: "Autoriser l'accès aux photos",
    grantGuide:
      "L'accès a été refusé précédemment\u00a0; veuillez accorder l'accès sous <b>Paramètres</b> > <b>Applis</b> > <b>Lumora</b> > <b>Autorisations</b>. Appuyez sur <b>Fichiers et contenus multimédias</b> pour <b>Autoriser l'accès aux fichiers multimédias uniquement</b>.",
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
    optionNone: 'Aucun',
    download: {
      description:
        "Afin d'enregistrer les photos de vos albums sur votre téléphone, Lumora a besoin d'accéder à votre espace de stockage.",
      descriptionBlocked:
        "Lumora n'a actuellement pas accès à votre espace de stockage. Pour permettre l'accès, accédez aux paramètres et activez la permission d'accès à votre espace de stockage dans l'application.",
      title: "Accès à l'espace de stockage",
    },
    goToSettings: 'Ouvrir les paramètres',
  },
  ios: {
    allowAccess: "Autoriser l'accès à la photothèque",
    allowAccessAllPhotos: "Autoriser l'accès à toutes les photos",
    'allowAccessAllPhotos&Camera': "Autoriser l'accès pour charger les photos prises avec votre appareil",
    instruction:
      "Pour bénéficier de toutes les fonctionnalités de l'application, veuillez sélectionner <b>Autoriser l'accès à toutes les photos</b>.\nAvec cet accès, vous pouvez visualiser l'intégralité de votre photothèque.",
    instructionCamera:
      "Pour bénéficier de toutes les fonctionnalités de l'application, veuillez sélectionner <b>Autoriser l'accès à toutes les photos</b> et activer <b>l'accès à l'appareil photo</b>. Vous pouvez modifier cela à tout moment dans les paramètres de votre appareil.",
    grantGuide:
      "L'accès a été refusé précédemment\u00a0; veuillez accorder l'accès sous <b>Règlages > Lumora > Photos</b>. Pour bénéficier de toutes les fonctionnalités de l'application, veuillez sélectionner <b>Toutes les photos</b>.",
    grantGuideCamera:
      "L'accès a été refusé précédemment\u00a0; veuillez accorder l'accès sous <b>Règlages</b> > <b>Lumora</b> > <b>App. photo</b>.",
    'grantGuideCamera&Storage':
      "L'accès était refusé jusque-là. Veuillez accorder l'accès sous <b>Règlages</b> > <b>Lumora</b> > <b>Photos</b>. Pour bénéficier de toutes les fonctionnalités de l'application, veuillez sélectionner <b>Toutes les photos</b> et activer <b>Accès à l'appareil photo</b>.",
    optionSelectPhotos: 'Sélectionner des photos...',
    optionAllowAccessAll: "Autoriser l'accès à toutes les photos",
    optionDontAllow: 'Ne pas autoriser',
    optionSelectedPhotos: 'Photos sélectionnées',
    optionAllPhotos: 'Toutes les photos',
    optionNone: 'Aucune',
    qos: 'Nous respectons votre vie privée.',
    download: {
      description:
        "Afin d'enregistrer les photos de vos albums sur votre téléphone, Lumora a besoin d'accéder à votre espace de stockage.",
      descriptionBlocked:
        "Lumora n'a actuellement pas accès à vos photos ou vidéos. Pour permettre l'accès, accédez aux paramètres et activez la permission d'accès à votre bibliothèque de photos.",
      title: 'Accès aux photos',
    },
    goToSettings: 'Ouvrir les paramètres',
  },
  doItLater: 'Plus tard',
  qos: "Nous respectons votre vie privée. Personne d'autre n'aura accès à vos photos.",
  qosCamera: "Nous respectons votre vie privée. Personne d'autre n'aura accès à votre appareil photo.",
  openSettings: 'Ouvrir les paramètres',
  gotoAppInfo: 'Accéder aux Infos sur les appli',
  chooseAccess: "Choisir l'accès",
  limitedText: 'Accès limité aux photos',
  limitedButtonText: 'Changer maintenant',
  notificationBlockedTitle: 'Veuillez activer les notifications',
  notificationBlockedDescription: 'Vous serez ainsi informé des nouvelles photos et des likes.',
  turnOnCamera: "Activez l'accès à l'appareil photo pour prendre des photos et des vidéos",
  turnOnNow: 'Activer maintenant',
};
