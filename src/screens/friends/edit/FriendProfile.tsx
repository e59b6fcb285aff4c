import { StyleSheet, View } from 'react-native';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { splitName } from '@/components/avatar/splitName';
import type { Friend } from '@/core/records/friendRecords';
import { KitText } from '@/kit/text/KitText';

export function FriendProfile({ friend: { fullName, email, avatar } }: { friend: Friend }) {
  return (
    <View style={styles.row}>
      <MemberAvatar size="large" {...splitName(fullName)} source={{ uri: avatar?.url }} />
      <View style={styles.texts}>
        <KitText role="heading" textStyle="title2" color="black" numberOfLines={1} isSensitive>
          {fullName}
        </KitText>
        <KitText textStyle="subhead" numberOfLines={1} adjustsFontSizeToFit isSensitive>
          {email}
        </KitText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 24 },
  texts: { flex: 1, gap: 2 },
});
