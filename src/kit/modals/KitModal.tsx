import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Modal, type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  FadeIn,
  SlideInDown,
  SlideInLeft,
  SlideInRight,
  SlideInUp,
  ZoomIn,
} from 'react-native-reanimated';
import { steadyNow } from '@/core/steadyNow';
import { BlurBackground } from '@/kit/display/BlurBackground';
import { AboveKeyboard } from '@/kit/screenFrame/AboveKeyboard';
import { ModalToaster } from '@/kit/toaster/ModalToaster';
import { useLatest } from '@/kit/useLatest';
import { whenFree } from '@/navigation/openWindows';
import { isRealIPhone } from '@/platform/os';
import { OpeningShield } from './OpeningShield';
import { useClosingShield } from './PressShield';
import { useOpenWindow } from './useOpenWindow';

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
  /** Waits for a response, and stays until it has come. */
  isBusy?: boolean;
}

const SETTLED = 500;
/** An iPhone never shows a window that opens while the sheet that led to it is closing. */
const SHEET_CLOSES = 100;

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
    isBusy = false,
    children,
    ...rest
  } = props;
  const [visible, setVisible] = useState(false);
  const fades = rest.animationType !== 'none';
  /** What the screen shows, which follows the state. */
  const shown = useRef({ visible, settlesAt: 0 });
  const stopWaiting = useRef(() => {});
  useEffect(() => () => stopWaiting.current(), []);
  const screen = useLatest(use(NavigationContext));
  useEffect(() => {
    if (shown.current.visible === visible) return;
    shown.current = { visible, settlesAt: fades ? steadyNow() + SETTLED : 0 };
  }, [visible, fades]);
  const handle = useRef<ModalHandle>(null);
  /** Closed by a link; once its owner has opened or closed it since, it does not come back. */
  const hasMadeWay = useRef(false);
  function makeWay() {
    handle.current?.close();
    hasMadeWay.current = true;
  }
  const comeBack = () => hasMadeWay.current && handle.current?.open();
  useOpenWindow(isRealIPhone && visible, isBusy ? undefined : makeWay, comeBack);
  useClosingShield(visible);
  useImperativeHandle(ref, () => {
    function pauseBefore(next: boolean) {
      if (!isRealIPhone || next === shown.current.visible) return 0;
      // Nor does an iPhone close a window that is still fading in.
      return Math.max(next ? SHEET_CLOSES : 0, shown.current.settlesAt - steadyNow());
    }
    const isInFront = () => screen.current?.isFocused() ?? true;
    function changeTo(next: boolean) {
      // It may open with a response, and would never appear beneath what has opened meanwhile.
      if (!next || isInFront()) setVisible(next);
      else stopWaiting.current = whenFree(() => setVisible(true), isInFront);
    }
    const show = (next: boolean) => (callback?: () => void) => {
      stopWaiting.current();
      hasMadeWay.current = false;
      const pause = pauseBefore(next);
      const timer = pause > 0 ? setTimeout(changeTo, pause, next) : undefined;
      stopWaiting.current = () => clearTimeout(timer);
      if (!timer) setVisible(next);
      // Callers may hand the press event over.
      if (typeof callback === 'function') setTimeout(callback, pause + SETTLED);
    };
    handle.current = { open: show(true), close: show(false) };
    return handle.current;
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
