export const avatar = {
  adjustPhoto: 'Adjust the Photo',
  avatarUpdated: 'Your profile picture has been updated',
  change: 'Change',
  cropPhoto: 'Crop Photo',
  dialogue: {
    deleteAvatar: {
      description: 'By deleting your profile picture, your friends will no longer be able to identify you.',
      title: 'Delete Profile Picture',
    },
  },
  done: 'Done',
  homeNotification: {
    description: 'Description',
    title: 'Title',
    updateNow: 'Update now',
  },
  pushNotification: {
    description: 'Description',
    title: 'Hello {{name}}, we have a new feature for you',
  },
  tutorialOverlay: {
    text: 'Text',
  },
} as const;
