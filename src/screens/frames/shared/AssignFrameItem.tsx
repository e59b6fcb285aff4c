/*
 * Shows one frame as a row and decides from ownership what stands beside it. Owning either the
 * frame or the album is enough for a switch; otherwise a button opens the explanation. The row
 * keeps no state of its own and hands the callbacks and the choice through to `AssignSwitch`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { getUserFrameRole, selectFrame, selectPlaylist } from '@/state/selectors';
import { type Assignment, AssignSwitch } from './AssignSwitch';
import { FrameInfo } from './FrameInfo';

function OwnershipInfoButton() {
  const t = useTranslate();
  const { push } = useAppNavigation();
  return (
    <GuardedButton
      accessibilityLabel={t('common.learnMore')}
      hitSlop={100}
      onPress={() => push('PlaylistOwnershipDialog')}
      style={styles.info}
    >
      <LumoraIcon name="information-circle" size={30} color="blue700" />
    </GuardedButton>
  );
}

interface AssignFrameItemProps {
  /** The frame. */
  id: number;
  /**
   * `NEW_PLAYLIST` for an album still to be created.
   */
  playlistId: number;
  /** For an existing album; the change has been sent already. */
  onToggleSwitch?: ((assignment: Assignment) => void) | undefined;
  /** The choice for an album that does not exist yet. */
  isChosen?: boolean | undefined;
  onChoose?: ((frameId: number, value: boolean) => void) | undefined;
}

/** A frame and whether it plays the album; neither being the user's, there is only an explanation. */
export const AssignFrameItem = memo(function AssignFrameItem(props: AssignFrameItemProps) {
  // `change` gathers the callbacks and `isChosen`, which this component doesn't use itself.
  const { id, playlistId, ...change } = props;
  // The selector returns a boolean, so other changes to the frame's record don't render this row
  // again.
  const isOwnFrame = useSelector((state: RootState) => getUserFrameRole(selectFrame(state)[id]) === 'owner');
  const isOwnPlaylist = useSelector((state: RootState) => {
    const sharing = selectPlaylist(state)[playlistId]?.sharing;
    // An album without sharing data counts as the user's own. That includes one missing from the
    // store, so a new album gets its switch. With sharing data, only an explicit `is_owner` of
    // true will do.
    return !sharing || sharing.is_owner === true;
  });
  return (
    <View style={styles.row}>
      <FrameInfo id={id} />
      {isOwnFrame || isOwnPlaylist ? (
        <AssignSwitch id={id} playlistId={playlistId} {...change} />
      ) : (
        <OwnershipInfoButton />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  info: { marginRight: 10 },
});
