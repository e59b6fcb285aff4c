/*
 * Draws the card of a toast in three layers: an outer animated view with the shadow, the coloured
 * card, and an animated row for the content. The two animated styles are separate, so a caller can
 * fade the content in again without touching the card. Every child element goes through one
 * function that gives it the look of the theme, so callers hand over plain icons, texts and
 * actions.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import type { ToastOptions } from '@/core/records/toastRecords';
import { KitText } from '@/kit/text/KitText';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';

export type ToastTheme = NonNullable<ToastOptions['theme']>;

export interface ToastProps extends ViewProps {
  theme?: ToastTheme | undefined;
  containerAnimStyle?: AnimatedStyle<ViewStyle>;
  contentAnimStyle?: AnimatedStyle<ViewStyle>;
}

/**
 * What `dress` may set on a child; it does not know the component, hence everything is optional.
 */
interface ToastChildProps {
  size?: number;
  color?: ColorValueOrName;
  textStyle?: string;
  theme?: ToastTheme;
  style?: StyleProp<TextStyle>;
}

/** Lies under the translucent cards of an iPhone, or the screen would show through the message. */
const ground = (theme: ToastTheme) =>
  isIOS && { backgroundColor: theme === 'light' ? color.white : color.grey800 };

/**
 * The number is the share of transparency: 10 gives an opacity of 0.9 and 30 one of 0.7.
 */
const background = {
  dark: color.grey800,
  light: isIOS ? transparentize(color.white, 10) : color.white,
  green: isIOS ? transparentize(color.green06, 10) : color.green06,
  error: isIOS ? transparentize(color.red, 30) : color.red,
};

export function ToastText({ text, color: textColor = 'white' }: { text: string; color?: ColorValueOrName }) {
  return (
    <KitText color={textColor} style={styles.text}>
      {text}
    </KitText>
  );
}

function dress(child: ReactNode, theme: ToastTheme): ReactNode {
  // Strings, numbers and null have no props to change and cannot be cloned.
  if (!isValidElement<ToastChildProps>(child)) return child;
  const childColor = theme === 'light' ? 'black' : 'white';
  // Compared by identity, so a component that merely wraps ToastText is dressed like any other
  // child.
  if (child.type === ToastText) return cloneElement(child, { color: childColor });
  // These props replace the child's own: an icon that asks for size 16 still comes out at 24. Only
  // its style survives, placed last so that it wins over the shared one.
  return cloneElement(child, {
    size: 24,
    color: childColor,
    textStyle: 'subhead',
    theme,
    style: [styles.child, child.props.style],
  });
}

/** The rounded card of a toast; other short messages use it as well. */
export function Toast(props: ToastProps) {
  const { theme = 'dark', style, containerAnimStyle, contentAnimStyle, children, ...rest } = props;
  // A caller may replace the role, since `rest` follows it, but its style is merged with the
  // card's. The animated style comes last, so its opacity wins.
  return (
    <Animated.View role="status" {...rest} style={[styles.shadow, ground(theme), style, containerAnimStyle]}>
      <View style={[styles.card, { backgroundColor: background[theme] }]}>
        <Animated.View style={[styles.content, contentAnimStyle]}>
          {Children.map(children, child => dress(child, theme))}
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * With 'box-none' a view takes no touches itself but leaves them to its children, so a button in a
 * toast still works.
 */
const styles = StyleSheet.create({
  shadow: {
    borderRadius: 12,
    boxShadow: `0 20px 20px ${transparentize(color.grey03, 90)}`,
    pointerEvents: 'box-none',
  },
  card: {
    minHeight: 44,
    paddingVertical: 12,
    paddingHorizontal: 18,
    borderRadius: 12,
    boxShadow: `0 2px 4px ${transparentize(color.grey03, 80)}`,
    flexShrink: 1,
    pointerEvents: 'box-none',
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  child: { flexShrink: 1 },
  text: { flexShrink: 1, pointerEvents: 'none' },
});
