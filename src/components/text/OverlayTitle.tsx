/*
 * Draws a title in one of two sizes, 17 with large text turned off and 21 otherwise. The caller
 * passes the setting in, as nothing here reads the store. The caller's style can change the size
 * but not the colour, which comes after it and is set through textColor.
 */
import type { TextProps, TextStyle } from 'react-native';
import { Text } from '@/kit/text/Text';
import { FONT_FAMILY_BODY_BOLD, FONT_FAMILY_TITLE } from '@/platform/appConfig';

/**
 * The big style spreads this one, so a new line height or letter spacing here changes both sizes.
 */
const titleStyle: TextStyle = {
  fontFamily: FONT_FAMILY_BODY_BOLD,
  fontSize: 17,
  lineHeight: 22,
  letterSpacing: -0.408,
  fontWeight: '600',
  opacity: 1,
};

const overlayTitleStyles = {
  titleStyle,
  titleStyleBig: { ...titleStyle, fontFamily: FONT_FAMILY_TITLE, fontSize: 21 },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
} satisfies Record<string, TextStyle>;

interface OverlayTitleProps extends TextProps {
  textColor?: string;
  withShadow?: boolean;
  /** The user has turned large text off. */
  mobileLegibilityDisabled?: boolean;
}

/** White text over photos and videos. */
export function OverlayTitle(props: OverlayTitleProps) {
  const { textColor = 'white', withShadow = false, mobileLegibilityDisabled = false, style, ...rest } = props;
  const { titleStyle: plain, titleStyleBig: big, shadow } = overlayTitleStyles;
  return (
    <Text
      {...rest}
      style={[
        { fontFamily: FONT_FAMILY_TITLE },
        mobileLegibilityDisabled ? plain : big,
        style,
        { color: textColor },
        withShadow && shadow,
      ]}
    />
  );
}
