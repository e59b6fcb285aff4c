import type { DrawnVariants } from '@/core/settings/treatments';
import i18n from './i18n';

/** The title of the print tab in the variant that the service sets for all, or that was drawn for the user. */
export function getPrintTabNameSegment(
  override: unknown,
  variants: DrawnVariants,
  profileId: string,
): string {
  const variant = override ?? variants[profileId]?.printsTabName;
  if (variant === 2) return i18n.t('common.giftPrints');
  return variant === 3 ? 'Gifts' : i18n.t('common.photoShop');
}
