/*
 * Fills the Frames tab according to the state of the list: a spinner while loading, the card for
 * the current entry when filled, or EmptyFrame laid over the scroll view when empty. The data
 * hooks run in the component that holds all three, so they do not depend on which one shows.
 * Pulling down uses what useFrameLists returns.
 */
import { type ComponentType, memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Spinner } from '@/kit/display/Spinner';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import {
  FrameEntryKind,
  selectCurrentFrameKind,
  selectFrameListState,
  selectIsSharedFrameEnabled,
} from '@/state/selectors';
import { FrameGift } from '../cards/FrameGift';
import { FrameGiftContributor } from '../cards/FrameGiftContributor';
import { FrameGiftInvite } from '../cards/FrameGiftInvite';
import { FrameInvite } from '../cards/FrameInvite';
import { FrameShareButton } from '../cards/FrameShareButton';
import { UnsharedFrame } from '../cards/UnsharedFrame';
import { FrameControl } from '../controls/FrameControl';
import { InfoLabel } from '../controls/InfoLabel';
import { Frame } from '../picture/Frame';
import { EmptyFrame } from './EmptyFrame';
import {
  useAllFramePlaylists,
  useEntryDetails,
  useFrameLists,
  useMissingEntryCorrection,
} from './frameTabData';

/**
 * The share button depends on a setting; the picture, label and controls do not.
 */
function PairedFrame() {
  const isSharingOffered = useSelector(selectIsSharedFrameEnabled);
  return (
    <>
      {isSharingOffered && <FrameShareButton />}
      <Frame />
      <InfoLabel />
      <FrameControl />
    </>
  );
}

/**
 * The Record type demands a card for each kind, so a kind added to FrameEntryKind does not compile
 * until it has one here.
 */
const cards: Record<FrameEntryKind, ComponentType> = {
  [FrameEntryKind.frameInvite]: FrameInvite,
  [FrameEntryKind.unsharedFrame]: UnsharedFrame,
  [FrameEntryKind.gift]: FrameGift,
  [FrameEntryKind.giftInvite]: FrameGiftInvite,
  [FrameEntryKind.contributedGift]: FrameGiftContributor,
  [FrameEntryKind.frame]: PairedFrame,
};

/** The body of the tab: the card for the kind of the current entry. */
export const CurrentFrameDisplay = memo(function CurrentFrameDisplay() {
  const refresh = useFrameLists();
  useAllFramePlaylists();
  useEntryDetails();
  useMissingEntryCorrection();
  const listState = useSelector(selectFrameListState);
  // The components come from a constant table, so moving between two entries of the same kind
  // keeps the card mounted along with its local state. Cards must therefore follow the current
  // entry themselves.
  const Card = cards[useSelector(selectCurrentFrameKind)];
  // EmptyFrame is a sibling of the scroll view, not its content. Its outer views let touches
  // through, so the list can still be pulled to refresh when it is empty.
  return (
    <View style={styles.body}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl {...refresh} />}
        contentContainerStyle={styles.content}
      >
        {listState === 'loading' && <Spinner />}
        {listState === 'filled' && <Card />}
        <View style={styles.underPlusButton} />
      </ScrollView>
      {listState === 'empty' && <EmptyFrame />}
    </View>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 8 },
  // The last control can be scrolled clear of the floating buttons.
  underPlusButton: { height: 80 },
});
