/*
 * Loads what the settings of one frame need and shows them once everything is there, with a
 * loading indicator until then. The data arrives through the store: useLoadData dispatches the
 * requests, the selectors pick up the results, and the same load function serves pull to refresh.
 * The role of the user is watched all the while, so that the screen can close when it no longer
 * allows editing.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { useLastPress } from '@/components/useLastPress';
import * as types from '@/core/actionTypes';
import { Loading } from '@/kit/display/Loading';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useSelectColorSpecs, useSelectFrameSettings, useSelectFrameSpecs } from '@/state/frames/frameHooks';
import { getUserFrameRole, selectFrame } from '@/state/frames/frameSelectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { SettingsList } from './SettingsList';

/** Lets the screen slide in first. */
const LOAD_PAUSE_MS = 1000;

/**
 * Loads on mount and returns the same function for a later refresh. The frames and the settings go
 * through the pause, while the colors are requested at once.
 */
function useLoadData(framePk: number) {
  const dispatch = useAppDispatch();
  const loadFrame = useLastPress(() => {
    dispatch({ type: types.GET_FRAMES });
    dispatch({ type: types.GET_SHARED_FRAME_SETTINGS, payload: { framePk } });
  }, LOAD_PAUSE_MS);
  // The effect below runs again whenever this function changes identity, so it is memoized. That
  // works as long as loadFrame stays the same between renders too.
  const loadData = useCallback(() => {
    loadFrame();
    dispatch({ type: types.GET_FRAME_COLOR });
  }, [dispatch, loadFrame]);
  useEffect(loadData, [loadData]);
  return loadData;
}

export function FrameSettings() {
  const { frameId = 0 } = useRouteParams<'FrameSettings'>();
  // Undefined while the frame is not in the store, which is why the model below falls back to an
  // empty string.
  const frame = useSelector(selectFrame)[frameId];
  const settings = useSelectFrameSettings(frameId);
  const spec = useSelectFrameSpecs(frame?.model ?? '');
  const colors = useSelectColorSpecs();
  const loadData = useLoadData(frameId);

  // A frame that was taken away, or that the user only looks at by now.
  const role = getUserFrameRole(frame);
  // True for an owner or an admin alone, so any other role is handled like a frame that is gone.
  useCloseWhenGone(role === 'owner' || role === 'admin', { type: types.GET_FRAMES });

  // The list needs all four pieces and takes them as present. Its key is the frame id, so another
  // frame mounts a new list and does not inherit the form state of the last one.
  return (
    <View style={styles.page}>
      {frame && settings && spec && colors ? (
        <SettingsList
          key={frameId}
          frame={frame}
          settings={settings}
          spec={spec}
          colors={colors}
          onRefresh={loadData}
        />
      ) : (
        <View style={styles.loading}>
          <Loading indeterminate />
        </View>
      )}
      <KeyboardSpace />
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  loading: { flex: 1, justifyContent: 'center' },
});
