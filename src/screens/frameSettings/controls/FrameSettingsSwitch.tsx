import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SettingSwitch } from '@/components/settings/SettingSwitch';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useSetting } from '../form/FrameSettingsContext';
import type { FieldName, FieldValue } from '../form/formFields';
import { rowStyles } from './rowStyles';

interface FrameSettingsSwitchProps {
  name: FieldName;
  titleTl: TextKey;
  onValue?: string;
  offValue?: string;
  /** The setting also holds a choice: every value but `offValue` means on. */
  hasChoices?: boolean;
  /** Shown beneath the switch from the moment that "on" is sent. */
  children?: ReactNode;
}

export function FrameSettingsSwitch(props: FrameSettingsSwitchProps) {
  const { name, titleTl, onValue = 'enabled', offValue = 'disabled', hasChoices, children } = props;
  const { value, stored, change } = useSetting(name);
  const t = useTranslate();
  const meansOn = (each: FieldValue) =>
    hasChoices ? each !== undefined && each !== offValue : each === onValue;
  return (
    <>
      <View style={styles.row}>
        <SettingSwitch
          testID={name}
          title={t(titleTl)}
          titleStyle={rowStyles.title}
          value={meansOn(value)}
          // Off and on again in one go keeps the choice.
          onChange={isOn => isOn !== meansOn(value) && change(isOn ? onValue : offValue)}
        />
      </View>
      {children && meansOn(stored) && <View style={rowStyles.revealed}>{children}</View>}
    </>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } });
