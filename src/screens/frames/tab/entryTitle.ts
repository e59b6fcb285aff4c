/*
 * Picks the title of a list entry: frames go by their own name, gifts and gift invitations by
 * their recipient.
 */
import type { FramesListEntry } from '@/core/records/framesListEntry';
import type { Translate } from '@/i18n/i18n';
import { isGift, isGiftInvite } from '@/state/selectors';
import { recipientOf } from '../entryNames';

export function entryTitle(t: Translate, entry: FramesListEntry, userFirstName: string | undefined) {
  if (!isGift(entry) && !isGiftInvite(entry)) {
    // An empty name falls through like a missing one, down to a title built from the user's first
    // name.
    return entry.name || entry.frameName || t('frames.userPairFrame', { userFirstName });
  }
  const recipientName = recipientOf(entry);
  return recipientName ? t('gifting.receiverGift', { recipientName }) : t('gifting.giftSetup');
}
