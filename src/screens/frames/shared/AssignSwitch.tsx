import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import {
  selectEmailPlaylistId,
  selectFrame,
  selectFramePlaylistIds,
  selectIsConnected,
  selectPlaylistFrame,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AssignmentSwitch } from './AssignmentSwitch';

/** Stands for an album that does not exist yet. */
export const NEW_PLAYLIST = -1;

export interface Assignment {
  value: boolean;
  frameId: number;
  playlistId: number;
}

export interface PairProps {
  /** The frame. */
  id: number;
  playlistId: number;
  /** In a list of albums, the album's name; without it the switch goes by that of the frame. */
  label?: string;
  onToggleSwitch?: ((assignment: Assignment) => void) | undefined;
}

function useSwitchNames(frameId: number) {
  const label = useSelector((state: RootState) => selectFrame(state)[frameId]?.name);
  return { label, testID: `assign-${frameId}` };
}

/** Stands where the state says, changes it at once and goes back if the service refuses. */
function StoredSwitch(props: PairProps & { isAssigned: boolean }) {
  const { id, playlistId, label, onToggleSwitch, isAssigned } = props;
  const dispatch = useAppDispatch();
  const isConnected = useSelector(selectIsConnected);
  const isEmailPlaylist = useSelector(selectEmailPlaylistId) === playlistId;
  const names = useSwitchNames(id);

  function assign(value: boolean) {
    // Turned there and back before it was reported.
    if (value === isAssigned) return;
    onToggleSwitch?.({ value, frameId: id, playlistId });
    if (isEmailPlaylist) {
      analytics.logEvent(value ? 'emailed_photos_assign_frame' : 'emailed_photos_unassign_frame');
    }
    analytics.logEvent(value ? 'add_playlist_to_frame' : 'remove_playlist_from_frame');
    dispatch({
      type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT,
      key: `assignSwitch${id}${playlistId}`,
      payload: { frameIds: [id], playlistIds: [playlistId], operation: value ? 'add' : 'remove' },
    });
  }
  return (
    <AssignmentSwitch
      {...names}
      label={label ?? names.label}
      withEye
      value={isAssigned}
      disabled={!isConnected}
      onValueChange={assign}
      style={styles.switch}
    />
  );
}

function PlaylistFrameSwitch(props: PairProps) {
  const { id, playlistId } = props;
  const isAssigned = useSelector((state: RootState) => !!selectPlaylistFrame(state)[playlistId]?.[id]);
  return <StoredSwitch {...props} isAssigned={isAssigned} />;
}

/** The same pair, read from the frame's own list of albums. */
export function InvertedAssignSwitch(props: PairProps) {
  const { id, playlistId } = props;
  const isAssigned = useSelector(
    (state: RootState) => !!selectFramePlaylistIds(state)[id]?.includes(playlistId),
  );
  return <StoredSwitch {...props} isAssigned={isAssigned} />;
}

interface NewPlaylistSwitchProps {
  id: number;
  isChosen?: boolean | undefined;
  onChoose?: ((frameId: number, value: boolean) => void) | undefined;
}

function NewPlaylistSwitch({ id, isChosen = false, onChoose }: NewPlaylistSwitchProps) {
  const names = useSwitchNames(id);
  return (
    <AssignmentSwitch
      {...names}
      withEye
      // The user may go on before the thumb has arrived.
      isImmediate
      value={isChosen}
      onValueChange={value => onChoose?.(id, value)}
      style={styles.switch}
    />
  );
}

/** Whether a frame plays an album; for an album that does not exist yet it only reports the choice. */
export const AssignSwitch = memo(function AssignSwitch(props: PairProps & NewPlaylistSwitchProps) {
  const { isChosen, onChoose, ...pair } = props;
  return props.playlistId === NEW_PLAYLIST ? (
    <NewPlaylistSwitch id={props.id} isChosen={isChosen} onChoose={onChoose} />
  ) : (
    <PlaylistFrameSwitch {...pair} />
  );
});

const styles = StyleSheet.create({ switch: { marginRight: 10 } });
