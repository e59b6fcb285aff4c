import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';

interface EditorHeaderProps {
  tl?: TextKey;
  onCancel: () => void;
  onSave: () => void;
  /** Stands before the button that saves. */
  children?: ReactNode;
}

/** Lies over a picked photo or video while it is being changed. */
export function EditorHeader({ tl, onCancel, onSave, children }: EditorHeaderProps) {
  const t = useTranslate();
  return (
    <View style={styles.header}>
      <HeaderButton icon="close" label={t('common.cancel')} color="white" testID="close" onPress={onCancel} />
      <View style={styles.title}>
        {tl && <NText tl={tl} typeScale="heading4" color="white" numberOfLines={1} />}
      </View>
      {children}
      <GuardedButton testID="check" onPress={onSave} style={styles.save}>
        <NText tl="common.save" typeScale="heading4" color="white" numberOfLines={1} />
      </GuardedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  title: { flex: 1 },
  save: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: color.blue,
  },
});
