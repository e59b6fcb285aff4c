/*
 * Centres a spinner over the whole of its parent, with a translucent dark layer behind it on
 * request.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import i18n from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

interface FormKitLoadingProps {
  /** Dims what lies under it. */
  overlay?: boolean;
  size?: 'small' | 'large';
}

/**
 * Without `overlay` it has neither a background nor a zIndex, so its place among its siblings
 * decides what it covers.
 */
export function FormKitLoading({ overlay = false, size = 'small' }: FormKitLoadingProps) {
  return (
    <View style={[styles.area, overlay && styles.overlay]}>
      <ActivityIndicator accessibilityLabel={i18n.t('common.loading')} size={size} color={color.blue} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  overlay: { zIndex: 100, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
