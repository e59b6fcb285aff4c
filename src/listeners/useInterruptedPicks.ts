import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import { afterTerms } from '@/navigation/afterTerms';
import { frontNavigation } from '@/navigation/navigation';
import { mediaPicker } from '@/platform/mediaPicker';
import { featureConfig } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { selectUploadItems } from '@/state/selectors';
import { selectFilesInUse } from '@/state/upload/filesInUse';
import { getUserFeatureVideo } from '@/state/upload/userFeatureVideo';
import { withTrimWindows } from '@/workflows/upload/pickResult';

/** Whoever has had screens in this process already: new ones must not take the files of what those have begun. */
let known: string | null = null;

/** Opens the photo during which the system ended the application; without one, makes room by deleting old copies. */
export function useInterruptedPicks() {
  const { dispatch, getState } = useStore<RootState, Action>();
  useEffect(() => {
    let isOver = false;
    let stopWaiting: (() => void) | undefined;
    function open(picks: PickedAsset[]) {
      const { videoLength } = getUserFeatureVideo(featureConfig(getState()));
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
      const assets = withTrimWindows(picks, videoLength);
      dispatch({ type: types.GET_CAMERA_ASSETS_SUCCESS, payload: { assets } });
      frontNavigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto' });
    }
    async function look() {
      const { username = '' } = getState().user;
      const makesRoom = username !== known;
      known = username;
      const picks = await mediaPicker.interruptedPicks();
      if (isOver) return;
      if (picks.length > 0) stopWaiting = afterTerms(() => open(picks));
      else if (makesRoom && selectUploadItems(getState()).length === 0) {
        await mediaPicker.cleanupTempFiles(selectFilesInUse(getState()), true);
      }
    }
    look().catch(() => undefined);
    return () => {
      isOver = true;
      stopWaiting?.();
    };
  }, [dispatch, getState]);
}
