/*
 * Lists the user's frames with one album's assignment on each row. It serves two cases: for an
 * existing album the rows work on the store and report through `onToggleSwitch`, while for a new
 * one they read and change the parent's `chosen`. Unless the caller brings a header, a title that
 * depends on the onboarding state stands on top.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { selectFrameIds, selectIsMobileOnboardingEnabled } from '@/state/selectors';
import { AssignFrameItem } from './AssignFrameItem';
import { type Assignment, NEW_PLAYLIST } from './AssignSwitch';
import type { ChosenFrames } from './useChosenFrames';

/** What to do here; beginners are told more. */
function AssignTitle() {
  const hasFrames = useSelector(selectFrameIds).length > 0;
  const isOnboarding = useSelector(selectIsMobileOnboardingEnabled);
  // Without frames there is nothing to assign, so the title goes; during onboarding it stays, with
  // the tip for people who have no frame.
  if (!hasFrames && !isOnboarding) return null;
  return (
    <View style={styles.title}>
      <NText tl="playlists.assignToFrame" typeScale={isOnboarding ? 'heading3' : 'body'} align="center" />
      {isOnboarding && (
        <NText
          tl={hasFrames ? 'playlists.playlistAssignTips' : 'playlists.playlistAssignTipsNFO'}
          typeScale="bodySmall"
          color="grey700"
          align="center"
        />
      )}
    </View>
  );
}

interface AssignFrameListProps {
  /**
   * Left out for a new album, in which case `chosen` has to be given for the switches to have any
   * effect.
   */
  playlistId?: number;
  /** The choice for an album that does not exist yet. */
  chosen?: ChosenFrames;
  onToggleSwitch?: (assignment: Assignment) => void;
  /**
   * Replaces the title and its tips altogether.
   */
  header?: ReactElement;
  /** Room for a button over the list. */
  footerHeight?: number;
}

/** The user's frames, each with a switch for one album. */
export function AssignFrameList(props: AssignFrameListProps) {
  const { playlistId = NEW_PLAYLIST, chosen, onToggleSwitch, header, footerHeight = 40 } = props;
  const { bottom } = useSafeAreaInsets();
  const frameIds = useSelector(selectFrameIds);
  // A choice changes `chosen.frameIds` but not `data`, and `FlatList` renders its rows again only
  // when its props change; `extraData` makes the choice visible. The bottom padding adds the safe
  // area: 40 and an inset of 34 give 74.
  return (
    <FlatList
      data={frameIds}
      extraData={chosen?.frameIds}
      keyExtractor={String}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header ?? AssignTitle}
      renderItem={({ item }) => (
        <AssignFrameItem
          id={item}
          playlistId={playlistId}
          isChosen={chosen?.frameIds.includes(item)}
          onChoose={chosen?.choose}
          onToggleSwitch={onToggleSwitch}
        />
      )}
      contentContainerStyle={{ paddingBottom: footerHeight + bottom }}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  title: { padding: 16, gap: 8 },
});
