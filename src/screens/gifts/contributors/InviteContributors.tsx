/*
 * Offers two ways to invite to a gift: a search field for an address or a friend's user name, and
 * a sheet where several friends are ticked. Both end in the same invite function, whose hooks
 * before and after the call check the input, show the loading state and tidy up. The parent owns
 * the invite mode and the remaining room; the typed text and the loading state live here and are
 * shared by the sheet and the search result.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import * as types from '@/core/actionTypes';
import { GIFT_MAX_MEMBER_LIMIT } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { FriendsButton } from '@/screens/members/shared/FriendsButton';
import { FriendsSheet, type FriendsSheetHandle } from '@/screens/members/shared/FriendsSheet';
import { LimitGuard } from '@/screens/members/shared/LimitGuard';
import { ListHeaderShadowContainer } from '@/screens/members/shared/ListHeaderShadowContainer';
import { SearchBar } from '@/screens/members/shared/SearchBar';
import { SearchResult } from '@/screens/members/shared/SearchResult';
import { useContributorDispatchRefreshControl } from '@/screens/members/shared/useContributorDispatchRefreshControl';
import { useThrottleToastMaxMemberShare } from '@/screens/members/shared/useThrottleToastMaxMemberShare';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectGiftSharableFriends } from '@/state/selectors';
import { GiftFriendsBar } from './GiftFriendsBar';
import { useSendGiftContributorInvite } from './useSendGiftContributorInvite';

interface InviteContributorsProps {
  giftId: number;
  /** How many more people may be invited. */
  room: number;
  /**
   * The offset of the contributor list, which the bar's shadow container receives outside invite
   * mode.
   */
  scroll: SharedValue<number>;
  isInviteMode: boolean;
  setIsInvite: (flag: boolean) => void;
}

/** Invites somebody by a typed address or a friend's user name, or several friends at once. */
export function InviteContributors({
  giftId,
  room,
  scroll,
  isInviteMode,
  setIsInvite,
}: InviteContributorsProps) {
  const t = useTranslate();
  const toast = useToast();
  // sharableFriends fills the sheet, while friendById is used to check typed names.
  const { sharableFriends, friendById } = useSelector(useCreateSelectGiftSharableFriends(giftId));
  const [searchText, setSearchText] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const field = useRef<FormKitTextInputHandle>(null);
  const sheet = useRef<FriendsSheetHandle>(null);
  const toastLimit = useThrottleToastMaxMemberShare();
  const sayLimit = () => toastLimit(GIFT_MAX_MEMBER_LIMIT);

  // One refresh loads contributors and friends together; it serves the sheet's refresh control and
  // the first load below.
  const [refreshControl, refresh] = useContributorDispatchRefreshControl([
    { type: types.GET_GIFT_CONTRIBUTORS, payload: { giftId } },
    { type: types.GET_FRIENDS },
  ]);
  // The effect event lets the effect call the current refresh without listing it as a dependency,
  // so the load runs on mount and not again when refresh changes.
  const load = useEffectEvent(refresh);
  useEffect(() => load(), []);

  const invite = useSendGiftContributorInvite({
    giftId,
    // Only the first id is looked at, which is enough because a typed invitation has just one. An
    // empty list falls back to an empty string.
    beforeCall({ ids: [id = ''], isEmail, isFromFriends }) {
      // Addresses and ticked friends skip the lookup. A typed "ann" has isEmail false and no
      // isFromFriends, so it must be found in friendById; otherwise a toast says so and the
      // loading state is never touched.
      const isTypedName = !isEmail && !isFromFriends;
      if (isTypedName && !friendById[id]) {
        toast.fail(t('common.usernameNotInFriendList'));
        return false;
      }
      // A field that got the focus back from the busy card would start the next search.
      Keyboard.dismiss();
      // Turns loading on for an address or ticked friends and leaves it off for a typed user name.
      setIsLoading(!isTypedName);
      return true;
    },
    // Loading ends on either outcome. After a failure the text and the invite mode stay, so the
    // user can correct the entry or try again; only success empties the field and brings the
    // contributor list back.
    afterCall({ success }) {
      setIsLoading(false);
      if (!success) return;
      field.current?.removeText();
      setIsInvite(false);
    },
  });

  function changeText(text: string) {
    // Empty text must not open the mode: emptying the field, as is done after a sent invitation,
    // would otherwise bring it straight back.
    if (text && !isInviteMode) setIsInvite(true);
    setSearchText(text);
  }
  // Ends invite mode first, so the search result is gone and the contributor list is back behind
  // the sheet.
  function openFriends() {
    setIsInvite(false);
    sheet.current?.open();
  }

  // A room of 0 or less counts as full, and the infinite room of an unloaded list never does. In
  // invite mode the bar gets no scroll value, as the list it belongs to is hidden. The search
  // result exists only in that mode, but searchText is held here and outlives it. For ticked
  // friends, close is passed along as resolve, so the sheet isn't closed by the press itself.
  return (
    <LimitGuard isMaxMember={room <= 0} onPressFull={sayLimit}>
      <ListHeaderShadowContainer scroll={isInviteMode ? undefined : scroll} style={styles.bar}>
        <SearchBar
          ref={field}
          placeholderTl={isInviteMode ? 'gifting.emailOrUsername' : 'gifting.inviteContributor'}
          onChange={changeText}
          onFocus={() => setIsInvite(true)}
        />
        <FriendsButton onPress={openFriends} />
      </ListHeaderShadowContainer>
      <FriendsSheet
        ref={sheet}
        Bar={GiftFriendsBar}
        friends={sharableFriends.map(({ username, fullName, avatar }) => ({
          id: username,
          name: fullName,
          subText: username,
          avatar,
        }))}
        room={room}
        isLoading={isLoading}
        refreshControl={refreshControl}
        onAdd={(ids, close) => invite({ ids, isFromFriends: true, resolve: close })}
        onFull={sayLimit}
      />
      {isInviteMode && (
        <SearchResult
          searchText={searchText}
          isLoading={isLoading}
          isButtonBelow
          renderButton={({ sendId, isEmail }) => (
            <PrimaryButton
              tl="common.invite"
              disabled={isLoading}
              checkConnection
              onPress={() => invite({ ids: [sendId], isEmail })}
              style={styles.invite}
            />
          )}
        />
      )}
    </LimitGuard>
  );
}

/**
 * The right padding is half the left one, 8 against 16, on the side where the friends button
 * stands.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: 4, paddingBottom: 8, paddingLeft: 16, paddingRight: 8 },
  invite: { marginTop: 12, marginHorizontal: 12 },
});
