/*
 * Shows a tooltip above the tab bar that leads the user to add a photo. The outer component
 * decides whether it is due, and the inner one, mounted only then, holds the handlers. Pressing
 * the target or the background first puts the tutorial away; pressing the target then goes on
 * through photo access to the image picker, and from there to the upload preview.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector, useStore } from 'react-redux';
import { PlusButtonState } from '@/components/plusButtonState';
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';
import { useTabBarHeight } from '@/components/useTabBarHeight';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { withPhotoAccess } from '@/navigation/permissionHelpers';
import { useLaunchImagePicker } from '@/screens/upload/shared/pickerLaunchers';
import type { RootState } from '@/state/rootState';
import {
  selectCurrentFramePlaylistIds,
  selectIsConnected,
  selectIsShowAddPhotoTutorialOverlay,
  selectIsUploading,
  selectUserProfileId,
} from '@/state/selectors';

function Bubble() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const pick = useLaunchImagePicker({
    // The state is read when the picker resolves, not when the tooltip is drawn, so the playlist
    // is the one current at that moment. With no playlists the id is undefined.
    resolve: () =>
      navigation.navigate('UploadPreview', {
        playlistId: selectCurrentFramePlaylistIds(getState())?.[0],
      }),
  });

  function skip() {
    // Read ahead of the dispatches, so nothing they change can alter it. Without a profile id the
    // record kept per user is skipped, but the other two actions are still sent.
    const userProfileId = selectUserProfileId(getState());
    dispatch({ type: types.HIDE_ADDPHOTO_TUTORIAL });
    if (userProfileId !== undefined) {
      dispatch({
        type: types.HIDE_ADDPHOTO_TUTORIAL_SUCCESS,
        payload: { userProfileId, seenHasAddPhoto: false },
      });
    }
    dispatch({ type: types.SET_HAS_UPLOAD_PHOTO_UPON_ONBOARDING, payload: { seenSecondOnboarding: false } });
  }
  function press() {
    // Comes before the request for access, so the tooltip is put away even when the user refuses
    // access or picks nothing.
    skip();
    withPhotoAccess(pick, navigation);
  }
  return (
    <TooltipTarget
      id="addPhoto"
      targetPosition="right"
      paddingStart={60}
      tl="onboarding.addPhoto.startHere"
      onPress={press}
      onPressBackground={skip}
    />
  );
}

/** Shows the owner of a first frame where photos are added. It needs the plus button to point at. */
export function AddPhotoOnboardingTooltip() {
  const { isShowPlusButton } = useContext(PlusButtonState);
  const isUploading = useSelector(selectIsUploading);
  const isBusy = !useSelector(selectIsConnected) || isUploading;
  const isDue = useSelector(selectIsShowAddPhotoTutorialOverlay);
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useTabBarHeight();
  // Stands below all the hooks, because React needs them to run in the same order on every render.
  if (!isDue || isBusy || !isShowPlusButton) return null;
  // The safe area and the tab bar add up: an inset of 34 and a bar of 50 place the box 34 + 50 +
  // 18 = 102 from the bottom.
  return (
    <View style={[styles.place, { bottom: bottom + tabBarHeight + 18 }]}>
      <Bubble />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 18, width: 60, height: 60, pointerEvents: 'none' },
});
