/*
 * Tells whether recently added photos are uploading or being prepared. The hook derives the phase
 * from the store and the component words it, so a card can read the phase once and also use it
 * elsewhere.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { RootState } from '@/state/rootState';
import { selectPlaylistTrackerId, selectPlaylistUploading } from '@/state/selectors';

export const progressText = {
  uploading: 'contents.contentUploading',
  preparing: 'playlists.playlistPreparing',
} as const;

type Progress = keyof typeof progressText | undefined;

/** What becomes of the photos that were added last. */
export function usePlaylistProgress(playlistId: number): Progress {
  // Uploading wins if both are true. The selector returns a plain string or undefined, so the card
  // renders again on a change of phase, not on each change of the upload data.
  return useSelector((state: RootState) => {
    if (selectPlaylistUploading(state)[playlistId]) return 'uploading';
    return selectPlaylistTrackerId(state)[playlistId] ? 'preparing' : undefined;
  });
}

interface PlaylistProcessingStatusProps {
  progress: Progress;
  /**
   * Whether the line stands over a picture, which makes the text white.
   */
  withBackground?: boolean;
}

export function PlaylistProcessingStatus({ progress, withBackground }: PlaylistProcessingStatusProps) {
  const largeText = useLargeText();
  if (!progress) return null;
  return (
    <LegacyTText
      tl={progressText[progress]}
      textStyle={largeText ? 'body' : 'footnote'}
      color={withBackground ? 'white' : 'grey04'}
      numberOfLines={1}
      style={styles.line}
    />
  );
}

const styles = StyleSheet.create({ line: { marginLeft: 12 } });
