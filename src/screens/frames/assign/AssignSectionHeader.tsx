/*
 * The header of one section, with the notes that belong under it. The offer section can carry a
 * tip for users who do not own the frame, and the onboarding hint as long as it has a row to point
 * at. Either section says so when it is empty.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { AssignFramePlaylistToggleTooltip } from './AssignFramePlaylistToggleTooltip';
import type { SectionKey } from './assignSections';

/**
 * `as const` keeps the keys as literal types instead of widening them to string.
 */
const texts = {
  frame: {
    title: 'playlists.assignPlaylistToFrame.framePlaylistSection',
    empty: 'playlists.assignPlaylistToFrame.noPlaylistsAssigned',
  },
  playlist: {
    title: 'playlists.assignPlaylistToFrame.playlistSection',
    empty: 'playlists.assignPlaylistToFrame.noPlaylistsAvailable',
  },
} as const;

interface AssignSectionHeaderProps {
  section: SectionKey;
  isEmpty: boolean;
  isFrameOwner: boolean;
}

export function AssignSectionHeader({ section, isEmpty, isFrameOwner }: AssignSectionHeaderProps) {
  const isOffer = section === 'playlist';
  return (
    <View>
      <View style={styles.bar}>
        <NText tl={texts[section].title} typeScale="heading5" color="mistBlue05" accessibilityRole="header" />
      </View>
      {isOffer && !isFrameOwner && (
        <LinearGradient colors={tipGround} locations={[0, 0.9, 1]} style={styles.tip}>
          <NText tl="playlists.assignPlaylistToFrame.visibilityTip" typeScale="bodySmall" color="grey600" />
        </LinearGradient>
      )}
      {isEmpty && <NText tl={texts[section].empty} color="grey600" align="center" mv={32} />}
      {isOffer && !isEmpty && (
        <View style={styles.overFirstSwitch}>
          <AssignFramePlaylistToggleTooltip />
        </View>
      )}
    </View>
  );
}

/**
 * One colour for each of the three locations: solid white down to 90 percent of the height, then a
 * fade. The last one is white with no opacity, so the fade stays white.
 */
const tipGround = ['#FFFFFFFF', '#FFFFFFFF', '#FFFFFF00'] as const;

/**
 * `overFirstSwitch` is out of the layout and takes no room. Its thin strip lies on the header's
 * lower right edge, just above the switch of the first row, and serves as the hint's anchor.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: color.mistBlue01 },
  tip: { paddingHorizontal: 16, paddingVertical: 10 },
  overFirstSwitch: { position: 'absolute', right: 12, bottom: 0, width: 60, height: 1 },
});
