import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MemberAvatar, type MemberAvatarProps } from './MemberAvatar';
import type { AvatarPerson } from './mapAvatarFromProps';
import { PlusPlaylistIcon } from './PlusPlaylistIcon';

interface AvatarCountProps extends Pick<MemberAvatarProps, 'withShadow' | 'mobileLegibilityDisabled'> {
  avatars?: AvatarPerson[];
  /** Each circle lies a little under the one before it. */
  stackable?: boolean;
  /** Closes the row with the offer to add a member. */
  plusIcon?: boolean;
  highlighOwner?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MOST = 5;

/** Who is rendered: everybody, or the first four and a circle with the number of the others. */
export function shownAvatars(avatars: AvatarPerson[]): AvatarPerson[] {
  if (avatars.length <= MOST) return avatars;
  const hidden = avatars.slice(MOST - 1);
  return [
    ...avatars.slice(0, MOST - 1),
    {
      firstName: '+',
      lastName: String(hidden.length),
      isNewAudience: hidden.some(person => person.isNewAudience),
      isHiddenCount: true,
    },
  ];
}

export function AvatarCount(props: AvatarCountProps) {
  const { avatars = [], stackable = false, plusIcon = false, highlighOwner = true, style, ...rest } = props;
  const shown = shownAvatars(avatars);
  return (
    <View style={[styles.row, style]}>
      {shown.map((person, index) => (
        <MemberAvatar
          {...rest}
          // biome-ignore lint/suspicious/noArrayIndexKey: two members may have the same name
          key={`${person.firstName}-${person.lastName}-${index}`}
          firstName={person.firstName}
          lastName={person.lastName}
          source={person.source}
          size={person.size}
          isTranslucent={!person.isAccepted}
          isNew={person.isNewAudience}
          isOwner={index === 0 && highlighOwner}
          isHiddenCount={person.isHiddenCount}
          index={index}
          zIndex={shown.length - index}
          style={stackable && styles.stacked}
        />
      ))}
      <View style={styles.gap} />
      {plusIcon && <PlusPlaylistIcon />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  stacked: { marginLeft: -6 },
  gap: { width: 4 },
});
