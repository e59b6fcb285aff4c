/*
 * Supplies the Japanese texts for changing, cropping and deleting a profile picture, along with
 * the prompts that encourage it.
 */
import type { Translation } from '../textKeys';

/**
 * Texts shown together are nested as title and description pairs, so edit a pair as a unit. Only
 * the push notification title takes a value, the name.
 */
export const avatar: Translation['avatar'] = {
  adjustPhoto: '写真の調整',
  avatarUpdated: 'プロフィール写真が更新されました',
  changePicture: 'プロフィール写真を変更',
  change: '変更',
  cropPhoto: '写真をトリミング',
  dialogue: {
    deleteAvatar: {
      description: 'プロフィール写真を削除すると、友達が身元の確認をできなくなってしまいます。',
      title: 'プロフィール写真の削除',
    },
  },
  done: '完了',
  homeNotification: {
    description: '友達に自分の姿を見せてあげましょう',
    title: '今すぐプロフィール写真を更新しよう',
    updateNow: '今すぐ更新',
  },
  pushNotification: {
    description: 'これからアバターをカスタマイズして、友達にベストなプロフィールを見せることができます。',
    title: '{{name}} さんこんにちは。新しい機能があります',
  },
  tutorialOverlay: {
    text: '今すぐアバターをカスタマイズしよう！',
  },
};
