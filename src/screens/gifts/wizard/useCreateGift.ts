import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { RecentMap } from '@/core/recentMap';
import type { GiftSetupDraft } from '@/core/records/giftRecords';
import { dispatchPromise } from '@/state/dispatchPromise';
import type { RootState } from '@/state/rootState';
import { selectGiftIds, selectGiftSetup } from '@/state/selectors';

interface Making {
  idsBefore: number[];
  /** What the service was last asked to make. */
  asked?: GiftSetupDraft;
  giftId?: number | undefined;
  latestTry?: Promise<void>;
}

/** The gift of the open wizard. Whoever goes back and on again has a new last page, but still means the same gift. */
const makings = new RecentMap<'current', Making>(1);

export const beginAnotherGift = () => makings.clear();

/** No longer, once the wizard has been opened for another one. */
export const isGiftOfWizard = (giftId: number) => makings.get('current')?.giftId === giftId;

/** Makes a gift of the pending details and resolves with its id; it becomes the Frames tab's current entry. */
export function useCreateGift() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const loadGifts = () => dispatchPromise({ type: types.GET_GIFTS, key: 'GiftSetupOccasion' }, dispatch);

  /** A request whose response was lost has created the gift all the same. */
  async function findLost({ idsBefore, asked }: Making) {
    return (await loadGifts())?.gifts.find(
      ({ id = 0, recipient }) =>
        !idsBefore.includes(id) &&
        recipient?.fullName === asked?.recipientName &&
        recipient?.email === asked?.recipientEmail,
    )?.id;
  }

  async function create(setup: GiftSetupDraft) {
    const created = await dispatchPromise({ type: types.CREATE_GIFT, payload: { setup } }, dispatch);
    await loadGifts().catch(() => undefined);
    return created?.gift.giftId;
  }

  async function makeOrChange(making: Making, setup: GiftSetupDraft) {
    await making.latestTry?.catch(() => undefined);
    if (making.asked) making.giftId ??= await findLost(making);
    const { giftId } = making;
    if (giftId) {
      await dispatchPromise({ type: types.UPDATE_GIFT, payload: { giftId, changes: setup } }, dispatch);
      dispatch({ type: types.SET_GIFT_DETAIL, payload: { giftId, ...setup } });
      if (isGiftOfWizard(giftId)) dispatch({ type: types.RESET_GIFT_SETUP });
    } else {
      making.asked = setup;
      making.giftId = await create(setup);
    }
  }

  return async () => {
    const making = makings.get('current') ?? { idsBefore: selectGiftIds(getState()) };
    makings.set('current', making);
    making.latestTry = makeOrChange(making, selectGiftSetup(getState()));
    await making.latestTry;
    // Whichever page ends first closes the whole wizard, so that one waits for the other.
    await making.latestTry;
    const id = making.giftId;
    if (!id) throw new TypeError('The response names no gift');
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    return id;
  };
}
