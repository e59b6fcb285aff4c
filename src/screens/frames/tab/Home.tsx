/*
 * Lays out the Frames tab from top to bottom: header, current entry and, if the store asks for it,
 * the plus button. While the tab has focus it also reports unseen frame invitations as seen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual, useSelector } from 'react-redux';
import { seenFramesTab } from '@/core/notifications/badgeDocuments';
import { color } from '@/kit/theme/colorPalette';
import { markSeen } from '@/platform/graphqlClient';
import type { RootState } from '@/state/rootState';
import { selectIsShowFramePlusButton } from '@/state/selectors';
import { AddFrame } from './AddFrame';
import { CurrentFrameDisplay } from './CurrentFrameDisplay';
import { FramesHeader } from './FramesHeader';

/** New invitations count as seen once the tab is in front. */
function useInvitationsSeen() {
  const isFocused = useIsFocused();
  // With shallowEqual a new list of the same items keeps the old reference, so the effect below
  // does not report them a second time.
  const unseen = useSelector((state: RootState) => state.badges.unseenFrameInvite, shallowEqual);
  useEffect(() => {
    // An invitation that arrives while the tab is open changes the list and runs this again; a
    // missing or empty list sends nothing.
    if (isFocused && unseen?.length) markSeen(seenFramesTab(unseen));
  }, [isFocused, unseen]);
}

/** The Frames tab: one entry of the user's frame list at a time. */
export function Home() {
  useInvitationsSeen();
  const { top } = useSafeAreaInsets();
  const hasPlusButton = useSelector(selectIsShowFramePlusButton);
  return (
    <View testID="framesTab" style={[styles.screen, { paddingTop: top }]}>
      <FramesHeader />
      <CurrentFrameDisplay />
      {hasPlusButton && <AddFrame />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
