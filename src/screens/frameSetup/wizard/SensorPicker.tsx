/*
 * A picker sets how long the frame waits before sleeping; it shows a choice at once, sends it, and
 * returns to the last accepted value if the sending fails.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SettingPicker } from '@/components/settings/SettingPicker';
import { useTranslate } from '@/i18n/useTranslate';
import { getSettingOpts } from '@/screens/frameSettings/shared/frameSettingsOptions';
import { DEFAULT_SLEEP_TIME, type SendSettings } from './useWizard';

/** How long the frame stays awake in an empty room. It starts at the default, whatever the frame has. */
export function SensorPicker({ send }: { send: SendSettings }) {
  const t = useTranslate();
  const [seconds, setSeconds] = useState(DEFAULT_SLEEP_TIME);
  // The last value that `send` reported as taken. It is a ref because nothing drawn depends on it.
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
      options={getSettingOpts(t, 'sleepMotionTime')}
      waitMs={0}
      closeText={t('common.ok')}
      pickerBarStyle={styles.bar}
      onChange={choose}
    />
  );
}

const styles = StyleSheet.create({ bar: { minHeight: 44 } });
