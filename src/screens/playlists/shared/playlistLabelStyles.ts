import { StyleSheet } from 'react-native';

/** A word on a coloured ground, as it stands beside a playlist's name. */
export const playlistLabelStyles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    marginTop: 2,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
  },
  text: { fontSize: 10, lineHeight: 15, letterSpacing: 0 },
});
