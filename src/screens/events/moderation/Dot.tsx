import { StyleSheet, View } from 'react-native';
import { type ColorName, color } from '@/kit/theme/colorPalette';

/** Stands behind a text; red, it says that something waits. */
export const Dot = ({ tint = 'red' }: { tint?: ColorName }) => (
  <View style={[styles.dot, { backgroundColor: color[tint] }]} />
);

const styles = StyleSheet.create({ dot: { width: 8, height: 8, marginLeft: 6, borderRadius: 4 } });
