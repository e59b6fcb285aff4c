import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { textScale } from './textScale';

type Scalable = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier' | 'style'>;

/** The style of a text as a phone would enlarge it, when the URL asks for large text. */
export function scaledInBrowser(props: Scalable): StyleProp<TextStyle> {
  if (textScale === 1 || props.allowFontScaling === false) return props.style;
  const scale = Math.min(textScale, props.maxFontSizeMultiplier || textScale);
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
  return [
    props.style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
}
