import { memo, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useKeyboardHeight } from '@/kit/screenFrame/useKeyboardHeight';
import type { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';

export interface KeyboardAccessoryHandle {
  changeFocus: (index: number) => void;
}

interface KeyboardAccessoryProps {
  ref?: Ref<KeyboardAccessoryHandle>;
  /** In the order in which the arrows walk through them. */
  textInputs?: readonly (TextInput | null)[];
  onChangeFocus?: (index: number) => void;
  disabled?: boolean;
}

/** Farther down than any keyboard and the bar on it are high. */
const HIDDEN = 600;
const NO_INPUTS: readonly TextInput[] = [];

/** The bar that rides on the keyboard: to the previous and the next field, and done. */
export const KeyboardAccessory = memo(function KeyboardAccessory(props: KeyboardAccessoryProps) {
  const t = useTranslate();
  const { ref, textInputs = NO_INPUTS, onChangeFocus, disabled = false } = props;
  const [current, setCurrent] = useState(0);
  const [isShown, setIsShown] = useState(false);
  const [hasBeenShown, setHasBeenShown] = useState(false);
  const frame = useSafeAreaFrame();
  const [height, setHeight] = useState(frame.height);
  if (!isShown && height !== frame.height) setHeight(frame.height);

  const keyboardHeight = useKeyboardHeight();
  // It leaves downwards from where the keyboard was.
  const [lift, setLift] = useState(0);
  if (keyboardHeight > 0 && lift !== keyboardHeight) setLift(keyboardHeight);

  const offset = useSharedValue(HIDDEN);
  useEffect(() => {
    const move = (shown: boolean) => () => {
      setIsShown(shown);
      if (shown) setHasBeenShown(true);
      offset.value = withTiming(shown ? 0 : HIDDEN);
    };
    const subscriptions = [
      Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', move(true)),
      Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', move(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [offset]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another field is news to the host
  useEffect(() => onChangeFocus?.(current), [current]);

  const changeFocus = (index: number) => {
    if (index >= 0 && index < textInputs.length) setCurrent(index);
  };
  useImperativeHandle(ref, () => ({ changeFocus }));

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  if (disabled || !hasBeenShown) return null;

  const arrow = (step: -1 | 1) => {
    const input = textInputs[current + step];
    return (
      <Pressable
        role="button"
        accessibilityLabel={t(step < 0 ? 'common.goBack' : 'common.next')}
        disabled={!input}
        hitSlop={8}
        onPress={() => {
          input?.focus();
          changeFocus(current + step);
        }}
      >
        <LumoraIcon
          name={step < 0 ? 'arrow-up-thick' : 'arrow-down-thick'}
          size={26}
          color={input ? 'blue' : 'grayLighter'}
        />
      </Pressable>
    );
  };
  return (
    <View aria-hidden={!isShown} style={[styles.overlay, { height, width: frame.width }]}>
      <View style={[styles.onKeyboard, { paddingBottom: lift }]}>
        <Animated.View style={[styles.bar, slide]}>
          <View style={styles.arrows}>
            {textInputs.length > 0 && arrow(-1)}
            {textInputs.length > 0 && arrow(1)}
          </View>
          <Pressable role="button" hitSlop={12} onPress={() => Keyboard.dismiss()}>
            <LegacyTText tl="avatar.done" textStyle="headline" color="blue" />
          </Pressable>
          <View style={styles.below} />
        </Animated.View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
  onKeyboard: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: color.blue,
    backgroundColor: color.white,
  },
  arrows: { flexDirection: 'row', gap: 16 },
  below: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: HIDDEN,
    backgroundColor: color.white,
  },
});
