import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { BounceIcon } from './BounceIcon';

interface ProgressProps {
  progress?: number;
  totalProgress?: number;
}

function Bar({ progress = 0, totalProgress = 100 }: ProgressProps) {
  const share = Math.round((progress / totalProgress) * 100) || 0;
  return (
    <View style={styles.bar}>
      <View style={[styles.fill, { width: `${share}%` }]} />
    </View>
  );
}

/** An icon that bounces until everything has arrived, over a bar that says how much has. */
export function BounceIconBar({ progress = 0, totalProgress = 100 }: ProgressProps) {
  return (
    <View style={styles.column}>
      <BounceIcon animate={progress < totalProgress} />
      <Bar progress={progress} totalProgress={totalProgress} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  bar: { width: 100, height: 10, borderWidth: 1, borderColor: color.mistBlue05, overflow: 'hidden' },
  fill: { height: '100%', backgroundColor: color.blue },
});
