/*
 * Stacks a one-line title over an optional smaller subtitle, aligned as the caller asks.
 */
import { StyleSheet, View } from 'react-native';
import { HeaderText } from '@/components/text/HeaderText';
import { NText } from '@/components/text/NText';
import type { ColorName } from '@/kit/theme/colorPalette';

interface HeaderTitleProps {
  title: string;
  subtitle?: string;
  subtitleColor?: ColorName;
  align?: 'center' | 'flex-start';
}

/**
 * `!!` turns an empty subtitle into `false`, so it leaves no blank line under the title.
 */
export function HeaderTitle({
  title,
  subtitle,
  subtitleColor = 'grey03',
  align = 'center',
}: HeaderTitleProps) {
  return (
    <View style={[styles.block, { alignItems: align }]}>
      <HeaderText role="heading" numberOfLines={1} text={title} />
      {!!subtitle && <NText typeScale="bodyxs" numberOfLines={1} color={subtitleColor} text={subtitle} />}
    </View>
  );
}

/**
 * Keeps the block within its parent, so long texts are cut there.
 */
const styles = StyleSheet.create({ block: { maxWidth: '100%' } });
