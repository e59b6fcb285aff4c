import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureView } from '@/kit/image/PictureView';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { isInitialsPicture } from '@/platform/avatarSource';
import { isIOS } from '@/platform/os';
import { RedDot } from './RedDot';

export type AvatarSize = 'small' | 'default' | 'large';

export interface MemberAvatarProps {
  firstName?: string | undefined;
  lastName?: string | undefined;
  size?: AvatarSize | undefined;
  source?: { uri?: string } | null | undefined;
  /** Position in a row: neighbours alternate their background. */
  index?: number;
  isOwner?: boolean;
  /** For somebody who has not accepted yet. */
  isTranslucent?: boolean;
  withShadow?: boolean;
  isNew?: boolean | undefined;
  /** True while the user's large text is off. */
  mobileLegibilityDisabled?: boolean;
  zIndex?: number;
  style?: StyleProp<ViewStyle>;
  /** The last name is a number of people and is written in full. */
  isHiddenCount?: boolean | undefined;
}

const across = { small: 36, default: 56, large: 72 } as const;

const initialsStyles = {
  large: { fontSize: 30, lineHeight: 34, letterSpacing: 0.364, fontWeight: '300' },
  default: { fontSize: 22, lineHeight: 28, letterSpacing: 0.352 },
  small: { fontSize: 15, lineHeight: 20, letterSpacing: -0.24 },
} as const;

const withoutLargeText = {
  large: { fontSize: 28 },
  default: {},
  small: { fontSize: 13, lineHeight: 18, letterSpacing: -0.078 },
} as const;

const firstLetter = (name: string) => [...name][0] ?? '';

/** A person as a circle: the picture, or else the initials, also where the picture cannot be loaded. */
export function MemberAvatar(props: MemberAvatarProps) {
  const { firstName = '', lastName = '', size = 'small', source, index = 0, isHiddenCount } = props;
  const uri = source?.uri && !isInitialsPicture(source.uri) ? source.uri : undefined;
  const [failed, setFailed] = useState<string>();
  const diameter = across[size];
  const round = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View style={{ zIndex: props.zIndex ?? 0 }}>
      <View
        style={[
          props.style,
          round,
          props.withShadow && styles.shadow,
          {
            backgroundColor: index % 2 ? color.mistBlue03 : color.mistBlue02,
            opacity: props.isTranslucent ? 0.5 : 1,
          },
        ]}
      >
        <View style={[styles.circle, round, { borderColor: props.isOwner ? color.greenLabel : color.white }]}>
          {!!uri && (
            <PictureView
              // A new picture of a person may differ in the signature of its URL alone.
              source={{ uri, cacheKey: uri }}
              resizeMode="contain"
              cachePolicy="memory-disk"
              onLoad={() => setFailed(undefined)}
              onError={() => setFailed(uri)}
              style={StyleSheet.absoluteFill}
            />
          )}
          {(!uri || uri === failed) && (
            <Text
              allowFontScaling={false}
              style={[
                styles.initials,
                initialsStyles[size],
                props.mobileLegibilityDisabled && withoutLargeText[size],
              ]}
            >
              {(firstLetter(firstName) + (isHiddenCount ? lastName : firstLetter(lastName))).toUpperCase()}
            </Text>
          )}
        </View>
      </View>
      {props.isNew && <RedDot scale={0.9} margin={1} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The shadow needs a view of its own: the circle clips what it holds.
  circle: { borderWidth: 2, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  shadow: {
    boxShadow: isIOS ? '0px 2px 2.62px rgba(64, 64, 64, 0.23)' : '0px 2px 4px rgba(0, 0, 0, 0.26)',
  },
  initials: { fontFamily: FONT_FAMILY_BODY, color: color.mistBlue04, textAlign: 'center' },
});
