import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';

/** The largest setting of an Android phone. */
const LARGE = 1.3;

const isLarge = new URLSearchParams(globalThis.location?.search).get('text') === 'large';

type Scalable = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier' | 'style'>;

/** The style of a text as a phone would enlarge it, when the address asks for large text. */
export function scaledInBrowser(props: Scalable): StyleProp<TextStyle> {
  if (!isLarge || props.allowFontScaling === false) return props.style;
  const scale = Math.min(LARGE, props.maxFontSizeMultiplier || LARGE);
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
  return [
    props.style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
}
