import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { MeasuredLines } from './detailTexts';

export interface LineMeasureProps {
  text: string;
  style: StyleProp<TextStyle>;
  onLines: (measured: MeasuredLines) => void;
}

/** One more than is shown tells that a text is too long. */
export const MEASURED_LINES = 3;

const styles = StyleSheet.create({
  unseen: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0, pointerEvents: 'none' },
});
export const unseen: TextStyle = styles.unseen;
