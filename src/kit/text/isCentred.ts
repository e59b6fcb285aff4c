import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** Centred lines want to be of one length; a single word beneath them looks lost. */
export const isCentred = (style: StyleProp<TextStyle>): boolean =>
  StyleSheet.flatten(style)?.textAlign === 'center';
