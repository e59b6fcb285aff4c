import { StyleSheet, View } from 'react-native';
import i18n from '@/i18n/i18n';
import { SliderControl } from '@/kit/forms/SliderControl';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { type Adjusted, type Adjustment, adjustments } from './photoLooks';

interface AdjustPanelProps {
  adjusted: Adjusted;
  onChange: (adjusted: Adjusted) => void;
}

const icons: Record<Adjustment, GlyphName> = {
  brightness: 'brightness',
  contrast: 'contrast',
  saturation: 'saturation',
};

export function AdjustPanel({ adjusted, onChange }: AdjustPanelProps) {
  return (
    <View style={styles.panel}>
      {adjustments.map(name => (
        <View key={name} style={styles.row}>
          <LumoraIcon name={icons[name]} size={22} color="white" />
          <SliderControl
            accessibilityLabel={i18n.t(`imgly.${name}`)}
            minimumValue={-1}
            maximumValue={1}
            step={0.05}
            value={adjusted[name]}
            minimumTrackTintColor={color.blue}
            maximumTrackTintColor={color.grayDark}
            thumbTintColor={color.white}
            onValueChange={value => onChange({ ...adjusted, [name]: value })}
            testID={`adjust-${name}`}
            style={styles.slider}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 4, paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  slider: { flex: 1, height: 40 },
});
