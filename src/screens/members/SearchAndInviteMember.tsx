/*
 * Takes invitations in two ways, through a search field with results and through a sheet of
 * friends. Both end in the same invite function, whose callbacks before and after the call steer
 * the busy state, the field and the invite mode. That mode belongs to the page and is changed only
 * through setIsInvite; the text and the busy state are kept here. Everything sits in a guard that
 * answers with a message when no room is left.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import type { FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsMobileOnboardingEnabled } from '@/state/selectors';
import { logFrameMembers } from './logFrameMembers';
import { PlaylistFriendShareActionSheet } from './PlaylistFriendShareActionSheet';
import { FriendsButton } from './shared/FriendsButton';
import type { FriendsSheetHandle } from './shared/FriendsSheet';
import { LimitGuard } from './shared/LimitGuard';
import { SearchBar } from './shared/SearchBar';
import { SearchResult } from './shared/SearchResult';
import { useSendMemberInvite } from './shared/useSendMemberInvite';
import { useThrottleToastMaxMemberShare } from './shared/useThrottleToastMaxMemberShare';
import { type Membership, roomOf } from './useMembership';
import { useShareTodo } from './useShareTodo';

interface SearchAndInviteMemberProps {
  membership: Membership;
  isInviteMode: boolean;
  setIsInvite: (flag: boolean) => void;
}

/** Invites somebody by a typed name or address, or several friends at once. */
export function SearchAndInviteMember({ membership, isInviteMode, setIsInvite }: SearchAndInviteMemberProps) {
  const t = useTranslate();
  // A missing limit becomes 0; here it is used only in the messages, while the room comes from
  // roomOf.
  const { isSharedFrame, playlistId, frameId, role, limit = 0 } = membership;
  const toast = useToast();
  // The selector stands before the role, so the hook runs for each role and the order of hooks
  // holds.
  const explains = useSelector(selectIsMobileOnboardingEnabled) && role === 'owner';
  const [searchText, setSearchText] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const field = useRef<FormKitTextInputHandle>(null);
  const sheet = useRef<FriendsSheetHandle>(null);
  const noteInvitation = useShareTodo(isSharedFrame);
  const sayPlaylistLimit = useThrottleToastMaxMemberShare();

  const invite = useSendMemberInvite({
    playlistId,
    frameId,
    isSharedFrame,
    // Called for both ways of inviting; isFromFriends decides only which step is logged.
    beforeCall({ isFromFriends }) {
      // A field that got the focus back from the busy card would start the next search.
      Keyboard.dismiss();
      // While this is set the Add button is disabled, and the sheet and the search results show
      // the same busy state.
      setIsLoading(true);
      logFrameMembers(membership, isFromFriends ? 'friends_add_btn' : 'invite_friend_btn');
    },
    afterCall({ success }) {
      setIsLoading(false);
      // After a failure only the busy state ends. The text and the invite mode stay, so the user
      // can try again without typing anew.
      if (!success) return;
      field.current?.removeText();
      setIsInvite(false);
      noteInvitation();
    },
  });

  // Reached by focusing the field and by typing, so both switch the mode on and log the step.
  function startSearch() {
    setIsInvite(true);
    logFrameMembers(membership, 'add_new_mmbr_input');
  }

  function changeText(text: string) {
    // An emptied field must not open the invite mode. Typing opens it even without a new focus,
    // for example after going back with the field still focused, and the mode check keeps each
    // further letter from being logged again.
    if (text && !isInviteMode) startSearch();
    setSearchText(text);
  }

  // The invite mode ends before the sheet opens, so the members list is no longer hidden behind
  // it.
  function openFriends() {
    logFrameMembers(membership, 'friends_btn');
    setIsInvite(false);
    sheet.current?.open();
  }

  // The album's message goes through its own throttle. On a frame the wording differs for the
  // owner; any other role gets the admin text, which fits because the page does not render this
  // component for plain members.
  function sayLimit() {
    if (!isSharedFrame) return sayPlaylistLimit(limit);
    const key = role === 'owner' ? 'maximumLimitOfMembersPlusOwner' : 'maximumLimitOfMembersPlusAdmin';
    toast.say(t(`sharedFrame.${key}`, { limit }));
  }

  // No room means 0 or less, so a list that is already beyond its limit also counts as full.
  return (
    <LimitGuard isMaxMember={roomOf(membership) <= 0} onPressFull={sayLimit}>
      <View style={styles.inputRow}>
        <SearchBar
          ref={field}
          placeholderTl={isInviteMode ? 'playlists.inviteBy' : 'playlists.memberAdd'}
          onChange={changeText}
          onFocus={startSearch}
        />
        <FriendsButton onPress={openFriends} />
      </View>
      <PlaylistFriendShareActionSheet
        ref={sheet}
        membership={membership}
        isLoading={isLoading}
        onPressAdd={invite}
      />
      {explains && (
        <NText
          tl={isSharedFrame ? 'sharedFrame.membersCanAssignMemories' : 'playlists.sharePlaylistInviteDesc'}
          typeScale="bodySmall"
          color="grey04"
          mh={16}
          mb={12}
        />
      )}
      {isInviteMode && (
        <SearchResult
          searchText={searchText}
          isLoading={isLoading}
          renderButton={({ sendId }) => (
            <GuardedButton
              disabled={isLoading}
              checkConnection
              throttleTime={800}
              onPress={() => invite({ ids: [sendId] })}
              style={styles.add}
            >
              <NText tl="common.add" color="white" />
            </GuardedButton>
          )}
        />
      )}
    </LimitGuard>
  );
}

const styles = StyleSheet.create({
  inputRow: { flexDirection: 'row', marginTop: 4, marginBottom: 8, paddingLeft: 16, paddingRight: 8 },
  add: {
    minHeight: 44,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: color.blue,
  },
});
