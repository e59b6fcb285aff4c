/*
 * Two sections of playlists, those on the frame and those on offer, are flattened into one list of
 * headers and rows. The playlists are requested on opening, when the frame changes and once more
 * on leaving. If the onboarding hint is due and many playlists come first, the list opens further
 * down, so that the switch the hint points at is in view.
 */
import { useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import { selectUserToken } from '@/state/selectors';
import { isAssignHintDue } from '../shared/AssignFrameHint';
import type { Assignment } from '../shared/AssignSwitch';
import { AssignSectionHeader } from './AssignSectionHeader';
import { itemHeight, PlaylistAssignItem, SharedFramePlaylistAssignItem } from './assignItems';
import type { SectionKey, Sections } from './assignSections';

/** With more rows than this above it, the first switch on offer lies below the window. */
const ROWS_IN_VIEW = 6;

/** A playlist, or without one the header of its section. */
interface Line {
  section: SectionKey;
  playlistId?: number;
}

/**
 * The ids 4 and 7 give three lines: header, 4, 7. An empty section still gets its header, which
 * then carries the note that there is nothing in it.
 */
const linesOf = (section: SectionKey, ids: number[]): Line[] => [
  { section },
  ...ids.map(playlistId => ({ section, playlistId })),
];

const readPlaylists = (framePk: number): Action => ({
  type: types.GET_SHARED_FRAME_PLAYLISTS,
  payload: { framePk },
});

interface AssignListProps {
  frameId: number;
  sections: Sections;
  isFrameOwner: boolean;
  onToggleSwitch: (assignment: Assignment) => void;
}

/** The playlists on a frame, and under them those that could be. */
export function AssignList({ frameId, sections, isFrameOwner, onToggleSwitch }: AssignListProps) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const { bottom } = useSafeAreaInsets();
  const [refreshControl] = useDispatchRefreshControl(readPlaylists(frameId));
  // The clean-up reads the token at the moment of leaving, not from an earlier render, so no
  // request goes out once the user is signed out.
  useEffect(() => {
    dispatch(readPlaylists(frameId));
    return () => {
      if (selectUserToken(getState())) dispatch(readPlaylists(frameId));
    };
  }, [dispatch, getState, frameId]);

  const lines = useMemo(
    () => [...linesOf('frame', sections.frame), ...linesOf('playlist', sections.playlist)],
    [sections],
  );
  const onFrame = sections.frame.length;
  const [firstLine] = useState(
    isAssignHintDue('activeOnboardingTodoToggle') && onFrame > ROWS_IN_VIEW ? onFrame - 2 : undefined,
  );

  function renderLine({ section, playlistId }: Line) {
    if (playlistId === undefined) {
      return (
        <AssignSectionHeader
          section={section}
          isEmpty={sections[section].length === 0}
          isFrameOwner={isFrameOwner}
        />
      );
    }
    const Item = section === 'frame' ? SharedFramePlaylistAssignItem : PlaylistAssignItem;
    return <Item frameId={frameId} playlistId={playlistId} onToggleSwitch={onToggleSwitch} />;
  }
  // A header's key is its section name and a row's key is its playlist id, so a playlist may stand
  // in only one section at a time. When set, `firstLine` is at least 5, so the truth test never
  // mistakes a first line of 0 for none.
  return (
    <FlatList
      data={lines}
      renderItem={({ item }) => renderLine(item)}
      keyExtractor={({ section, playlistId }) => String(playlistId ?? section)}
      // Headers grow with their notes, so the lines are measured unless the list has to open far down.
      {...(firstLine && { initialScrollIndex: firstLine, getItemLayout: evenLines })}
      refreshControl={refreshControl}
      contentContainerStyle={{ paddingBottom: bottom }}
      style={styles.screen}
    />
  );
}

const evenLines = (_lines: unknown, index: number) => ({
  index,
  length: itemHeight,
  offset: index * itemHeight,
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
