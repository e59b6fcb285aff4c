import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { dispatchPromise } from '@/state/dispatchPromise';
import { occasionOf } from '@/state/gifts/giftLists';
import type { RootState } from '@/state/rootState';
import { selectGiftIds, selectGiftSetup } from '@/state/selectors';

/** Makes a gift of the pending details and resolves with its id; it becomes the Frames tab's current entry. */
export function useCreateGift() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const idsBeforeFirstTry = useRef<number[]>(undefined);
  const loadGifts = () => dispatchPromise({ type: types.GET_GIFTS, key: 'GiftSetupOccasion' }, dispatch);

  /** A request whose response was lost has created the gift all the same. */
  async function adoptFromEarlierTry(knownIds: number[]) {
    const { recipientName, recipientEmail, occasion } = selectGiftSetup(getState());
    const gift = (await loadGifts())?.gifts.find(
      ({ id = 0, recipient }) =>
        !knownIds.includes(id) &&
        recipient?.fullName === recipientName &&
        recipient?.email === recipientEmail,
    );
    if (!gift?.id) return undefined;
    if (occasionOf(gift).name !== occasion) {
      await dispatchPromise(
        { type: types.UPDATE_GIFT, payload: { giftId: gift.id, changes: { occasion } } },
        dispatch,
      );
    }
    dispatch({ type: types.RESET_GIFT_SETUP });
    return gift.id;
  }

  async function create() {
    idsBeforeFirstTry.current ??= selectGiftIds(getState());
    const created = await dispatchPromise({ type: types.CREATE_GIFT, payload: {} }, dispatch);
    await loadGifts().catch(() => undefined);
    return created?.gift.giftId;
  }

  return async () => {
    const knownIds = idsBeforeFirstTry.current;
    const id = (knownIds && (await adoptFromEarlierTry(knownIds))) ?? (await create());
    if (!id) throw new TypeError('The response names no gift');
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    return id;
  };
}
