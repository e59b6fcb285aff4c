import { StyleSheet } from 'react-native';
import { FadingGround } from '@/components/gradients/FadingGround';

const colors = ['#00000080', '#00000000'] as const;

/** Darkens the top of a cover, where white texts stand. */
export function TitleGradient() {
  return <FadingGround colors={colors} style={styles.gradient} />;
}

const styles = StyleSheet.create({
  gradient: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: -30,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    pointerEvents: 'none',
  },
});
