import { View } from 'react-native';
import { useSettledChoice } from '@/components/settings/useSettledChoice';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitSlider } from '@/kit/forms/KitSlider';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { silent } from '@/kit/spoken/silent';
import { useSetting } from '../form/FrameSettingsContext';
import type { FieldName } from '../form/formFields';
import { rowStyles } from './rowStyles';

export interface FrameSettingsSliderProps {
  name: FieldName;
  titleTl: TextKey;
  max: number;
  minIcon: GlyphName;
  maxIcon: GlyphName;
}

const REST_MS = 300;

export function FrameSettingsSlider({ name, titleTl, max, minIcon, maxIcon }: FrameSettingsSliderProps) {
  const t = useTranslate();
  const { value, change } = useSetting(name);
  const [position, moveTo] = useSettledChoice(Number(value) || 0, change, REST_MS);
  return (
    <View style={rowStyles.row}>
      <LegacyTText {...silent} tl={titleTl} style={rowStyles.title} />
      <KitSlider
        testID={name}
        accessibilityLabel={t(titleTl)}
        minimumValue={0}
        maximumValue={max}
        step={1}
        minimumIcon={minIcon}
        maximumIcon={maxIcon}
        value={position}
        // Some sliders also report a position that they were given.
        onValueChange={next => next !== position && moveTo(next)}
      />
    </View>
  );
}
