import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLargeText } from '@/components/shownState';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { textShadow } from './thumbnailStyles';

export interface IconCountProps {
  count?: number | string;
  iconName?: GlyphName;
  iconSize?: number | undefined;
  color?: ColorValueOrName | undefined;
  iconColor?: ColorValueOrName | undefined;
  countColor?: ColorValueOrName | undefined;
  iconStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean | undefined;
  /** Keeps it readable over a picture. */
  withShadow?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
}

/** A small figure with its icon. */
export function IconCount(props: IconCountProps) {
  const { count = 0, iconName, color, withShadow } = props;
  const largeText = useLargeText();
  return (
    <View style={[styles.row, props.style]}>
      {iconName && (
        <LumoraIcon
          name={iconName}
          testID={iconName}
          size={props.iconSize ?? (largeText ? 20 : 16)}
          color={props.iconColor ?? color ?? 'grey04'}
          style={[withShadow && styles.shadow, props.iconStyle]}
        />
      )}
      <KitText
        textStyle={largeText ? 'body' : 'footnote'}
        color={props.countColor ?? color ?? 'grey03'}
        numberOfLines={1}
        allowFontScaling={props.allowFontScaling}
        style={[styles.count, withShadow && styles.shadow, props.countStyle]}
      >
        {String(count)}
      </KitText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 2 },
  count: { lineHeight: 21, marginHorizontal: 4 },
  // The room below is for the shadow, which the line would cut.
  shadow: { ...textShadow, paddingBottom: 5, marginBottom: -5 },
});
