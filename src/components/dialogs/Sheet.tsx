import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { useSheetWidth } from './dialogWidths';
import { SheetContainer } from './SheetContainer';
import { useSheetMaxHeight } from './useSheetMaxHeight';

interface SheetProps {
  children?: ReactNode;
  /** Takes the place of closing the route when the sheet is dismissed; the close strip still closes it. */
  onDismiss?: (() => void) | undefined;
  hasCloseBtn?: boolean;
  hasDragHandle?: boolean;
  /** The content brings a header of its own, beneath which it scrolls. */
  hasHeader?: boolean;
  label: string;
}

const GRAB_HEIGHT = 56;
const resize = { duration: 300, easing: Easing.linear };

/** The panel follows its content's height with a moving top edge, while the content stands still. */
function useFollowedHeight() {
  const height = useSharedValue(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const next = nativeEvent.layout.height;
    height.value = height.value === 0 ? next : withTiming(next, resize);
  };
  const style = useAnimatedStyle(() => (height.value === 0 ? {} : { height: height.value }));
  return { onLayout, style };
}

/** The frame of a screen that slides up from the bottom. */
export function Sheet(props: SheetProps) {
  const { children, onDismiss, hasCloseBtn = true, hasDragHandle = true, hasHeader = false, label } = props;
  const close = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  const maxHeight = useSheetMaxHeight();
  const width = useSheetWidth();
  const { onLayout, style } = useFollowedHeight();
  return (
    <SheetContainer label={label} onDismiss={onDismiss ?? close} grabHeight={GRAB_HEIGHT}>
      <Animated.View style={[styles.panel, { width, maxHeight }, style]}>
        <View style={[styles.content, { maxHeight }]} onLayout={onLayout}>
          {children}
          {isIOS && hasCloseBtn && (
            <BlurView intensity={40} tint="light" style={styles.strip}>
              <GuardedButton
                throttleTime={1600}
                onPress={close}
                style={[styles.close, { marginBottom: bottom }]}
              >
                <LegacyTText tl="common.close" textStyle="title3" color="blue" style={styles.closeLabel} />
              </GuardedButton>
            </BlurView>
          )}
        </View>
        {hasDragHandle && (
          <View style={[styles.handlePlace, !hasHeader && styles.handleGround]}>
            <View style={styles.handle} />
          </View>
        )}
      </Animated.View>
    </SheetContainer>
  );
}

const styles = StyleSheet.create({
  panel: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: 0,
    borderColor: color.mistBlue03,
    backgroundColor: color.white,
  },
  content: { flexShrink: 0 },
  handlePlace: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 24,
    paddingTop: 12,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  // What scrolls passes beneath it.
  handleGround: { backgroundColor: color.white },
  handle: { width: '30%', height: 4, borderRadius: 10, backgroundColor: '#D9D9D9' },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopWidth: 1,
    borderTopColor: color.mistBlue03,
  },
  close: { minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  closeLabel: { fontWeight: '500' },
});
