import type { PickerOptions } from '@/core/records/assetRecords';
import { config } from '@/platform/appConfig';
import i18n from './i18n';

/** For callers that ask for nothing in particular. */
export const defaultPickerOptions = (): PickerOptions => ({
  title: i18n.t('albums.albums'),
  mediaType: 'mixed',
  multiple: true,
  maximumImageCount: config.defaultMaxImage,
  maximumVideoCount: config.defaultMaxVideo,
  videoSelectionLimit: i18n.t('contents.videoSelectionLimit', { count: config.defaultMaxVideo }),
  imageSelectionLimit: i18n.t('contents.imageSelectionLimit', { count: config.defaultMaxImage }),
  okButtonTitle: i18n.t('common.ok'),
  quality: 100,
  noData: true,
});
