import { StyleSheet } from 'react-native';

export const THUMBNAIL_SIDE = 48;

/** The shape of a row, which the placeholder at the end of the list has too. */
export const feedRowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  avatar: { width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
  sentence: { flex: 1, minWidth: 0 },
  thumbnail: { width: THUMBNAIL_SIDE, height: THUMBNAIL_SIDE },
});
