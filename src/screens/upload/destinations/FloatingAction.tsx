import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoInternetBar } from '@/components/NoInternetBar';
import { color } from '@/kit/theme/colorPalette';

interface FloatingActionProps {
  /** Lets the rows end softly under the button. */
  isFading?: boolean;
  children: ReactNode;
}

/** The one way on from a list, over its lower end. */
export function FloatingAction({ isFading = false, children }: FloatingActionProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bottom, { paddingBottom: bottom + 16 }]}>
      {isFading && (
        <LinearGradient colors={['#ffffff00', color.white]} locations={[0, 0.6]} style={styles.fade} />
      )}
      <NoInternetBar stack />
      <View style={styles.button}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 12,
    pointerEvents: 'box-none',
  },
  fade: { ...StyleSheet.absoluteFill, top: -24, pointerEvents: 'none' },
  button: { marginHorizontal: 24 },
});
