/*
 * Draws one piece of music as a radio row, with a check mark and a buffering spinner if it is
 * selected. The parent hands the same shared value to all rows, and just the selected one mounts a
 * spinner for it, so buffering shows in a single place.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ActionButton } from '@/components/buttons/ActionButton';
import { NText } from '@/components/text/NText';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { MusicTrack } from '@/state/playlists/castMusic';
import { optionStyles } from '../options/optionStyles';

interface MusicItemProps {
  track: MusicTrack;
  isSelected: boolean;
  /** 1 while the excerpt buffers. */
  loadingOpacity: SharedValue<number>;
  onSelect: (track: MusicTrack) => void;
}

/**
 * With a stable track and onSelect, a new choice renders again only the rows whose isSelected has
 * changed.
 */
export const MusicItem = memo(function MusicItem({
  track,
  isSelected,
  loadingOpacity,
  onSelect,
}: MusicItemProps) {
  // Follows the shared value without a React render. The hook runs in unselected rows too, since
  // hooks may not depend on a condition.
  const loading = useAnimatedStyle(() => ({ opacity: loadingOpacity.value }));
  return (
    <ActionButton
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(track)}
      style={optionStyles.row}
    >
      <NText
        tl={`playlists.tv.musicType.${track.key}`}
        typeScale="bodyLarge"
        color={isSelected ? 'teal700' : 'neutralBase'}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        style={optionStyles.label}
      />
      {isSelected && <LumoraIcon name="check" size={16} color="blue" />}
      {isSelected && (
        <Animated.View aria-hidden style={[optionStyles.cover, styles.cover, loading]}>
          <Spinner size="small" />
        </Animated.View>
      )}
    </ActionButton>
  );
});

/**
 * Applied after the shared cover, this moves the spinner to the right edge, over the check mark,
 * which lies 20 to 36 from that edge. Without pointerEvents 'none' the cover could catch the tap
 * that starts the piece over.
 */
const styles = StyleSheet.create({
  cover: { alignItems: 'flex-end', paddingRight: 18, pointerEvents: 'none' },
});
