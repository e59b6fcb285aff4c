import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

/** The rule between two groups of rows. */
export const LineDivider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: 12, backgroundColor: color.grey200 },
});
