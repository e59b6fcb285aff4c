import type { ComponentType } from 'react';
import type { TextStyle } from 'react-native';
import { GiftOptionIcon, PairOptionIcon, ShareOptionIcon } from '@/assets/pictures/welcomePictures';
import type { TextKey } from '@/i18n/i18n';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';

export type Choice = 'pair' | 'gift' | 'share';

interface RowTexts {
  choice: Choice;
  titleTl: TextKey;
  subtitleTl: TextKey;
}

export interface NewRow extends RowTexts {
  Illustration: ComponentType;
}

export interface OldRow extends RowTexts {
  iconName: GlyphName;
  /** These glyphs carry a plus at one side, and look off-centre where they are centred. */
  nudge: TextStyle;
}

export const enteringDelaysMs: Record<Choice, number> = { pair: 2000, gift: 2500, share: 3000 };

export const newRows: readonly NewRow[] = [
  {
    choice: 'pair',
    titleTl: 'onboarding.mobile.setupMyOwnFrame',
    subtitleTl: 'onboarding.mobile.setupTheFrameYouPurchased',
    Illustration: PairOptionIcon,
  },
  {
    choice: 'gift',
    titleTl: 'onboarding.mobile.setupAGift',
    subtitleTl: 'onboarding.mobile.addGreetingsMessages',
    Illustration: GiftOptionIcon,
  },
  {
    choice: 'share',
    titleTl: 'onboarding.mobile.sharePhotosAndVideos',
    subtitleTl: 'onboarding.mobile.addYourPhotosAndVideosToSharedPlaylists',
    Illustration: ShareOptionIcon,
  },
];

export const oldRows: readonly OldRow[] = [
  {
    choice: 'pair',
    titleTl: 'onboarding.mobile.setupFrame',
    subtitleTl: 'onboarding.mobile.youCanDoThisNearYourFrame',
    iconName: 'frame-add',
    nudge: { left: 5 },
  },
  {
    choice: 'share',
    titleTl: 'onboarding.mobile.sharePhotos',
    subtitleTl: 'onboarding.mobile.youDontNeedAFrameToShare',
    iconName: 'photo-add',
    nudge: { left: 3, top: 1 },
  },
];
