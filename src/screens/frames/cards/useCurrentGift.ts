import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import {
  selectCurrentFrameId,
  useCreateSelectGiftById,
  useCreateSelectGiftStepCounter,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The gift that the tab shows, whether the user's share of it is done, and the way to its checklist. */
export function useCurrentGift() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const giftId = Number(useSelector(selectCurrentFrameId));
  const gift = useSelector(useCreateSelectGiftById(giftId));
  const { isReady = false } = useSelector(useCreateSelectGiftStepCounter(giftId));
  function openSteps() {
    const { playlistId } = gift;
    if (playlistId) dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId } });
    navigate('GiftSetupSteps', { giftId });
  }
  const titleTl = isReady ? 'gifting.giftIsReady!' : 'gifting.setupInProgress';
  return { giftId, gift, isReady, titleTl, openSteps } as const;
}
