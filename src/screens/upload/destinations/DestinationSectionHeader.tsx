import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface DestinationSectionHeaderProps {
  tl: TextKey;
  isCollapsed: boolean;
  isAll: boolean;
  onPress: () => void;
  onPressAll: () => void;
}

/** Folds its rows away, and marks all of them at once. */
export function DestinationSectionHeader(props: DestinationSectionHeaderProps) {
  const { tl, isCollapsed, isAll, onPress, onPressAll } = props;
  return (
    <View style={styles.row}>
      <GuardedButton aria-expanded={!isCollapsed} onPress={onPress} style={styles.title}>
        <LumoraIcon name={isCollapsed ? 'arrow-right-thick' : 'arrow-down-thick'} size={12} color="blue" />
        <NText tl={tl} typeScale="heading4" color="blue" numberOfLines={1} />
      </GuardedButton>
      <GuardedButton testID="UnselectAll" hitSlop={8} onPress={onPressAll}>
        <NText tl={isAll ? 'common.unselectAll' : 'common.selectAll'} typeScale="bodySmall" color="blue" />
      </GuardedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: color.grey01,
  },
  title: { flex: 1, minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
