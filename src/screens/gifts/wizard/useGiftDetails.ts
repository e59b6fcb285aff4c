import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import type { GiftSetupDraft } from '@/core/records/giftRecords';
import { dispatchPromise } from '@/state/dispatchPromise';
import { occasionOf } from '@/state/gifts/giftLists';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectGiftById } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** What is stored of the gift that the wizard edits, and how a step saves; a new gift has no id and no details. */
export function useGiftDetails(giftId: number | undefined) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const gift = useSelector(useCreateSelectGiftById(giftId ?? ''));
  const { name, timezone } = occasionOf(gift);
  const { recipientName, recipientEmail, relationship, giftCode } = gift;
  const stored: GiftSetupDraft = {
    recipientName,
    recipientEmail,
    relationship,
    occasion: name,
    occasionTimezone: timezone,
  };

  /** The phone keeps a changed value only once the service has it; otherwise a retry would find it unchanged. */
  async function save(field: keyof GiftSetupDraft, value: string, keyPrefix?: string) {
    const changes = { [field]: value };
    if (giftId && value !== stored[field]) {
      const key = keyPrefix && `${keyPrefix}${giftId}`;
      await dispatchPromise({ type: types.UPDATE_GIFT, key, payload: { giftId, changes } }, dispatch).catch(
        failure => {
          toast.fail(failure);
          throw failure;
        },
      );
    }
    dispatch({ type: types.SET_GIFT_DETAIL, payload: { giftId, ...changes } });
  }
  return { stored, giftCode, save };
}
