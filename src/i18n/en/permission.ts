export const permission = {
  android: {
    allowAccess: 'Allow Access to Storage',
    allowAccessAllPhotos: 'Allow access to photos',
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
    optionNone: 'None',
    download: {
      description:
        'In order to save photos from your albums to your phone, Lumora needs to access your Storage',
      descriptionBlocked:
        'Lumora does not have access to your storage. To enable access, go to Settings and turn on Storage in App Permission',
      title: 'Storage Access Permission',
    },
    goToSettings: 'Go to Settings',
  },
  ios: {
    allowAccess: 'Allow Access to Photo Library',
    allowAccessAllPhotos: 'Allow access to all photos',
    'allowAccessAllPhotos&Camera': 'Allow access to upload photos taken with your camera',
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
    optionSelectPhotos: 'Select Photos...',
    optionAllowAccessAll: 'Allow Access to All Photos',
    optionDontAllow: "Don't Allow",
    optionSelectedPhotos: 'Selected Photos',
    optionAllPhotos: 'All Photos',
    optionNone: 'None',
    qos: 'We respect your privacy.',
    download: {
      description:
        'In order to save photos from your albums to your phone, Lumora needs to access your Photo Library',
      descriptionBlocked:
        'Lumora does not have access to your photos or videos. To enable access, go to Settings and turn on Photos',
      title: 'Photo Access Permission',
    },
    goToSettings: 'Go to Settings',
  },
  doItLater: 'Do it later',
  qos: 'We respect your privacy. This does not let anyone else access your photos.',
  qosCamera: 'We respect your privacy. This does not let anyone else access your camera.',
  openSettings: 'Open Settings',
  gotoAppInfo: 'Go to App Info',
  chooseAccess: 'Choose Access',
  limitedText: 'Limited photo access',
  limitedButtonText: 'Change now',
  notificationBlockedTitle: 'Please turn on notifications',
  notificationBlockedDescription: 'You will then hear about new photos and likes from others.',
  turnOnCamera: 'Turn on camera access to take photos and record videos',
  turnOnNow: 'Turn on now',
} as const;
