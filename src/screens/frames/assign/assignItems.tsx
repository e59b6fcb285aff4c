/*
 * Draws one playlist row of the assign lists, in three variants built on a common AssignRow. Each
 * variant looks up its playlist, either among the user's own by id or through playlistOnFrame, and
 * may add a line under the title. AssignRow then lays out thumbnail, title and switch, and the
 * switch reports back through onToggleSwitch. The variants are memoized, so a render of the list
 * alone does not redraw a row whose props are unchanged; callers should therefore pass a stable
 * onToggleSwitch where they can.
 */
import { type ComponentType, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { FAVORITE, GOOGLE_PHOTOS, UNSHARED } from '@/core/playlists/playlistConstants';
import type { Playlist } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { PlaylistContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { PlaylistMiniThumbnail } from '@/screens/playlists/shared/PlaylistMiniThumbnail';
import { PlaylistTypeLabel } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { emptyPlaceholderIcons } from '@/screens/playlists/shared/playlistKinds';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import type { RootState } from '@/state/rootState';
import { selectUserProfileId, useCreateSelectPlaylistById } from '@/state/selectors';
import { kindOnFrame, playlistOnFrame, titleOnFrame } from '../playlistOnFrame';
import { type Assignment, AssignSwitch, InvertedAssignSwitch, type PairProps } from '../shared/AssignSwitch';

/**
 * Used as a minimum in the row style, not a fixed height: taller content makes a row grow beyond
 * it.
 */
export const itemHeight = 96;

interface AssignItemProps {
  frameId: number;
  playlistId: number;
  onToggleSwitch?: ((assignment: Assignment) => void) | undefined;
}

interface AssignRowProps extends AssignItemProps {
  playlist: Playlist | undefined;
  /**
   * InvertedAssignSwitch unless a variant passes another. It gets the frame's id as id.
   */
  Switch?: ComponentType<PairProps>;
  /** Under the title. */
  children?: ReactNode;
}

function AssignRow(props: AssignRowProps) {
  const { frameId, playlistId, playlist, onToggleSwitch, Switch = InvertedAssignSwitch, children } = props;
  const t = useTranslate();
  const relayedUrl = useRelayedUrl();
  const kind = kindOnFrame(playlist);
  // Has to stay below the hooks, which must run in the same order whether or not there is a
  // playlist. An unshared playlist leaves no row at all.
  if (!playlist || kind === UNSHARED) return null;
  // Favorites get a translated name in place of titleOnFrame's. The result is also the switch's
  // label, so both read the same.
  const title = kind === FAVORITE ? t('playlists.favorites') : titleOnFrame(t, playlist);
  return (
    <View testID="assignRow" style={styles.row}>
      <PlaylistMiniThumbnail
        playlistId={playlistId}
        iconName={emptyPlaceholderIcons[kind ?? ''] ?? 'playlist'}
        createUrlParameter={kind === GOOGLE_PHOTOS || kind === FAVORITE ? relayedUrl : undefined}
      />
      <View style={styles.texts}>
        <NText text={title} numberOfLines={1} />
        {children}
      </View>
      <Switch id={frameId} playlistId={playlistId} label={title} onToggleSwitch={onToggleSwitch} />
    </View>
  );
}

/**
 * useSelector compares results by reference, so playlistOnFrame has to return the same object for
 * unchanged state, or each store update would redraw the row.
 */
const useFramePlaylist = ({ frameId, playlistId }: AssignItemProps) =>
  useSelector((state: RootState) => playlistOnFrame(state, frameId, playlistId));

/** One of the user's playlists. */
export const PlaylistAssignItem = memo(function PlaylistAssignItem(props: AssignItemProps) {
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId: props.playlistId }));
  return <AssignRow {...props} playlist={playlist} />;
});

/** A playlist of a shared frame, with the name of its owner when that is somebody else. */
export const SharedFramePlaylistAssignItem = memo(function SharedFramePlaylistAssignItem(
  props: AssignItemProps,
) {
  const playlist = useFramePlaylist(props);
  const owner = playlist?.sharing?.owner;
  // The playlist's own userProfileId comes first, the sharing record's owner second. For user 5, a
  // playlist without userProfileId whose sharing owner is 9 is not their own, so the owner's name
  // appears if one is known.
  const isOwn = useSelector(selectUserProfileId) === (playlist?.userProfileId ?? owner?.userProfileId);
  const ownerName = playlist?.friendName ?? owner?.friendName;
  return (
    <AssignRow {...props} playlist={playlist}>
      {!isOwn && !!ownerName && (
        <NText text={ownerName} typeScale="bodySmall" color="mistBlue05" numberOfLines={1} />
      )}
    </AssignRow>
  );
});

/** For an account without shared frames: the playlist with its counters. */
export const FramePlaylistAssignItem = memo(function FramePlaylistAssignItem(props: AssignItemProps) {
  // The one variant that replaces the default switch. The type label joins the counters only for
  // Google Photos playlists.
  const playlist = useFramePlaylist(props);
  return (
    <AssignRow {...props} playlist={playlist} Switch={AssignSwitch}>
      <View style={styles.counters}>
        <PlaylistContentCount id={props.playlistId} withSeparator />
        {kindOnFrame(playlist) === GOOGLE_PHOTOS && <PlaylistTypeLabel type="googlePhotos" />}
      </View>
    </AssignRow>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: itemHeight,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.mistBlue03,
  },
  texts: { flex: 1, gap: 2, paddingHorizontal: 16 },
  counters: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
