/*
 * Decides what opens when the "more" button of a row is pressed: a dialog for somebody who is
 * unable to join, otherwise a bottom sheet with one button for each action the rights allow. Looks
 * come from the `options` table and behaviour from the flows of `useMemberActions`, both looked up
 * by the same action name.
 */
import { StyleSheet } from 'react-native';
import { afterClosing } from '@/components/dialogs/afterClosing';
import type { Member } from '@/core/records/personRecords';
import { frontNavigation, useAppNavigation } from '@/navigation/navigation';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { isIOS } from '@/platform/os';
import { InformationButton } from './InformationButton';
import type { MemberAction, MemberRights } from './memberRights';
import { PersonHeader } from './shared/PersonHeader';
import { useMemberActions } from './useMemberActions';
import type { Membership } from './useMembership';

const partingOfFrame = { testID: 'LeaveFrameOrRemove', textColor: 'red' } as const;

/**
 * Being a record over `MemberAction`, this does not compile until a newly added action has its
 * button here.
 */
const options: Record<MemberAction, DialogButton> = {
  removeMember: { tl: 'playlists.removeFromPlaylist', testID: 'RemoveSharedPlaylistMember' },
  resendInvite: { tl: 'playlists.invitationResend', testID: 'ResendSharedPlaylistInvite' },
  withdrawSharedPlaylistInvite: {
    tl: 'playlists.invitationWithdraw',
    testID: 'WithdrawSharedPlaylistInvite',
    textColor: 'red',
  },
  addFriend: { tl: 'playlists.addFriend', testID: 'SharedPlaylistMemberAddFriend' },
  appointAsFrameAdmin: { tl: 'sharedFrame.appointAsAdmin', testID: 'AppointAsAdmin' },
  demoteAsFrameAdmin: { tl: 'sharedFrame.removeAdmin', testID: 'RemoveAdmin' },
  removeFrameMember: { tl: 'common.remove', ...partingOfFrame },
  withdrawFrameMemberInvitation: { tl: 'frames.removeInvitation', ...partingOfFrame },
  removeFrameMemberGoBack: { tl: 'sharedFrame.leaveFrame', ...partingOfFrame },
};

/** Gives what a row's "more" button does. */
export function useMemberSheet(membership: Membership) {
  const navigation = useAppNavigation();
  const flows = useMemberActions(membership);

  function adminInformation(member: Member): DialogButton {
    // The sheet is closed first and the explanation is left to a timer, so that it does not start
    // in the same turn as the closing.
    function explain() {
      frontNavigation.goBack();
      setTimeout(() => flows.appointAsAdminInfo(member));
    }
    return {
      iconPosition: isIOS ? 'right' : 'left',
      iconComponent: <InformationButton hitSlop={50} onPress={explain} style={styles.information} />,
    };
  }

  return function onPressMemberMore(member: Member, { isSelf, isUnableToJoin, actions }: MemberRights) {
    // Removal is the one thing handed to this dialog; `actions` is not consulted for such a
    // person.
    if (isUnableToJoin) {
      const removeFrameMember = () => setTimeout(() => flows.removeFrameMember(member));
      return navigation.navigate('UnableToJoinDialog', { removeFrameMember });
    }
    const hasHeader = membership.isSharedFrame && !isSelf;
    // Buttons keep the order of `actions`. Only `appointAsFrameAdmin` gets the information icon;
    // for the others `false` is spread, which adds nothing. The header appears for other people in
    // a frame, never for the user's own row or an album.
    navigation.navigate('BottomSheet', {
      contentComponent: hasHeader ? (
        <PersonHeader person={member} name={member.friendName || member.email} />
      ) : null,
      buttons: actions.map(action => ({
        ...options[action],
        ...(action === 'appointAsFrameAdmin' && adminInformation(member)),
        onPress: afterClosing(() => flows[action](member)),
      })),
    });
  };
}

const styles = StyleSheet.create({
  information: { marginVertical: -10, marginLeft: isIOS ? 0 : -10 },
});
