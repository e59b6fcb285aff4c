import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/kit/display/Spinner';

/** Pales the pill that it is placed in while a request runs; the pill that began the request shows a spinner. */
export function BusyCover({ hasSpinner }: { hasSpinner: boolean }) {
  return <View style={styles.cover}>{hasSpinner && <Spinner size="small" />}</View>;
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: '#FFFFFF90',
  },
});
