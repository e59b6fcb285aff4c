import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { dropClickAfterDrag } from '@/kit/modals/dropClickAfterDrag';
import { TextService } from '@/kit/text/textService';
import { color } from '@/kit/theme/colorPalette';

interface BrowserRefreshControlProps extends RefreshControlProps {
  /** The scroll view puts itself in here, and its style with it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** How far the spinner follows the finger, and how far it has to come. */
const FARTHEST = 100;
const ENOUGH = 64;
const SLIP = 6;
const SIZE = 40;

interface Pull {
  x: number;
  y: number;
  isPulling: boolean;
}

/** A browser knows no pulling down, so this follows the finger, or the mouse, at the top of the list. */
export function RefreshControl(props: BrowserRefreshControlProps) {
  const { refreshing, onRefresh, enabled = true, progressViewOffset = 0, style, children } = props;
  const box = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  const pull = useRef<Pull>(undefined);
  // A list that stands on its head is pulled upwards, and turns itself: this box must not turn it back.
  const { transform, ...upright } = StyleSheet.flatten(style) ?? {};
  const isInverted = transform === 'scaleY(-1)';

  const begin = useEffectEvent((x: number, y: number) => {
    const scroller = (box.current as unknown as HTMLElement).firstElementChild;
    const mayPull = enabled && !refreshing && !!scroller && scroller.scrollTop <= 0;
    pull.current = mayPull ? { x, y, isPulling: false } : undefined;
  });
  /** True while the movement belongs to the pull. */
  const follow = useEffectEvent((x: number, y: number): boolean => {
    const start = pull.current;
    if (!start) return false;
    const down = isInverted ? start.y - y : y - start.y;
    if (!start.isPulling) {
      if (Math.max(Math.abs(down), Math.abs(x - start.x)) < SLIP) return false;
      if (down < Math.abs(x - start.x)) {
        pull.current = undefined;
        return false;
      }
      start.isPulling = true;
    }
    setDistance(Math.min(FARTHEST, Math.max(0, down / 2)));
    return true;
  });
  const end = useEffectEvent(() => {
    const wasPulling = !!pull.current?.isPulling;
    pull.current = undefined;
    setDistance(0);
    if (wasPulling && distance >= ENOUGH) onRefresh?.();
    return wasPulling;
  });

  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const listeners = new AbortController();
    const { signal } = listeners;
    const touched = ({ touches: [touch, second] }: TouchEvent) => {
      if (touch && !second) begin(touch.clientX, touch.clientY);
    };
    const dragged = (event: TouchEvent) => {
      const [touch] = event.touches;
      if (touch && follow(touch.clientX, touch.clientY) && event.cancelable) event.preventDefault();
    };
    element.addEventListener('touchstart', touched, { passive: true, signal });
    element.addEventListener('touchmove', dragged, { passive: false, signal });
    element.addEventListener('touchend', () => end(), { signal });
    element.addEventListener('touchcancel', () => end(), { signal });
    element.addEventListener('mousedown', event => begin(event.clientX, event.clientY), { signal });
    addEventListener('mousemove', event => follow(event.clientX, event.clientY), { signal });
    addEventListener('mouseup', () => end() && dropClickAfterDrag(), { signal });
    return () => listeners.abort();
  }, []);

  const isShown = refreshing || distance > 0;
  const place = refreshing ? ENOUGH : distance;
  return (
    <View ref={box} style={[isInverted ? upright : style, styles.box]}>
      {children}
      {isShown && (
        <View
          style={[
            styles.spinner,
            {
              [isInverted ? 'bottom' : 'top']: progressViewOffset + place - SIZE,
              opacity: Math.min(1, place / ENOUGH),
            },
          ]}
        >
          <ActivityIndicator
            accessibilityLabel={TextService.texts.loading}
            animating={refreshing}
            hidesWhenStopped={false}
            color={color.blue}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
