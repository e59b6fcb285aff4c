/*
 * Draws the banner above the pending photos, with their number, a red dot and one button that
 * accepts them. It holds no state; the parent shows it only for a count above zero.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { Dot } from './Dot';

/**
 * The label follows the count: 1 reads 'common.accept', 2 or more 'common.acceptAll'.
 */
export function AcceptAll({ count, onPress }: { count: number; onPress: () => void }) {
  return (
    <View style={styles.banner}>
      <View style={styles.title}>
        <NText tl="events.pandingPhotosCount" tp={{ count }} typeScale="body" />
        <Dot />
      </View>
      <ButtonCTA
        testID="btnAcceptAll"
        type="filled-rounded"
        size="small"
        tl={count > 1 ? 'common.acceptAll' : 'common.accept'}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: color.blue50,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
