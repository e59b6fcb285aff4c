/*
 * Lists those who see an album through a frame, below a heading with an information button. Who
 * they are is worked out from the stored members of both the frame and the album, and each row's
 * more button opens an action sheet for that person. Nothing is drawn if shared frames are
 * switched off or nobody is left to list.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useAppNavigation } from '@/navigation/navigation';
import {
  selectFrameMember,
  selectIsSharedFrameEnabled,
  selectPlaylistMember,
  selectUserProfileId,
} from '@/state/selectors';
import { frameViewers } from './frameViewers';
import { InformationButton } from './InformationButton';
import { BaseItem } from './shared/BaseItem';
import { MoreButton } from './shared/MoreButton';

/** The people who see the user's album on a shared frame without being members of it. */
export function PlaylistViewers({ frameId, playlistId }: { frameId: number; playlistId: number }) {
  const navigation = useAppNavigation();
  // Either list may be missing. Without the frame's there are no viewers; without the album's
  // nobody is ruled out as its member or invitee.
  const viewers = frameViewers(
    useSelector(selectFrameMember)[frameId],
    useSelector(selectPlaylistMember)[playlistId],
    useSelector(selectUserProfileId),
  );
  // The selector hook has to stay left of the ||. On the right it would be skipped when the list
  // is empty, and the number of hooks would change between renders.
  if (!useSelector(selectIsSharedFrameEnabled) || viewers.length === 0) return null;
  return (
    <>
      <View style={styles.title}>
        <LegacyTText
          role="heading"
          tl="sharedFrame.viewersFromThisFrame"
          textStyle="subhead"
          color="mistBlue05"
          style={styles.text}
        />
        <InformationButton hitSlop={25} onPress={() => navigation.returnTo('PlaylistMemberViewerDialog')} />
      </View>
      {viewers.map(({ username, email, fullName, avatar }) => (
        <BaseItem
          key={username || email}
          name={fullName}
          avatar={avatar}
          nameNumberOfLines={1}
          actionComponent={
            <MoreButton
              name={fullName}
              onPress={() =>
                navigation.navigate('PlaylistViewerActionSheet', { username, frameId, playlistId })
              }
            />
          }
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingHorizontal: 16 },
  text: { flexShrink: 1 },
});
