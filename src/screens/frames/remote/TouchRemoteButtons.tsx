/*
 * Lays out the keys for a touch frame: power, a group of three command keys, and shuffle. All are
 * built on `TouchKey`, which gives them one size, a label and the guards of `GuardedButton`. Power
 * and the command keys act through `useRemote`, while shuffle reads the current frame's settings
 * and dispatches its own action. No key handles being offline itself, as that check is asked of
 * `GuardedButton`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton, type GuardedButtonProps } from '@/components/buttons/GuardedButton';
import * as types from '@/core/actionTypes';
import { FRAME_COMMAND_ACTION } from '@/core/frames/frameConstants';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { type ColorName, color } from '@/kit/theme/colorPalette';
import { analytics } from '@/platform/analytics';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameId, selectCurrentFrameSettings } from '@/state/selectors';
import { type RemoteKey, useRemote } from './useRemote';

const { LEFT, OK, RIGHT } = FRAME_COMMAND_ACTION;

/**
 * Everything beyond these four goes on to `GuardedButton`.
 */
interface TouchKeyProps extends GuardedButtonProps {
  name: RemoteKey | 'power' | 'shuffle';
  icon: GlyphName;
  iconColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/**
 * `rest` is spread after the defaults, so a caller can replace the throttle or the label. `style`
 * is pulled out first and merged after the common key style, which it extends instead of
 * replacing.
 */
function TouchKey({ name, icon, iconColor = 'mistBlue04', style, ...rest }: TouchKeyProps) {
  const t = useTranslate();
  return (
    <GuardedButton
      checkConnection
      throttleTime={400}
      activeOpacity={0.5}
      accessibilityLabel={t(`frames.remoteKey.${name}`)}
      {...rest}
      style={[styles.key, style]}
    >
      <LumoraIcon name={icon} size={23} color={iconColor} />
    </GuardedButton>
  );
}

function PowerButton({ onPress }: { onPress: () => void }) {
  const { warnIfOutdated, switchOff } = useRemote();
  // Warns about an outdated frame before switching off, and calls `onPress` last because it closes
  // the sheet these keys stand in.
  function press() {
    warnIfOutdated();
    switchOff();
    onPress();
  }
  return <TouchKey name="power" icon="power" iconColor="red" onPress={press} style={styles.round} />;
}

function TouchFrameCommandButtons() {
  const { sendKey } = useRemote();
  // Of the three command keys only this one is logged.
  function play() {
    sendKey(OK);
    analytics.logAction('remote_play_button');
  }
  return (
    <View style={styles.group}>
      <TouchKey name={LEFT} icon="arrow-left-thick" onPress={() => sendKey(LEFT)} />
      <TouchKey name={OK} icon="video-play-next" onPress={play} />
      <TouchKey name={RIGHT} icon="arrow-right-thick" onPress={() => sendKey(RIGHT)} />
    </View>
  );
}

/**
 * Settings that are absent, or hold another value than 'enabled', count as not shuffled.
 */
const selectIsShuffled = (state: RootState) =>
  selectCurrentFrameSettings(state)?.slideshow?.shuffle === 'enabled';

function ShuffleButton() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const framePk = Number(useSelector(selectCurrentFrameId));
  const isOn = useSelector(selectIsShuffled);
  // Asks for the opposite of what the store shows: with shuffle on, `value` is 'disabled' and the
  // message says off.
  function toggle() {
    const value = isOn ? 'disabled' : 'enabled';
    // Travels in the action's payload, so the message and the event wait until the action's
    // handler calls it. It keeps `isOn` and `value` from the moment of the press, and a store
    // updated in the meantime can't reverse the message.
    const resolve = () => {
      toast.brief(`${t('common.shuffle')}: ${t(isOn ? 'common.off' : 'common.on')}`);
      analytics.logEvent('shuffle', { shuffle: value });
    };
    dispatch({ type: types.SET_FRAME_SHUFFLE, payload: { framePk, value, resolve } });
  }
  return (
    <TouchKey
      name="shuffle"
      icon="video-shuffle"
      iconColor={isOn ? 'blue' : 'mistBlue04'}
      accessibilityRole="switch"
      aria-checked={isOn}
      onPress={toggle}
      style={[styles.round, isOn && styles.on]}
    />
  );
}

/** The short row of keys for a frame with a touch screen. */
export function TouchRemoteButtons({ onPressOff }: { onPressOff: () => void }) {
  return (
    <View style={styles.row}>
      <PowerButton onPress={onPressOff} />
      <TouchFrameCommandButtons />
      <ShuffleButton />
    </View>
  );
}

/**
 * Shared by the round keys and the group, so their borders match.
 */
const outline = { borderWidth: 1, borderColor: color.mistBlue03 };

/**
 * A radius of 28 is half the 56-point key and makes it a circle. `on` overrides only the border
 * colour, so it must come after `round` in the style list.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 35 },
  key: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  round: { ...outline, borderRadius: 28 },
  on: { borderColor: color.blue },
  group: { ...outline, flexDirection: 'row', paddingHorizontal: 6, borderRadius: 12 },
});
