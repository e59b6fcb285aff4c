/*
 * Supplies the Japanese labels for a photo editor's cropping, rotating, mirroring and colour
 * controls, with the filter names grouped under one key.
 */
import type { Translation } from '../textKeys';

export const imgly: Translation['imgly'] = {
  crop: '切り抜き',
  rotate: '回転',
  mirror: '左右反転',
  free: '自由',
  adjust: '調整',
  brightness: '明るさ',
  contrast: 'コントラスト',
  saturation: '彩度',
  filter: {
    title: 'フィルター',
    vivid: '鮮やか',
    warm: '暖色',
    cool: '寒色',
    soft: 'ソフト',
    blackWhite: 'モノクロ',
    sepia: 'セピア',
    reset: 'リセット',
    none: 'なし',
  },
};
