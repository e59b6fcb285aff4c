import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { keepFocus } from '@/kit/forms/keepFocus';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { debounceWrapper } from '@/kit/press/pressGuards';
import { color } from '@/kit/theme/colorPalette';

const DebouncedPressable = debounceWrapper(Pressable);

/** Empties the field that it stands in, at the right end. */
export function ClearButton({ onPress, children }: { onPress: () => void; children?: ReactNode }) {
  const t = useTranslate();
  return (
    <DebouncedPressable
      {...keepFocus}
      onPress={onPress}
      role="button"
      accessibilityLabel={t('common.clearText')}
      style={styles.area}
    >
      {children ?? (
        <View style={styles.circle}>
          <LumoraIcon name="close" testID="Clear" size={15} color="white" />
        </View>
      )}
    </DebouncedPressable>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.grey400,
  },
});
