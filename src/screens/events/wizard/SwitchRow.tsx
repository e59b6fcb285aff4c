/*
 * Lays out a title, an optional explanation and a switch in one row. It holds no state: the parent
 * owns the value and has to change it in handleChange for the switch to move.
 */
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { KitSwitch } from '@/kit/forms/KitSwitch';
import { silent } from '@/kit/spoken/silent';

interface SwitchRowProps {
  title: string;
  /**
   * When left out or empty, the second text is not rendered. The double negation turns an empty
   * string into false, since React Native wants strings inside text components.
   */
  subText?: string;
  value: boolean;
  handleChange: (value: boolean) => void;
}

export function SwitchRow({ title, subText, value, handleChange }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <NText {...silent} text={title} typeScale="bodyLg" color="neutralBase" />
        {!!subText && <NText text={subText} typeScale="bodySmall" color="neutralLight" />}
      </View>
      <KitSwitch accessibilityLabel={title} value={value} onValueChange={handleChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
