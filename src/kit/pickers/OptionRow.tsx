import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { type ColorValueOrName, color } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';

export interface OptionRowLook {
  textStyle?: TextStyleName | undefined;
  /** Of a row that is not chosen. */
  textColor?: ColorValueOrName | undefined;
  numberOfLines?: number | undefined;
  showCheckIcon?: boolean | undefined;
  itemStyle?: StyleProp<ViewStyle>;
  textWrapperStyle?: StyleProp<ViewStyle>;
  checkmarkStyle?: StyleProp<TextStyle>;
}

interface OptionRowProps extends OptionRowLook {
  label: string;
  icon?: GlyphName | '' | undefined;
  isChosen: boolean;
  isLast: boolean;
  /** Whether choosing it gives up the choice made before. */
  isExclusive: boolean;
  testID?: string | undefined;
  onPress: () => void;
}

/** One option of a picker's list. */
export function OptionRow(props: OptionRowProps) {
  const { label, icon, isChosen, isLast, isExclusive, testID, onPress } = props;
  const {
    textStyle = 'headline',
    textColor = 'textMistBlue05',
    numberOfLines = 2,
    showCheckIcon = true,
  } = props;
  return (
    <TouchableOpacity
      accessibilityRole={isExclusive ? 'radio' : 'checkbox'}
      accessibilityLabel={label}
      aria-checked={isChosen}
      testID={testID}
      onPress={onPress}
      style={[styles.row, !isLast && styles.ruled, props.itemStyle]}
    >
      <View style={[styles.label, props.textWrapperStyle]}>
        <KitText
          textStyle={textStyle}
          color={isChosen ? 'textBlue' : textColor}
          numberOfLines={numberOfLines}
          adjustsFontSizeToFit={numberOfLines === 1}
          minimumFontScale={0.8}
          style={styles.text}
        >
          {label}
        </KitText>
        {!!icon && <LumoraIcon name={icon} color={isChosen ? 'textBlue' : 'textMistBlue'} />}
      </View>
      <View style={styles.check}>
        {isChosen && showCheckIcon && (
          <LumoraIcon name="check" testID="Check" color="blue" style={props.checkmarkStyle} />
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: color.mistBlue03 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  // Kept free in every row, so that a label does not wrap anew when it is chosen.
  check: { width: 24, marginLeft: 8 },
});
