/*
 * Shows an avatar beside the full name, which is kept to one line; the avatar's initials may come
 * from another name.
 */
import { View } from 'react-native';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { NText } from '@/components/text/NText';
import { contentViewerStyles } from '@/screens/viewer/shared/contentViewerStyles';

export interface PersonTitleProps {
  fullName: string;
  /** Where the initials come from, when not from the full name. */
  avatarName?: string | undefined;
  avatarUrl?: string | undefined;
}

/** Whose photo it is. */
export function PersonTitle({ fullName, avatarName = fullName, avatarUrl }: PersonTitleProps) {
  // The first two words count: "Ann Mary Lee" gives "Ann" and "Mary", while a single word leaves
  // lastName undefined.
  const [firstName, lastName] = avatarName.split(' ');
  return (
    <View style={contentViewerStyles.ownerContainer} testID="contentOwner">
      <MemberAvatar firstName={firstName} lastName={lastName} source={{ uri: avatarUrl }} />
      <NText
        text={fullName}
        typeScale="heading4"
        color="white"
        numberOfLines={1}
        style={contentViewerStyles.avatarText}
      />
    </View>
  );
}
