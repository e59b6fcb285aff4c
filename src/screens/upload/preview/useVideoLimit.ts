import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { config } from '@/platform/appConfig';
import { featureConfig } from '@/state/account/userSelectors';
import { getUserFeatureVideo } from '@/state/upload/userFeatureVideo';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The account's longest video in seconds; asked for again on every visit, as an upgrade may have raised it. */
export function useVideoLimit(): number {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      const resolve = ({ config: userConfig }: { config: Parameters<typeof getUserFeatureVideo>[0] }) => {
        const { videoLength } = getUserFeatureVideo(userConfig);
        if (videoLength > config.defaultVideoLength) {
          dispatch({ type: types.UPDATE_ASSET_VIDEOLENGTH, payload: videoLength });
        }
      };
      dispatch({ type: types.GET_USER_CONFIG, payload: { resolve } });
      dispatch({ type: types.GET_ALL_USER_FEATURES });
    }, [dispatch]),
  );
  return getUserFeatureVideo(useSelector(featureConfig)).videoLength;
}
