import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { NText } from '@/components/text/NText';
import i18n, { type TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

interface EditorHeaderProps {
  tl: TextKey;
  onCancel: () => void;
  onSave: () => void;
}

/** Lies over a picked photo or video while it is being changed. */
export function EditorHeader({ tl, onCancel, onSave }: EditorHeaderProps) {
  return (
    <View style={styles.header}>
      <HeaderButton
        icon="close"
        label={i18n.t('common.cancel')}
        color="white"
        testID="close"
        onPress={onCancel}
      />
      <NText tl={tl} typeScale="heading4" color="white" align="center" style={styles.title} />
      <HeaderButton
        icon="check"
        label={i18n.t('common.save')}
        color={color.blue}
        testID="check"
        onPress={onSave}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  title: { flex: 1 },
});
