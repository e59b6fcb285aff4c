/*
 * Draws a two-way radio choice about a friend's photos, with the album's box indented between the
 * two options. Nothing is remembered here: `sends` comes from the parent and marks exactly one
 * option, and a press reports true or false through `onChange`, so the mark moves once the parent
 * passes the new value back. A press on the box takes its own way out through `onPressPlaylist`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { Playlist } from '@/core/records/playlistRecords';
import { RadioIcon } from '@/kit/display/RadioIcon';
import { debounceWrapper } from '@/kit/press/pressGuards';
import { PlaylistBox } from './PlaylistBox';

interface PlaylistCheckboxProps {
  playlist: Playlist | undefined;
  /** Whether the photos go to that album. */
  sends: boolean;
  onChange: (sends: boolean) => void;
  onPressPlaylist: () => void;
}

/**
 * Wrapped once for the module, since a wrapper made during a render would be a new component type
 * each time and remount the option.
 */
const Touchable = debounceWrapper(TouchableOpacity);

function Option({ index, isChosen, onPress }: { index: 0 | 1; isChosen: boolean; onPress: () => void }) {
  // With `sends` false, option 0 turns grey in step with the album box below it; option 1 stays
  // black even while it is not chosen.
  const isFaded = index === 0 && !isChosen;
  return (
    <Touchable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.option}>
      <RadioIcon
        active={isChosen}
        size={24}
        testID={`${isChosen ? 'CheckboxRadiobtnOn' : 'CheckboxCircleOff'}${index}`}
      />
      <NText
        tl={index === 0 ? 'friends.defaultPlaylistWhenReceive' : 'playlists.doNotSend'}
        color={isFaded ? 'grey02' : 'black'}
        style={[styles.label, isFaded && styles.faded]}
      />
    </Touchable>
  );
}

/** Where a friend's photos go: into one album, or into none. */
export function PlaylistCheckbox({ playlist, sends, onChange, onPressPlaylist }: PlaylistCheckboxProps) {
  return (
    <View role="radiogroup" style={styles.group}>
      <Option index={0} isChosen={sends} onPress={() => onChange(true)} />
      <View style={[styles.indented, !sends && styles.faded]}>
        <PlaylistBox playlist={playlist} isChosen={sends} onPress={onPressPlaylist} />
      </View>
      <Option index={1} isChosen={!sends} onPress={() => onChange(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginVertical: 16 },
  option: { minHeight: 44, flexDirection: 'row', gap: 12, paddingVertical: 10 },
  label: { flex: 1 },
  indented: { marginLeft: 36, marginBottom: 8 },
  faded: { opacity: 0.5 },
});
