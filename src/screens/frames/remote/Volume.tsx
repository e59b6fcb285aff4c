/*
 * Shows the current frame's volume on a slider and sends a changed value to the frame. The
 * position comes from the settings in the store, and the confirmation travels with the action as
 * `resolve`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { SettledSlider } from '@/components/settings/SettledSlider';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { analytics } from '@/platform/analytics';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameId, selectCurrentFrameSettings } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * A missing or unreadable volume becomes NaN in `Number` and then 0, so the slider gets a number
 * in any case.
 */
const selectVolume = (state: RootState) => Number(selectCurrentFrameSettings(state)?.frame?.volume) || 0;

/** The frame counts its volume from 0 to 10; people are told it from 0 to 100. */
export function Volume({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const framePk = Number(useSelector(selectCurrentFrameId));
  // For 7 the payload carries the string '7', the message says 70 and the logged event keeps 7.
  function send(volume: number) {
    const resolve = () => {
      toast.say(`${t('common.volume')}: ${volume * 10}`);
      analytics.logEvent('set_frame_volume', { volume });
    };
    // The vibration marks the sending; the message waits for `resolve`.
    haptics.trigger('impactMedium');
    dispatch({ type: types.SET_FRAME_VOLUME, payload: { framePk, value: String(volume), resolve } });
  }
  return (
    <SettledSlider
      name="frame.volume"
      testID="FrameVolume"
      accessibilityLabel={t('common.volume')}
      minimumIcon="volume-low"
      maximumIcon="volume"
      minimumValue={0}
      maximumValue={10}
      step={1}
      value={useSelector(selectVolume)}
      onChange={send}
      style={style}
    />
  );
}
