/*
 * Shows a count beside an optional icon and gives the pair one spoken text. `spokenCount` chooses
 * that text from the icon's name, and the figure itself is silenced so that it is not read out a
 * second time. Size and text style follow the large-text setting, while colours and styles can be
 * set for the pair or for either half.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLargeText } from '@/components/shownState';
import type { TextKey, Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { oneStop } from '@/kit/spoken/oneStop';
import { silent } from '@/kit/spoken/silent';
import { KitText } from '@/kit/text/KitText';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import { textShadow } from './thumbnailStyles';

export interface IconCountProps {
  count?: number | string;
  iconName?: GlyphName;
  iconSize?: number | undefined;
  /**
   * Colours both halves; `iconColor` and `countColor` go before it, and the greys apply when
   * neither is given.
   */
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

/** What the icons stand for. */
const spoken = new Map<string | undefined, TextKey>([
  ['photo-small', 'contents.nPhotos'],
  ['video', 'contents.nVideos'],
  ['frame-small', 'frames.onNFrame'],
]);

/**
 * Puts the count into words if the icon has a wording, and otherwise returns the bare figure:
 * 'video' with "12" asks for `contents.nVideos` with a count of 12, no icon gives "12". With such
 * an icon a string must be numeric, or the count becomes NaN.
 */
export function spokenCount(t: Translate, iconName: GlyphName | undefined, count: number | string): string {
  const tl = spoken.get(iconName);
  return tl ? t(tl, { count: Number(count) }) : String(count);
}

/** A small figure with its icon. */
export function IconCount(props: IconCountProps) {
  // A missing count is shown and spoken as 0.
  const { count = 0, iconName, color, withShadow } = props;
  const largeText = useLargeText();
  const t = useTranslate();
  return (
    <View
      {...oneStop(spokenCount(t, iconName, count))}
      // Android would take a stop of its own out of the row around it.
      accessible={isIOS}
      style={[styles.row, props.style]}
    >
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
        {...silent}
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

/**
 * The padding of 5 in `shadow` is taken back by the margin of -5, so the row's height stays the
 * same with and without a shadow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 2 },
  count: { lineHeight: 21, marginHorizontal: 4 },
  // The room below is for the shadow, which the line would cut.
  shadow: { ...textShadow, paddingBottom: 5, marginBottom: -5 },
});
