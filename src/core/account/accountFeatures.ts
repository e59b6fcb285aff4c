/*
 * Answers whether an account has a feature, either by its name in a list of names or by name and
 * tier together in a list of records. A missing list counts as having none.
 */
import type { AccountFeature, UserConfig } from '@/core/records/accountRecords';

/** Takes the account's configuration or the bare list of names. */
export function getFeatureFlag(name: string, source: UserConfig | string[] | undefined): boolean {
  const features = Array.isArray(source) ? source : source?.features;
  return Array.isArray(features) && features.includes(name);
}

/**
 * Fixes the name and leaves the source open: `getUploadRemindersFlag(['upload_reminder'])` is
 * true, and with undefined it is false.
 */
const flagOf = (name: string) => (source: UserConfig | string[] | undefined) => getFeatureFlag(name, source);

export const getUploadRemindersFlag = flagOf('upload_reminder');
export const getEmailShieldFlag = flagOf('email_playlist');
export const getEmailShieldSettingsFlag = flagOf('email_shield');
/** @public */
export const getGiftedPrintStoreFlag = flagOf('mobile_printed_gift_store_banner');
/** @public */
export const getOrderHistoryFeatureFlag = flagOf('order_history_on_mobile');
/** @public */
export const getMobileSocialMediaIntegration = flagOf('mobile_social_media_integration');

/** Both tiers may be numbers or texts that write one. */
export function isEnabledFeature(
  features: AccountFeature[] | undefined,
  name: string,
  tier: number | string,
): boolean {
  // Whole numbers are compared, so 2 and '2' match. A text that begins with no number gives NaN,
  // which equals nothing, and the answer is false.
  const wanted = Number.parseInt(String(tier), 10);
  return (features ?? []).some(
    feature => feature.name === name && Number.parseInt(String(feature.tier), 10) === wanted,
  );
}
