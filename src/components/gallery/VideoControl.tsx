import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

interface VideoControlProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
}

/** A button on a page of the pager, which would otherwise take the touch for a tap on the page. */
export function VideoControl({
  label,
  onPress,
  disabled = false,
  style,
  testID,
  children,
}: VideoControlProps) {
  const touch = Gesture.Tap().runOnJS(true).enabled(!disabled).onEnd(onPress);

  function pressWithoutTouch({ nativeEvent }: GestureResponderEvent) {
    // A browser sends the click of a touch afterwards, to whatever lies there by then.
    const isClickOfTouch = 'detail' in nativeEvent && Number(nativeEvent.detail) > 0;
    if (!isClickOfTouch) onPress();
  }

  return (
    <GestureDetector gesture={touch}>
      <Pressable
        role="button"
        aria-label={label}
        disabled={disabled}
        onPress={pressWithoutTouch}
        style={style}
        testID={testID}
      >
        {children}
      </Pressable>
    </GestureDetector>
  );
}
