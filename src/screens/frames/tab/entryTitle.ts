import type { FramesListEntry } from '@/core/records/framesListEntry';
import i18n from '@/i18n/i18n';
import { isGift, isGiftInvite } from '@/state/selectors';
import { recipientOf } from '../entryNames';

export function entryTitle(entry: FramesListEntry, userFirstName: string | undefined) {
  if (!isGift(entry) && !isGiftInvite(entry)) {
    return entry.name || entry.frameName || i18n.t('frames.userPairFrame', { userFirstName });
  }
  const recipientName = recipientOf(entry);
  return recipientName ? i18n.t('gifting.receiverGift', { recipientName }) : i18n.t('gifting.giftSetup');
}
