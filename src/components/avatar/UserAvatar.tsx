/*
 * Builds initials from two names and centres them in a circle whose radius, and by default whose
 * letters, follow from the size given.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/text/Text';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';

interface UserAvatarProps {
  size: number;
  firstName?: string;
  lastName?: string;
  bgColor?: ColorValueOrName;
  color?: ColorValueOrName;
  /** Follows the size while it is 0. */
  textSize?: number;
}

/** A person's initials in a circle of any size. */
export function UserAvatar(props: UserAvatarProps) {
  const { size, firstName = '', lastName = '', bgColor = 'white', color = 'menuBlue', textSize = 0 } = props;
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: resolveColor(bgColor),
  };
  // Spreading takes a whole code point, so a letter outside the basic plane is not cut in half; an
  // empty name adds nothing.
  const initials = [firstName, lastName].map(name => [...name][0] ?? '').join('');
  // Size 50 without a textSize gives letters of 20. Font scaling is off because the circle does
  // not grow with the text.
  return (
    <View style={[styles.circle, circle]}>
      <Text
        allowFontScaling={false}
        style={[styles.initials, { fontSize: textSize || size / 2.5, color: resolveColor(color) }]}
      >
        {initials.toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  initials: { fontFamily: FONT_FAMILY_BODY },
});
