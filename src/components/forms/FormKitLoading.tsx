/*
 * Centres a spinner over the whole parent view without taking room in its layout; the overlay
 * variant adds a tint and a `zIndex` that lifts it above siblings with a lower one.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/kit/display/Spinner';

interface FormKitLoadingProps {
  /** Dims what lies under it. */
  overlay?: boolean;
  size?: 'small' | 'large';
}

export function FormKitLoading({ overlay = false, size = 'small' }: FormKitLoadingProps) {
  return (
    <View style={[styles.area, overlay && styles.overlay]}>
      <Spinner size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  overlay: { zIndex: 100, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
