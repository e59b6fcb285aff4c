/*
 * Draws a filter chip that reads the open filter from the context and asks for its own when
 * pressed. It holds no state: whether it looks and is announced as selected follows from the
 * context, so a refused tap leaves it unselected.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { color } from '@/kit/theme/colorPalette';
import { PlaylistFilter, type PlaylistTag } from './playlistFilters';

/** The chip that opens one page of the Photos tab. */
export function PlaylistFilterTag({ tag }: { tag: PlaylistTag }) {
  const { filter, setFilter } = useContext(PlaylistFilter);
  const isSelected = filter === tag;
  return (
    <ButtonCTA
      type={isSelected ? 'filled-rounded' : 'outlined-rounded'}
      size="xsmall"
      throttleTime={50}
      tl={`playlists.tag.${tag}`}
      textColor={isSelected ? 'white' : 'neutralBase'}
      onPress={() => setFilter(tag)}
      testID={`playlistTag-${tag}`}
      accessibilityRole="tab"
      aria-selected={isSelected}
      style={[styles.chip, !isSelected && styles.outline]}
    />
  );
}

const styles = StyleSheet.create({
  chip: { marginRight: 10 },
  outline: { borderColor: color.borderBase },
});
