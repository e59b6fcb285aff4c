/*
 * Supplies the Japanese texts about membership, full storage and the frame limit; the type checks
 * nested branches such as `maxFrameDialog.subscriber` key by key as well.
 */
import type { Translation } from '../textKeys';

export const subscription: Translation['subscription'] = {
  membership: 'メンバーシップ',
  storageFullPlus: '新しいコンテンツをアップロードするには、まずストレージの一部を開放する必要があります。',
  videoStorageFullPlus:
    'さらに動画をアップロードするには、まずストレージに空き領域を確保する必要があります。',
  freeTrialFeature: {
    dailyTipsToGetMore: 'Lumora Plusをもっと活用するための日替わりヒント',
  },
  tryItNow: '今すぐ試す',
  maxFrameDialog: {
    subscriber: {
      title: 'フレームの管理',
      description:
        'フレームの数が上限に達しました。新しいフレームを追加するには、まずフレーム設定でフレームを削除してください。',
    },
  },
};
