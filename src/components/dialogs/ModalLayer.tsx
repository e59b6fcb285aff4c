import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { dialogGround } from '@/kit/modals/dialogGround';
import { OpeningShield } from '@/kit/modals/OpeningShield';
import { raisePressShield } from '@/kit/modals/PressShield';
import { AboveKeyboard } from '@/kit/screenFrame/AboveKeyboard';
import { useLatest } from '@/kit/useLatest';
import { dialogFocus } from '@/platform/dialogFocus';
import { hardwareBack } from '@/platform/hardwareBack';
import { isBrowser } from '@/platform/os';

export interface ModalLayerProps {
  /** Spoken when the dialog opens in a browser. Phones read its texts; Android would stop at the name as well. */
  label: string;
  onDismiss: () => void;
  /** False: only the content itself can close the dialog. */
  dismissable?: boolean | undefined;
  /** From 0, away, to 1, in place. */
  shown: SharedValue<number>;
  isAtBottom?: boolean;
  /** Names what is shown at the moment; another name may have another button in the same place. */
  containerKey?: string | undefined;
  children: ReactNode;
}

/**
 * The darkened ground of a dialog over the previous screen. A press beside the dialog and the back key ask to
 * dismiss it; closing the route is up to whoever opened the dialog.
 */
export function ModalLayer(props: ModalLayerProps) {
  const { label, onDismiss, dismissable = true, shown, isAtBottom = false, containerKey, children } = props;
  const dialog = useRef<View>(null);
  const dismiss = useLatest(dismissable ? onDismiss : undefined);

  // In the same drawing as the dialog's own ground leaves.
  useLayoutEffect(() => raisePressShield, []);

  useFocusEffect(
    useCallback(() => {
      const releaseFocus = dialogFocus.hold(dialog.current);
      const unsubscribe = hardwareBack.subscribe(() => {
        dismiss.current?.();
        return true;
      });
      return () => {
        unsubscribe();
        releaseFocus();
      };
    }, []),
  );

  return (
    <AboveKeyboard style={[styles.layer, isAtBottom ? styles.bottom : styles.centre]}>
      <Animated.View style={[dialogGround, useAnimatedStyle(() => ({ opacity: shown.value }))]}>
        <Pressable
          testID="dialogBackdrop"
          aria-hidden
          tabIndex={-1}
          style={styles.fill}
          onPress={() => dismiss.current?.()}
        />
      </Animated.View>
      <View
        ref={dialog}
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        aria-label={isBrowser ? label : undefined}
        tabIndex={-1}
        onAccessibilityEscape={() => dismiss.current?.()}
        style={styles.dialog}
      >
        {children}
      </View>
      <OpeningShield key={containerKey} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    // A browser would scroll a hidden overflow to a field that takes the focus while its sheet still rises.
    overflow: isBrowser ? ('clip' as 'hidden') : 'hidden',
  },
  bottom: { justifyContent: 'flex-end' },
  centre: { justifyContent: 'center' },
  fill: { flex: 1 },
  dialog: {
    maxWidth: '100%',
    maxHeight: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
    pointerEvents: 'box-none',
  },
});
