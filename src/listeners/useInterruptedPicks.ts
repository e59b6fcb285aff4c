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
import { unsentPicks } from '@/state/upload/assetsSlice';
import { selectFilesInUse } from '@/state/upload/filesInUse';
import { getUserFeatureVideo } from '@/state/upload/userFeatureVideo';
import { withTrimWindows } from '@/workflows/upload/pickResult';

/** Whoever has had screens in this process already: new ones must not take the files of what those have begun. */
let known: string | null = null;

const isThere = ({ uri, fullFilePath = uri, videoFullFilePath = fullFilePath }: PickedAsset) =>
  mediaPicker.isThere(videoFullFilePath);

/**
 * Opens what was taken and not sent when the system ended the application, with what was being taken or chosen then.
 * Without either, makes room by deleting old copies.
 */
export function useInterruptedPicks() {
  const { dispatch, getState } = useStore<RootState, Action>();
  useEffect(() => {
    let isOver = false;
    let stopWaiting: (() => void) | undefined;
    function open(assets: PickedAsset[]) {
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
      dispatch({ type: types.GET_CAMERA_ASSETS_SUCCESS, payload: { assets } });
      // Wherever they were to go: whoever has left that page chooses anew.
      stopWaiting = afterTerms(() => frontNavigation.navigate('UploadPreview', { origin: 'tabBarAddPhoto' }));
    }
    async function look() {
      const { user, assets } = getState();
      const { username = '' } = user;
      const makesRoom = username !== known;
      known = username;
      const unsent = unsentPicks(assets);
      const picks = await mediaPicker.interruptedPicks();
      if (isOver) return;
      const { videoLength } = getUserFeatureVideo(featureConfig(getState()));
      const taken = withTrimWindows(picks, videoLength).map(pick => ({ ...pick, isTaken: true }));
      // The picker may have been open for more of them.
      const found = [...unsent.filter(isThere), ...taken];
      if (found.length > 0) return open(found);
      if (unsent.length > 0) dispatch({ type: types.CLEAR_SELECTED_ASSETS });
      if (makesRoom && selectUploadItems(getState()).length === 0) {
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
