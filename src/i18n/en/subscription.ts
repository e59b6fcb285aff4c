export const subscription = {
  membership: 'Membership',
  storageFullPlus: 'Please free up some storage to upload new photos and videos.',
  videoStorageFullPlus: 'To upload more videos, please free up some storage first.',
  freeTrialFeature: {
    dailyTipsToGetMore: 'Daily tips to get more out of your Lumora Plus',
  },
  tryItNow: 'Try it now',
  maxFrameDialog: {
    subscriber: {
      title: 'Manage Frames',
      description:
        'You have reached the maximum number of frames. To add a new one, please remove a frame in the frame settings first.',
    },
  },
} as const;
