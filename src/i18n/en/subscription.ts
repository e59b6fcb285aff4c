export const subscription = {
  membership: 'Membership',
  storageFullPlus: 'Storage full plus',
  videoStorageFullPlus: 'Video storage full plus',
  freeTrialFeature: {
    dailyTipsToGetMore: 'Daily tips to get more',
  },
  tryItNow: 'Try it now',
  maxFrameDialog: {
    subscriber: {
      title: 'Manage Frames',
      description: 'Description',
    },
  },
} as const;
