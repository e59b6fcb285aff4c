/*
 * Draws a pressable form button with an optional icon and label. Colours, layout and whether it
 * takes presses are worked out from the properties on each render, with no state of its own. The
 * styles are stacked from general to special, so the link, disabled and icon rules override the
 * base, and the host's `style` comes last. While loading, label and icon stay in the layout in a
 * transparent colour and the spinner lies over them, so the button keeps its size.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Spinner } from '@/kit/display/Spinner';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { setTestID } from '@/kit/testIdentifier';
import { color as palette, paletteEntry } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { deviceInfo } from '@/platform/deviceInfo';
import { isIOS } from '@/platform/os';
import { FormKitText } from './FormKitText';

interface FormKitButtonProps extends Omit<TouchableOpacityProps, 'style' | 'disabled'> {
  text?: string;
  /**
   * The type `disabled` only gives the grey fill; it is the `disabled` property that stops
   * presses.
   */
  type?: 'primary' | 'link' | 'disabled';
  /** Of a link's label. */
  color?: string;
  /**
   * Goes before the look of a link: the label turns white and the grey fill replaces the
   * transparent one.
   */
  disabled?: boolean;
  /** Covers the label with a spinner; the button still takes presses. */
  loading?: boolean;
  icon?: GlyphName;
  setNumberOfLines?: number;
  languageCode?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Japanese letters sit too high in a filled button, but on one generation of phones. */
const needsLowering = (languageCode: string) =>
  isIOS && languageCode.startsWith('ja') && !deviceInfo.model.startsWith('iPhone6');

/** The plain button of a form: filled, or a link. */
export function FormKitButton(props: FormKitButtonProps) {
  const { text = '', type = 'primary', color = 'black', disabled = false, loading = false, icon } = props;
  // `testID` is kept out of `rest` to get its prefix: `Save` goes to `setTestID` as `btnSave`.
  const { testID = '', setNumberOfLines = 1, languageCode = 'en', style, textStyle, ...rest } = props;
  const isLink = type === 'link';
  // `color` counts only for a link that is not disabled; a name without a palette entry falls back
  // to black.
  const labelColor = isLink && !disabled ? (paletteEntry(color) ?? palette.black) : palette.white;
  // The last two digits of the eight are the alpha, so this hides the letters without removing
  // them.
  const shownColor = { color: loading ? '#00000000' : labelColor };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      aria-busy={loading}
      {...rest}
      {...setTestID(`btn${testID}`)}
      disabled={disabled}
      style={[
        styles.button,
        isLink && styles.link,
        (disabled || type === 'disabled') && styles.disabled,
        icon && styles.row,
        style,
      ]}
    >
      {icon && <LumoraIcon name={icon} testID={`TextButtonIcon-${icon}`} style={[styles.icon, shownColor]} />}
      {text !== '' && (
        <FormKitText
          numberOfLines={setNumberOfLines}
          ellipsizeMode="tail"
          style={[
            styles.label,
            isLink ? styles.linkLabel : needsLowering(languageCode) && styles.lowered,
            shownColor,
            textStyle,
          ]}
        >
          {text}
        </FormKitText>
      )}
      {loading && (
        <View style={styles.spinner}>
          <Spinner size="small" color={isLink && !disabled ? labelColor : palette.white} />
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * `link` and `disabled` both set the background, so their order in the button's style list decides
 * which one shows.
 */
const styles = StyleSheet.create({
  button: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blue,
  },
  link: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
  disabled: { backgroundColor: palette.grayLighter },
  row: { flexDirection: 'row' },
  icon: { marginRight: 10 },
  label: {
    fontFamily: FONT_FAMILY_BODY_BOLD,
    fontSize: 20,
    lineHeight: 25,
    letterSpacing: 0.38,
    fontWeight: '600',
  },
  linkLabel: { textAlign: 'center' },
  lowered: { paddingTop: 5 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
