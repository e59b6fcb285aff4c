import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Modal, type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  FadeIn,
  SlideInDown,
  SlideInLeft,
  SlideInRight,
  SlideInUp,
  ZoomIn,
} from 'react-native-reanimated';
import { BlurBackground } from '@/kit/display/BlurBackground';
import { AboveKeyboard } from '@/kit/screenFrame/AboveKeyboard';
import { ModalToaster } from '@/kit/toaster/ModalToaster';
import { OpeningShield } from './OpeningShield';

export interface ModalHandle {
  /** The callback runs once the modal has had time to appear. */
  open: (callback?: () => void) => void;
  close: (callback?: () => void) => void;
}

/** Named after the way that the content moves. */
const entrances = {
  slideInUp: SlideInDown,
  slideInDown: SlideInUp,
  slideInLeft: SlideInLeft,
  slideInRight: SlideInRight,
  fadeIn: FadeIn,
  zoomIn: ZoomIn,
};

export interface KitModalProps extends Omit<ModalProps, 'visible' | 'ref'> {
  ref?: Ref<ModalHandle>;
  /** Spoken when the window opens. */
  accessibilityLabel: string;
  centerContent?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  childrenAnimation?: keyof typeof entrances;
  animationDuration?: number;
  /** False: a lighter ground. */
  needBlurBg?: boolean;
  extraModalChildren?: ReactNode;
}

const SETTLED = 500;

/** A window above the screen with toasts of its own; its owner opens and closes it. */
export function KitModal(props: KitModalProps) {
  const {
    ref,
    centerContent = false,
    contentContainerStyle,
    childrenAnimation = 'slideInUp',
    animationDuration = 200,
    needBlurBg = true,
    extraModalChildren,
    children,
    ...rest
  } = props;
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => {
    const show = (next: boolean) => (callback?: () => void) => {
      setVisible(next);
      // Callers may hand the press event over.
      if (typeof callback === 'function') setTimeout(callback, SETTLED);
    };
    return { open: show(true), close: show(false) };
  }, []);

  const Ground = needBlurBg ? BlurBackground : View;
  return (
    <Modal transparent animationType="fade" statusBarTranslucent {...rest} visible={visible}>
      <Ground style={[styles.fill, !needBlurBg && styles.lightGround]}>
        <ModalToaster />
        <AboveKeyboard style={styles.fill}>
          <Animated.View
            entering={entrances[childrenAnimation].duration(animationDuration)}
            style={[styles.fill, centerContent && styles.centre, contentContainerStyle]}
          >
            {children}
          </Animated.View>
        </AboveKeyboard>
      </Ground>
      {extraModalChildren}
      <OpeningShield />
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: { alignItems: 'center', justifyContent: 'center' },
  lightGround: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
