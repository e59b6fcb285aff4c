import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslate } from '@/i18n/useTranslate';
import { AboveKeyboard } from '@/kit/screenFrame/AboveKeyboard';
import { ModalToaster } from '@/kit/toaster/ModalToaster';
import { everyOrientation } from './everyOrientation';
import type { ModalHandle } from './KitModal';
import { OpeningShield } from './OpeningShield';
import { raisePageShield, SLOW_TAP_MS } from './PressShield';
import { SlidingPanel, slide } from './SlidingPanel';
import { useOpenWindow } from './useOpenWindow';

interface SwipeableModalProps {
  ref?: Ref<ModalHandle>;
  /** Spoken when the window opens. */
  label: string;
  /** How far from its top edge the content can be pulled down; a list beneath scrolls instead. */
  grabHeight?: number;
  children?: ReactNode;
}

/** A window whose content slides in from the bottom edge and can be swiped away. */
export function SwipeableModal({ ref, label, grabHeight, children }: SwipeableModalProps) {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const shown = useSharedValue(0);

  const close = (callback?: () => void) => {
    const finish = () => {
      setIsOpen(false);
      callback?.();
    };
    // For the second tap, which comes while it still slides away or just after.
    raisePageShield(SLOW_TAP_MS);
    shown.value = withTiming(0, slide, finished => {
      if (finished) scheduleOnRN(finish);
    });
  };
  const open = (callback?: () => void) => {
    setIsOpen(true);
    shown.value = withTiming(1, slide, finished => {
      if (finished && callback) scheduleOnRN(callback);
    });
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useOpenWindow(isOpen, close);

  const ground = useAnimatedStyle(() => ({ opacity: shown.value }));
  return (
    <Modal
      visible={isOpen}
      accessibilityLabel={label}
      transparent
      statusBarTranslucent
      animationType="none"
      supportedOrientations={everyOrientation}
      onRequestClose={() => close()}
    >
      <GestureHandlerRootView style={styles.fill}>
        <AboveKeyboard onAccessibilityEscape={() => close()} style={styles.window}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.ground, ground]}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('common.close')}
              // An iPhone would touch its middle, where the panel lies.
              onAccessibilityTap={() => close()}
              style={styles.fill}
              onPress={() => close()}
            />
          </Animated.View>
          <SlidingPanel shown={shown} onPulledAway={close} grabHeight={grabHeight}>
            {children}
          </SlidingPanel>
        </AboveKeyboard>
        <ModalToaster />
        <OpeningShield />
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  window: { flex: 1, justifyContent: 'flex-end' },
  ground: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
