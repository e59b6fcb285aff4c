/*
 * Draws one titled slider bound to a single frame setting. The shown value comes from useSetting,
 * and what the slider reports goes back through the change of the same hook. The visible title
 * takes the silent props, while the slider carries the same translated text as its accessibility
 * label.
 */
import { View } from 'react-native';
import { SettledSlider } from '@/components/settings/SettledSlider';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { silent } from '@/kit/spoken/silent';
import { useSetting } from '../form/FrameSettingsContext';
import type { FieldName } from '../form/formFields';
import { rowStyles } from './rowStyles';

export interface FrameSettingsSliderProps {
  name: FieldName;
  titleTl: TextKey;
  /**
   * The scale starts at 0 and moves in steps of 1, so a max of 10 gives eleven positions.
   */
  max: number;
  minIcon: GlyphName;
  maxIcon: GlyphName;
}

export function FrameSettingsSlider({ name, titleTl, max, minIcon, maxIcon }: FrameSettingsSliderProps) {
  const t = useTranslate();
  // The value may be text or undefined, hence the `Number(value) || 0` below: '5' becomes 5, while
  // undefined becomes NaN and then 0.
  const { value, change } = useSetting(name);
  return (
    <View style={rowStyles.row}>
      <LegacyTText {...silent} tl={titleTl} style={rowStyles.title} />
      <SettledSlider
        testID={name}
        accessibilityLabel={t(titleTl)}
        minimumValue={0}
        maximumValue={max}
        step={1}
        minimumIcon={minIcon}
        maximumIcon={maxIcon}
        value={Number(value) || 0}
        onChange={change}
      />
    </View>
  );
}
