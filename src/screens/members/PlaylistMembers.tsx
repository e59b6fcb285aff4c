/*
 * Builds the page from one membership object, shared by the header title, the invitation area and
 * the list. The invite mode is kept in the route's params: the invitation area switches it on and
 * off, going back ends it, and the list hides meanwhile. A newly made album is confirmed with a
 * toast on leaving.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useOnLeaving } from '@/components/useOnLeaving';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { ExitPlaylistButton } from './ExitPlaylistButton';
import { MemberList } from './MemberList';
import { MembersTitle } from './MembersTitle';
import { SearchAndInviteMember } from './SearchAndInviteMember';
import { useSteeredBack } from './shared/useSteeredBack';
import { useFollowShared } from './useFollowShared';
import { useMembership } from './useMembership';

/** The people of one shared album or frame; those who manage it invite more here. */
export function PlaylistMembers() {
  const t = useTranslate();
  const params = useRouteParams<'PlaylistMembers'>();
  const { playlistId = -1, frameId = -1, isSharedFrame = false, isInviteMode = false } = params;
  const navigation = useAppNavigation();
  const toast = useToast();
  const membership = useMembership({ isSharedFrame, playlistId, frameId });
  const { role, rows } = membership;
  // Who loses the role meanwhile is back among the members.
  const isInviting = isInviteMode && role !== 'member';

  const setIsInvite = (flag: boolean) => navigation.setParams({ isInviteMode: flag });
  // The back handler is given only while inviting, where it ends the invite mode.
  useSteeredBack(isInviting ? () => setIsInvite(false) : undefined);

  // The title is a component inside the header options, so it has to be set again whenever the
  // membership or the mode changes, or its count would be out of date.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <MembersTitle membership={membership} isInviteMode={isInviting} />,
    });
  }, [navigation, membership, isInviting]);

  useFollowShared(membership, isInviting);

  // The text depends on the rows at the time of leaving: one open invitation is enough for a
  // shared album, none makes it a standard one.
  useOnLeaving(() => {
    if (!params.isNewPlaylist) return;
    const text = t(rows.length > 0 ? 'playlists.createdAsharedAlbum' : 'playlists.createdAstandardAlbum');
    toast.say(text, { theme: 'green' });
  });

  // Frames get no exit button here, whatever the role. The list reaches the bottom edge exactly
  // when that button is absent.
  const isGuest = !isSharedFrame && role !== 'owner';
  // The key gives the invitation area a fresh state for another frame or album, so typed text is
  // not carried over.
  return (
    <View style={styles.page}>
      {role !== 'member' && (
        <SearchAndInviteMember
          key={isSharedFrame ? frameId : playlistId}
          membership={membership}
          isInviteMode={isInviteMode}
          setIsInvite={setIsInvite}
        />
      )}
      <MemberList membership={membership} hide={isInviting} reachesBottom={!isGuest} />
      <NoInternetBar stack={role !== 'owner'} />
      {isGuest && <ExitPlaylistButton playlistId={playlistId} playlistName={params.playlistName} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
