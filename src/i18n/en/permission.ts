export const permission = {
  android: {
    allowAccess: 'Allow access',
    allowAccessAllPhotos: 'Allow access all photos',
    grantGuide:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Tap on the <b>Files and media</b> to <b>allow access to media only</b>.',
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
    optionNone: 'Option none',
    download: {
      description:
        'In order to save photos from your albums to your phone, Lumora needs to access your Storage',
      descriptionBlocked:
        'Lumora does not have access to your storage. To enable access, go to Settings and turn on Storage in App Permission',
      title: 'Title',
    },
    goToSettings: 'Go to settings',
  },
  ios: {
    allowAccess: 'Allow access',
    allowAccessAllPhotos: 'Allow access all photos',
    'allowAccessAllPhotos&Camera': 'Allow access all photos&camera',
    instruction:
      'For full app functionality, please select <b>Allow Access to All Photos</b> With this access, you can view your entire photo library.',
    instructionCamera:
      'To take a photo and upload it to Lumora, please select <b>Allow Access to All Photos</b> and turn on <b>camera access</b>.\n\nYou can change this any time in your device settings.',
    grantGuide:
      'Access was previously denied, please grant access under <b>Settings > Lumora > Photos</b>. For full app functionality, please select <b>All Photos</b>.',
    grantGuideCamera:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Lumora</b> > <b>Camera</b>.',
    'grantGuideCamera&Storage':
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Lumora</b> > <b>Photos</b>. For full app functionality, please select <b>All Photos</b> and turn on <b>Camera access</b>.',
    optionSelectPhotos: 'Option select photos',
    optionAllowAccessAll: 'Option allow access all',
    optionDontAllow: 'Option dont allow',
    optionSelectedPhotos: 'Option selected photos',
    optionAllPhotos: 'Option all photos',
    optionNone: 'Option none',
    qos: 'Qos',
    download: {
      description:
        'In order to save photos from your albums to your phone, Lumora needs to access your Photo Library',
      descriptionBlocked:
        'Lumora does not have access to your photos or videos. To enable access, go to Settings and turn on Photos',
      title: 'Title',
    },
    goToSettings: 'Go to settings',
  },
  doItLater: 'Do it later',
  qos: 'Qos',
  qosCamera: 'Qos camera',
  openSettings: 'Open settings',
  gotoAppInfo: 'Goto app info',
  chooseAccess: 'Choose access',
  limitedText: 'Limited photo access',
  limitedButtonText: 'Change now',
  notificationBlockedTitle: 'Notification blocked title',
  notificationBlockedDescription: 'Notification blocked description',
  turnOnCamera: 'Turn on camera',
  turnOnNow: 'Turn on now',
} as const;
