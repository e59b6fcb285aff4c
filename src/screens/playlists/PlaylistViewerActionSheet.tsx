import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import type { Member } from '@/core/records/personRecords';
import { KitText } from '@/kit/text/KitText';
import { useRouteParams } from '@/navigation/navigation';
import { useSendMemberInvite } from '@/screens/members/shared/useSendMemberInvite';
import { useCreateSelectFrameMemberByFrameId } from '@/state/selectors';

/** Offers to make someone a member of a playlist that they see on a shared frame. */
export function PlaylistViewerActionSheet() {
  const { frameId = 0, playlistId = 0, username = '' } = useRouteParams<'PlaylistViewerActionSheet'>();
  const members = useSelector(useCreateSelectFrameMemberByFrameId({ frameId }));
  const invite = useSendMemberInvite({ playlistId });
  const person: (Member & { firstLastName?: string }) | undefined =
    members?.owner?.username === username ? members.owner : members?.contributorById?.[username];
  if (!person) return null;
  const name = person.firstLastName ?? person.fullName ?? '';
  const [firstName, lastName] = name.split(' ');
  return (
    <ActionSheet
      contentComponent={
        <View key="person" style={styles.row}>
          <MemberAvatar
            firstName={firstName}
            lastName={lastName}
            source={person.avatar?.url ? { uri: person.avatar.url } : undefined}
          />
          <KitText textStyle="subhead" color="black" numberOfLines={1} style={styles.name}>
            {name}
          </KitText>
        </View>
      }
      buttons={[
        {
          testID: 'AssignPlaylists',
          tl: 'sharedFrame.addAsPlaylistMember',
          onPress(close) {
            close();
            invite({ ids: [username] });
          },
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 12 },
  name: { marginLeft: 8, flexShrink: 1 },
});
