import { StyleSheet } from 'react-native';

const snapping: Record<'row' | 'card', object> = {
  row: { scrollSnapType: 'x mandatory' },
  card: { scrollSnapAlign: 'center' },
};

export const snapStyles = StyleSheet.create(snapping);
