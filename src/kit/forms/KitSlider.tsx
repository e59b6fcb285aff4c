import type { SliderProps } from '@react-native-community/slider';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { setTestID } from '@/kit/testIdentifier';
import { color } from '@/kit/theme/colorPalette';
import { SliderControl } from './SliderControl';

export interface KitSliderProps extends Omit<SliderProps, 'style' | 'vertical' | 'ref'> {
  minimumIcon: GlyphName;
  maximumIcon: GlyphName;
  /** Upright, with the minimum at the bottom. */
  vertical?: boolean | undefined;
  sliderHeight?: number | undefined;
  name?: string | undefined;
  style?: StyleProp<ViewStyle>;
}

const ICON_SPACE = 32;

/** A slider between two icons that say what its ends mean. */
export function KitSlider(props: KitSliderProps) {
  const {
    minimumIcon,
    maximumIcon,
    vertical = false,
    sliderHeight = 256,
    name,
    testID,
    style,
    ...rest
  } = props;
  const length = sliderHeight - 2 * ICON_SPACE;
  const slider = (
    <SliderControl
      {...rest}
      {...setTestID(`sli${testID ?? ''}`)}
      accessibilityLabel={rest.accessibilityLabel ?? name ?? ''}
      minimumTrackTintColor={color.blue}
      maximumTrackTintColor={color.borderGrey}
      thumbTintColor={color.blue}
      style={vertical ? [styles.turned, { width: length }] : styles.level}
    />
  );
  return (
    <View style={[vertical ? [styles.column, { height: sliderHeight }] : styles.row, style]}>
      <LumoraIcon name={minimumIcon} testID="Minimum" color="mistBlue05" />
      {vertical ? <View style={[styles.shaft, { height: length }]}>{slider}</View> : slider}
      <LumoraIcon name={maximumIcon} testID="Maximum" color="mistBlue05" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { flexDirection: 'column-reverse', alignItems: 'center', gap: 8, alignSelf: 'flex-start' },
  level: { flex: 1, height: 44 },
  shaft: { width: 44, alignItems: 'center', justifyContent: 'center' },
  turned: { height: 44, transform: [{ rotate: '-90deg' }] },
});
