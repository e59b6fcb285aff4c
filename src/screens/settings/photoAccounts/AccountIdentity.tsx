/*
 * Shows the avatar, name and email of a connected account in one row. The avatar gets both the
 * picture and the names, and its size depends on whether there is a picture. The name line is
 * drawn even when empty, while an empty email leaves its line out.
 */
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { KitText } from '@/kit/text/KitText';

interface AccountIdentityProps {
  name: string;
  email?: string | undefined;
  picture?: string | null | undefined;
}

/** Whose account of another photo service is connected. */
export function AccountIdentity({ name, email, picture }: AccountIdentityProps) {
  const largeText = useLargeText();
  // Just the first two words are used: 'Ann Mary Lee' gives 'Ann' and 'Mary'. An empty name falls
  // back to the email, which has no space and so leaves lastName undefined.
  const [firstName, lastName] = (name || email || '').split(' ');
  return (
    <View style={styles.row}>
      <KitAvatar
        size={picture ? 'default' : 'large'}
        firstName={firstName}
        lastName={lastName}
        source={picture ? { uri: picture } : null}
      />
      <View style={styles.texts}>
        <KitText textStyle={largeText ? 'headline' : 'body'} color="black" numberOfLines={1}>
          {name}
        </KitText>
        {!!email && (
          <KitText textStyle={largeText ? 'subhead' : 'footnote'} numberOfLines={1}>
            {email}
          </KitText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
