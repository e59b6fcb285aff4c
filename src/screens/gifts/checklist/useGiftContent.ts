import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import {
  selectPlaylistContent,
  selectPlaylistContentCount,
  selectUpload,
  selectUploadStage,
  selectUserProfileId,
  useCreateSelectGiftStepById,
} from '@/state/selectors';

/** So long after an upload its items may still be missing from the playlist. */
const PROCESSING_MS = 30_000;

function selectOwnCount(state: RootState, playlistId: number) {
  const { slides = [] } = selectPlaylistContent(state)[playlistId] ?? {};
  return slides.filter(({ userProfileId }) => userProfileId === selectUserProfileId(state)).length;
}

/** What the user has put into the gift's playlist, and what is on its way there. */
export function useGiftContent(giftId: number, playlistId: number) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const isFocused = useIsFocused();
  const picked = useSelector(useCreateSelectGiftStepById(giftId))?.contentAssets;
  const contentCount = useSelector(selectPlaylistContentCount)[playlistId];
  const ownCount = useSelector((state: RootState) => selectOwnCount(state, playlistId));
  const stage = useSelector((state: RootState) => selectUploadStage(state, playlistId));
  const [lostUploads, setLostUploads] = useState(0);

  const notePicked = (stepValue: object[] | undefined) =>
    dispatch({ type: types.SET_GIFT_FRAMES_STEPS, payload: { giftId, stepKey: 'contentAssets', stepValue } });

  const readContent = useCallback(
    (resolve?: () => void) => {
      // Whoever was removed from the gift is refused; the checklist closes when the list of gifts lacks it.
      const reject = () => dispatch({ type: types.GET_GIFTS });
      dispatch({ type: types.GET_PLAYLIST_CONTENT, payload: { playlistId, resolve, reject } });
    },
    [dispatch, playlistId],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count or stage means new content
  useEffect(() => {
    if (playlistId > 0) readContent();
  }, [readContent, playlistId, contentCount, stage]);

  // Picked items count from Send on. When their upload was refused or cancelled, the step is open again.
  const seemsLost = isFocused && !!picked && stage === 'idle' && ownCount === 0;
  const reopenIfLost = useEffectEvent(() => {
    const { at = 0 } = selectUpload(getState()).handedOver ?? {};
    if (!seemsLost || Date.now() - at < PROCESSING_MS || selectOwnCount(getState(), playlistId) > 0) return;
    notePicked(undefined);
    setLostUploads(count => count + 1);
  });
  useEffect(() => {
    if (seemsLost) readContent(() => reopenIfLost());
  }, [readContent, seemsLost]);

  return { picked: picked ?? [], ownCount, isUploading: stage === 'uploading', lostUploads, notePicked };
}
