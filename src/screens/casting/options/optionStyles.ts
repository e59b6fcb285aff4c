/*
 * Styles shared by the option rows and the music picker: the row, its label, the dimming of
 * disabled rows and the translucent loading cover.
 */
import { StyleSheet } from 'react-native';

export const optionStyles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  label: { flex: 1 },
  dimmed: { opacity: 0.5 },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
