import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { KitSwitch } from '@/kit/forms/KitSwitch';
import { silent } from '@/kit/spoken/silent';
import { useSettledChoice } from './useSettledChoice';

interface SettingSwitchProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Stands under the title. */
  subTextComp?: ReactNode;
  value: boolean;
  /** Hears of the last of a quick run of toggles. */
  onChange: (isOn: boolean) => void;
  waitMs?: number;
  disabled?: boolean;
  testID?: string;
}

/** An on/off row of a settings screen. */
export function SettingSwitch(props: SettingSwitchProps) {
  const { title, titleStyle, subTextComp, disabled, testID } = props;
  const [isOn, choose] = useSettledChoice(props.value, props.onChange, props.waitMs);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <NText {...silent} text={title} typeScale="bodyLg" style={titleStyle} />
        {subTextComp}
      </View>
      <KitSwitch
        value={isOn}
        onValueChange={choose}
        disabled={disabled}
        accessibilityLabel={title}
        testID={testID}
        style={styles.control}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  // The switch brings room for its focus ring; its track lines up with the arrows of other rows.
  control: { alignSelf: 'center', marginRight: -4 },
});
