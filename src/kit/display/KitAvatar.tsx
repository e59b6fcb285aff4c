/*
 * Draws a round avatar in one of four sizes, with an optional badge at its lower right. The size
 * name picks both the diameter and the text style of the initials. The source decides between
 * picture and initials, and the badge is added independently of that choice.
 */
import type { ImageSource } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { KitImage } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { isInitialsPicture } from '@/platform/avatarSource';

/**
 * Diameter and text style are kept together so that the initials grow with the circle.
 */
const sizes = {
  small: { diameter: 36, textStyle: 'body' },
  default: { diameter: 56, textStyle: 'title2' },
  large: { diameter: 72, textStyle: 'title1' },
  Xlarge: { diameter: 96, textStyle: 'largeTitle' },
} as const;

export interface KitAvatarProps extends ViewProps {
  firstName?: string | undefined;
  lastName?: string | undefined;
  size?: keyof typeof sizes | undefined;
  source?: ImageSource | null | undefined;
  style?: StyleProp<ViewStyle>;
  /** Renders the product's badge, whose picture is `lumoraIcon`. */
  isLumoraAccount?: boolean;
  lumoraIcon?: ImageSource | number;
}

/**
 * Spreading splits the name by code points, so a letter or emoji made of two UTF-16 units is not
 * cut in half. A missing or empty name gives an empty string.
 */
const firstLetter = (name = '') => [...name][0] ?? '';

/**
 * A person as a circle: the picture, or else the initials.
 * @deprecated New screens take `MemberAvatar`.
 */
export function KitAvatar(props: KitAvatarProps) {
  const {
    firstName,
    lastName,
    size = 'default',
    source,
    style,
    isLumoraAccount,
    lumoraIcon,
    ...rest
  } = props;
  const { diameter, textStyle } = sizes[size];
  // Half the diameter makes the square a circle: 56 gives 28. The picture gets the same radius,
  // since the circle does not clip its content.
  const borderRadius = diameter / 2;
  // An address that isInitialsPicture recognises does not count as a picture, and the initials are
  // drawn here instead. A null source or one without a uri ends the same way.
  const hasPicture = typeof source?.uri === 'string' && !isInitialsPicture(source.uri);
  // The remaining props and the style go to the circle, not to the outer view. The badge is the
  // circle's sibling and is placed against the outer view. The names "mia" and "berg" show as
  // "MB"; with one name missing, a single letter is left.
  return (
    <View>
      <View {...rest} style={[styles.circle, { width: diameter, height: diameter, borderRadius }, style]}>
        {hasPicture ? (
          <KitImage source={source} style={[styles.picture, { borderRadius }]} />
        ) : (
          <KitText textStyle={textStyle} color="mistBlue04" style={styles.initials}>
            {(firstLetter(firstName) + firstLetter(lastName)).toUpperCase()}
          </KitText>
        )}
      </View>
      {isLumoraAccount && (
        <View style={styles.badge}>
          <KitImage source={lumoraIcon ?? null} style={styles.badgePicture} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue03 },
  picture: { width: '100%', height: '100%' },
  initials: { fontFamily: FONT_FAMILY_BODY },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 2,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  badgePicture: { width: 12, height: 12, marginLeft: 1 },
});
