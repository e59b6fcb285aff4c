import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { SliderControl } from '@/kit/forms/SliderControl';
import { color } from '@/kit/theme/colorPalette';

interface EditorSliderProps {
  name: string;
  /** Lines up sliders that stand beneath one another. */
  nameWidth?: number;
  value: number;
  range: readonly [lowest: number, highest: number];
  disabled?: boolean;
  onChange: (value: number) => void;
  testID: string;
}

export function EditorSlider({
  name,
  nameWidth,
  value,
  range: [lowest, highest],
  disabled = false,
  onChange,
  testID,
}: EditorSliderProps) {
  const whole = Math.round(value);
  const sign = lowest < 0 && whole > 0 ? '+' : '';
  return (
    <View style={styles.row}>
      <NText text={name} typeScale="bodySmall" color="white" numberOfLines={1} style={{ width: nameWidth }} />
      <SliderControl
        accessibilityLabel={name}
        minimumValue={lowest}
        maximumValue={highest}
        step={1}
        disabled={disabled}
        value={whole}
        minimumTrackTintColor={color.grayLight}
        maximumTrackTintColor={color.grayDark}
        thumbTintColor={color.white}
        // Some sliders also report a value that they were given.
        onValueChange={next => next !== whole && onChange(next)}
        testID={testID}
        style={styles.slider}
      />
      <NText
        text={disabled ? '' : `${sign}${whole}`}
        typeScale="bodySmall"
        color="white"
        align="right"
        testID={`${testID}-value`}
        style={styles.value}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  slider: { flex: 1, height: 44 },
  value: { minWidth: 40 },
});
