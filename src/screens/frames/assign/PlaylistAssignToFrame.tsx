/*
 * The screen of one playlist: its name and covers on top, and below them the frames with a switch
 * each. When a switch reports, the frame's playlists are read from the store, `onlyPlaylistAfter`
 * works out whether one alone will remain, and the result goes to `playLater` for that frame.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { LabelHeader } from '@/components/headers/LabelHeader';
import { Image } from '@/components/image/Image';
import { NoInternetBar } from '@/components/NoInternetBar';
import { NText } from '@/components/text/NText';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { PlaylistContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import type { RootState } from '@/state/rootState';
import { selectFramePlaylistIds, selectPlaylist, selectPlaylistThumbnail } from '@/state/selectors';
import { AssignFrameList } from '../shared/AssignFrameList';
import { type Assignment, NEW_PLAYLIST } from '../shared/AssignSwitch';
import { useChosenFrames } from '../shared/useChosenFrames';
import { onlyPlaylistAfter } from './assignSections';
import { usePlayLater } from './usePlayLater';

/** Beside the covers and between them. */
const MARGINS = 48;

function PlaylistThumbnails({ id }: { id: number }) {
  const relayedUrl = useRelayedUrl();
  // Three covers fill the width exactly. The 48 is the row's margin of 12 on both sides plus a
  // padding of 4 on both sides of three covers; a window of 390 gives covers of 114. Change those
  // styles and MARGINS has to follow.
  const side = (useWindowDimensions().width - MARGINS) / 3;
  // A playlist without thumbnails leaves the row empty. Covers that lack a url are skipped, and
  // the url of the others is also their key.
  const covers = useSelector((state: RootState) => selectPlaylistThumbnail(state)[id]) ?? [];
  return (
    <View style={styles.covers}>
      {covers.map(
        ({ url, orientation }) =>
          !!url && (
            <View key={url} style={styles.third}>
              <Image
                source={{ uri: relayedUrl(url) }}
                width={side}
                height={side}
                orientation={orientation}
                style={styles.cover}
              />
            </View>
          ),
      )}
    </View>
  );
}

function AssignPlaylistToFrame({ playlistId }: { playlistId: number }) {
  const { getState } = useStore<RootState>();
  const playLater = usePlayLater();
  const chosen = useChosenFrames();
  // The switch reports before it changes the state.
  function onToggleSwitch({ frameId, value }: Assignment) {
    // Read from the store at the time of the report, as a value from the last render could be out
    // of date. A frame without an entry counts as having no playlists.
    const before = selectFramePlaylistIds(getState())[frameId] ?? [];
    // `before` does not contain the change yet, so the new value is passed along. With playlist 2
    // and `before` [1, 2], switching off gives 1; with `before` empty, switching on gives 2.
    // Undefined is passed on as well, when none or several remain.
    playLater(frameId, onlyPlaylistAfter(before, playlistId, value));
  }
  return (
    <View style={styles.frames}>
      <AssignFrameList playlistId={playlistId} chosen={chosen} onToggleSwitch={onToggleSwitch} />
    </View>
  );
}

/** On which frames one playlist plays; each switch acts at once. */
export function PlaylistAssignToFrame() {
  // `||` lets an id of 0 fall back just as a missing one does, so everything below can rely on a
  // number.
  const playlistId = useRouteParams<'PlaylistAssignToFrame'>().playlistId || NEW_PLAYLIST;
  // A playlist that the store does not hold gives an undefined name, not an error.
  const name = useSelector((state: RootState) => selectPlaylist(state)[playlistId]?.name);
  const title = (
    <>
      <NText text={name} typeScale="heading4" numberOfLines={1} accessibilityRole="header" />
      <PlaylistContentCount id={playlistId} iconSize={14} withSeparator />
    </>
  );
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.screen}>
      <LabelHeader backButtonEnabled center={title} centerContainerStyle={styles.title} />
      <PlaylistThumbnails id={playlistId} />
      <AssignPlaylistToFrame playlistId={playlistId} />
      <NoInternetBar />
    </SafeAreaViewFixed>
  );
}

/**
 * The covers stand in a single row that cuts off what goes beyond its width, so a fourth cover
 * would not be seen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  title: { flex: 1, paddingLeft: 0, paddingVertical: 8 },
  covers: { flexDirection: 'row', overflow: 'hidden', marginHorizontal: 12, marginBottom: 12 },
  third: { padding: 4 },
  cover: { borderRadius: 8, backgroundColor: color.mistBlue01 },
  frames: {
    flex: 1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.mistBlue03,
    backgroundColor: color.mistBlue01,
  },
});
