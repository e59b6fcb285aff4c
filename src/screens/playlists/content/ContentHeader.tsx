import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';

/** The row of buttons above a grid; a title in it may reach down over the first photos. */
export function ContentHeader({ children, minHeight = 48 }: { children: ReactNode; minHeight?: number }) {
  return <View style={[styles.row, { minHeight }]}>{children}</View>;
}

export function BackButton() {
  const t = useTranslate();
  const { goBack } = useAppNavigation();
  return (
    <HeaderButton
      icon="arrow-left-thick-small"
      label={t('common.goBack')}
      testID="headerBack"
      onPress={goBack}
      style={styles.first}
    />
  );
}

/** The buttons at the end of the row. */
export const HeaderActions = ({ children }: { children: ReactNode }) => (
  <View style={styles.actions}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    zIndex: 1,
    backgroundColor: color.white,
  },
  // Above the title, which lies over the whole row.
  first: { zIndex: 2 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 12, zIndex: 2 },
});
