/*
 * Chooses the screen for a playlist by its type and wraps it in the state that the parts below
 * share. The selection and the dragged item each live in a `ViewState` made once per mount, so
 * both contexts keep the same value from one rendering to the next. `useCloseWhenGone` is told
 * whether the record still exists and gets the action that loads the playlists.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { GridSample } from '@/components/contentList/GridSample';
import {
  DragContext,
  emptySelection,
  SelectContext,
  type Selection,
} from '@/components/contentList/selectContext';
import { ViewState } from '@/components/contentList/viewState';
import { Rehearsal } from '@/components/Rehearsal';
import { useCloseWhenGone } from '@/components/useCloseWhenGone';
import { GET_PLAYLISTS } from '@/core/actionTypes';
import { DROPBOX, EMAIL_PLAYLIST, FAVORITE, GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCreateSelectPlaylistById } from '@/state/selectors';
import { DynamicPlaylistContent } from './DynamicPlaylistContent';
import { EmailPlaylistContent } from './EmailPlaylistContent';
import { FavoritePlaylistContent } from './FavoritePlaylistContent';
import { NormalPlaylistContent } from './NormalPlaylistContent';

/**
 * Types without an entry, and the absent type of a playlist whose record is not there, get
 * `NormalPlaylistContent` at the lookup.
 */
const screenByType = new Map<string | undefined, typeof NormalPlaylistContent>([
  [GOOGLE_PHOTOS, DynamicPlaylistContent],
  [DROPBOX, DynamicPlaylistContent],
  [FAVORITE, FavoritePlaylistContent],
  [EMAIL_PLAYLIST, EmailPlaylistContent],
]);

/** The items of one playlist; each visit has a selection of its own. */
export function PlaylistContent() {
  // Stands in for a missing route parameter, so the selector and the screen still get a number.
  const { playlistId = -1 } = useRouteParams<'PlaylistContent'>();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const type = playlist?.type;
  useCloseWhenGone(!!playlist, { type: GET_PLAYLISTS }, 'playlists.playlistNoLongerExists');
  // The initialiser function runs on mount only; a bare `new` here would build an object at each
  // rendering and throw it away.
  const [selection] = useState(() => new ViewState<Selection>(emptySelection));
  const [dragged] = useState(() => new ViewState<string | undefined>(undefined));
  // A type that arrives late can change the component, which mounts the new screen afresh and
  // drops the local state of the old one. The selection outlasts that because it is held here. The
  // key has the same effect when the route moves to another playlist.
  const Screen = screenByType.get(type) ?? NormalPlaylistContent;
  return (
    <SelectContext value={selection}>
      <DragContext value={dragged}>
        <SafeAreaViewFixed edges={['top']} style={styles.page}>
          <Screen key={playlistId} playlistId={playlistId} type={type} />
        </SafeAreaViewFixed>
      </DragContext>
    </SelectContext>
  );
}

/** Gets the screen ready while the user looks at the list of albums. */
export const PlaylistContentRehearsal = () => (
  <Rehearsal>
    <PlaylistContent />
    <GridSample />
  </Rehearsal>
);

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: color.white } });
