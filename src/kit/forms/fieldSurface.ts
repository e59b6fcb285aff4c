import { StyleSheet } from 'react-native';

/** What a platform's own text field must leave out, so that the box around it is all there is to see. */
export const { fieldSurface } = StyleSheet.create({
  fieldSurface: { borderWidth: 0, backgroundColor: 'transparent', padding: 0 },
});
