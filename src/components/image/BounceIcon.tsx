import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { AppIcon, type AppIconProps } from '@/kit/icons/AppIcon';
import { color as palette } from '@/kit/theme/colorPalette';

interface BounceIconProps extends Omit<ViewProps, 'style'> {
  color?: string;
  name?: AppIconProps['name'];
  animate?: boolean;
  iconProps?: Partial<AppIconProps>;
  containerStyle?: StyleProp<ViewStyle>;
  shadowStyle?: StyleProp<ViewStyle>;
}

/** Drops in from above with a squash, then hovers; the driver rests at 0 and bounces between 0.3 and 1. */
function createBounceIconStyle({ value }: SharedValue<number>): ViewStyle {
  'worklet';
  return {
    transform: [
      { translateY: interpolate(value, [0, 0.2, 1], [-30, 0, -10]) },
      { scaleY: interpolate(value, [0, 0.2, 0.4, 1], [1, 0.8, 1, 1]) },
      { scaleX: interpolate(value, [0, 0.2, 1], [0.4, 1, 1]) },
    ],
    opacity: interpolate(value, [0, 0.05, 0.1, 0.2, 1], [0, 0.5, 1, 1, 1]),
  };
}

function createBounceShadowStyle({ value }: SharedValue<number>): ViewStyle {
  'worklet';
  return {
    transform: [
      { scaleX: interpolate(value, [0, 0.2, 0.4, 1], [0, 4, 4, 1]) },
      { scaleY: interpolate(value, [0, 0.2, 0.4, 1], [0, 1, 1, 0.5]) },
    ],
    opacity: interpolate(value, [0, 0.2, 0.4, 1], [0, 0.8, 0.7, 0.5]),
  };
}

export function BounceIcon(props: BounceIconProps) {
  const {
    color = palette.mistBlue05,
    name = 'video-photo',
    animate = true,
    iconProps,
    containerStyle,
    shadowStyle,
    ...rest
  } = props;
  const driver = useSharedValue(0);

  useEffect(() => {
    driver.value = animate
      ? withSequence(withTiming(0.3, { duration: 300 }), withRepeat(withTiming(1), -1, true))
      : withTiming(0);
  }, [animate, driver]);

  return (
    <View {...rest} style={[styles.container, containerStyle]}>
      <Animated.View
        style={[
          styles.shadow,
          { backgroundColor: color },
          shadowStyle,
          useAnimatedStyle(() => createBounceShadowStyle(driver)),
        ]}
      />
      <Animated.View style={useAnimatedStyle(() => createBounceIconStyle(driver))}>
        <AppIcon size={50} name={name} color={color} {...iconProps} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  shadow: { position: 'absolute', bottom: 0, width: 5, height: 5, borderRadius: 2.5, zIndex: -1 },
});
