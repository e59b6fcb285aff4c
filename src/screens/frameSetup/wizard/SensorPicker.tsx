import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SettingPicker } from '@/components/settings/SettingPicker';
import i18n from '@/i18n/i18n';
import { getSettingOpts } from '@/screens/frameSettings/shared/frameSettingsOptions';
import { DEFAULT_SLEEP_TIME, type SendSettings } from './useWizard';

/** How long the frame stays awake in an empty room. It starts at the default, whatever the frame has. */
export function SensorPicker({ send }: { send: SendSettings }) {
  const [seconds, setSeconds] = useState(DEFAULT_SLEEP_TIME);
  const confirmed = useRef(DEFAULT_SLEEP_TIME);
  async function choose(chosen: string) {
    setSeconds(chosen);
    if (await send({ sleepWhenNoMotionDetected: chosen })) confirmed.current = chosen;
    else setSeconds(shown => (shown === chosen ? confirmed.current : shown));
  }
  return (
    <SettingPicker
      testID="sleepMotionTime"
      value={seconds}
      options={getSettingOpts('sleepMotionTime')}
      waitMs={0}
      closeText={i18n.t('common.ok')}
      pickerBarStyle={styles.bar}
      onChange={choose}
    />
  );
}

const styles = StyleSheet.create({ bar: { minHeight: 44 } });
