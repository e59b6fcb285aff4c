export const avatar = {
  adjustPhoto: 'Adjust the Photo',
  avatarUpdated: 'Your profile picture has been updated',
  changePicture: 'Change profile picture',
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
    description: 'Show yourself to your friends',
    title: 'Update your profile picture now',
    updateNow: 'Update now',
  },
  pushNotification: {
    description: 'You can now personalize your avatar and show your friends your best side!',
    title: 'Hello {{name}}, we have a new feature for you',
  },
  tutorialOverlay: {
    text: 'Personalize your avatar now!',
  },
} as const;
