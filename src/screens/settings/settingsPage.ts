import { StyleSheet } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

export const settingsPage = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  // The last row can scroll above the offline bar.
  column: { paddingHorizontal: 16, paddingBottom: 100 },
});
