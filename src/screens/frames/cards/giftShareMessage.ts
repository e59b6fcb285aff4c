import { gifting } from '@/i18n/en/gifting';
import i18n from '@/i18n/i18n';
import type { getGiftObject } from '@/state/selectors';

const isListed = (name: string): name is keyof typeof gifting.occasion =>
  Object.keys(gifting.occasion).includes(name);

/** Tells the recipient how to unwrap the gift. An occasion that the sender typed stays as it was typed. */
export function giftShareMessage(gift: ReturnType<typeof getGiftObject>) {
  // A gift that was just created still holds the bare name from its set-up.
  const name = (typeof gift.occasion === 'string' ? gift.occasion : gift.occasion?.name) ?? '';
  return i18n.t('gifting.shareCode', {
    receiver: gift.recipientName,
    occasion: isListed(name) ? i18n.t(`gifting.occasion.${name}`) : name,
    email: gift.recipientEmail,
    code: gift.giftCode,
  });
}
