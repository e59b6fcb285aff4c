import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { color } from '@/kit/theme/colorPalette';
import { selectIsConnected } from '@/state/selectors';

const BUTTON_ROOM = 88;
const OFFLINE_BAR_ROOM = 52;

/** The space under a list's last row that lets it scroll clear of the action. */
export function useRoomForAction() {
  const { bottom } = useSafeAreaInsets();
  return bottom + BUTTON_ROOM + (useSelector(selectIsConnected) ? 0 : OFFLINE_BAR_ROOM);
}

/** The one way on from a list, over its lower end. */
export function FloatingAction({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bottom, { paddingBottom: bottom + 16 }]}>
      <LinearGradient colors={['#ffffff00', color.white]} locations={[0, 0.6]} style={styles.fade} />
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
