/*
 * A power button that asks the shared switch to turn the frame on. It has a disabled form for a
 * frame that can't be woken now, which stays visible in grey and answers a press with an error
 * vibration instead of switching.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { FRAME_POWER } from '@/core/frames/frameConstants';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { haptics } from '@/platform/haptics';
import { useSwitchPower } from '../useSwitchPower';
import { pillStyles } from './pillStyles';

/**
 * The caller's style comes after the pill's own and so overrides it, but before the flat style,
 * which has the last word when disabled.
 */
interface FrameOffButtonProps {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Wakes a frame that is off. */
export const FrameOffButton = memo(function FrameOffButton({ disabled = false, style }: FrameOffButtonProps) {
  const switchPower = useSwitchPower();
  return (
    <GuardedButton
      testID="turnOn"
      checkConnection
      throttleTime={800}
      disabled={disabled}
      aria-disabled={disabled}
      activeOpacity={disabled ? 1 : 0.8}
      onPress={() => switchPower(FRAME_POWER.ON)}
      onPressDisabled={() => haptics.trigger('notificationError')}
      style={[pillStyles.pill, style, disabled && styles.flat]}
    >
      <LumoraIcon name="power" size={22} color={disabled ? 'grayLighter' : 'red'} />
      <LegacyTText
        tl="common.turnOn"
        textStyle="title3"
        color={disabled ? 'grayLighter' : 'gray'}
        numberOfLines={1}
      />
    </GuardedButton>
  );
});

/**
 * Takes away the pill's shadow while disabled; the opacity of 1 on press likewise keeps the button
 * from seeming to react.
 */
const styles = StyleSheet.create({ flat: { boxShadow: 'none' } });
