/*
 * Holds the measures and styles shared by the picker's rows.
 */
import { StyleSheet } from 'react-native';

/**
 * Leaves 8 above and below a cover of 68. The picker also takes three times this, 252, as the
 * least height of its list.
 */
export const pickerItemHeight = 84;

/** What the rows of the playlist pickers have in common. */
export const pickerStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: pickerItemHeight,
    paddingHorizontal: 16,
  },
  playAllRow: { height: 64 },
  thumbnail: { marginHorizontal: 12 },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  titleIcon: { marginVertical: -10, marginRight: 4 },
  title: { flex: 1 },
  description: { flex: 1 },
  countLine: { flexDirection: 'row', alignItems: 'center' },
  label: { marginLeft: 8, marginTop: 0 },
});
