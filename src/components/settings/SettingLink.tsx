import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

interface SettingLinkProps {
  tl: TextKey;
  /** Shown under the label. */
  value?: string | undefined;
  /** A row without it only informs and has no arrow. */
  onPress?: (() => void) | undefined;
  testID?: string;
}

export const RowArrow = () => <LumoraIcon name="arrow-right-thick-small" size={16} color="neutralLight" />;

/** A row of a settings screen that leads to where its value is changed. */
export function SettingLink({ tl, value, onPress, testID }: SettingLinkProps) {
  const texts = (
    <View style={styles.texts}>
      <NText tl={tl} typeScale="bodyLg" />
      {!!value && <NText text={value} typeScale="bodySmall" color="neutralLight" />}
    </View>
  );
  if (!onPress) {
    return (
      <View accessible testID={testID} style={styles.row}>
        {texts}
      </View>
    );
  }
  return (
    <GuardedButton testID={testID} onPress={onPress} style={styles.row}>
      {texts}
      <RowArrow />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 10 },
  texts: { flex: 1, gap: 4 },
});
