import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PANEL, RAISED } from '@/kit/display/ButtonGroup';
import { BottomTabBar } from './BottomTabBar';

/** The progress of an upload on a screen without a tab bar: at its lower edge, or on the band of its button. */
export function UploadStrip({ hasButton = false }: { hasButton?: boolean }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomTabBar
      styles={{ bottom: bottom + (hasButton ? PANEL : 0) }}
      bottomStyle={hasButton && styles.aboveButton}
    />
  );
}

const styles = StyleSheet.create({ aboveButton: { paddingBottom: RAISED } });
