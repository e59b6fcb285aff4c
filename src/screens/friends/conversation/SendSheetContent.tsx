/*
 * Lists the places to take photos from, one row each under a heading, and reports the chosen one
 * through onChoose. The rows come from a constant table, which also yields the type of the choice.
 * Nothing else happens here on a press: closing the sheet and getting the photos is up to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/components/buttons/ActionButton';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';

/**
 * The order here is the order on screen. Each source is also the React key of its row, so it must
 * be unique. The const assertion keeps the sources as literals, on which PhotoSource relies.
 */
const entries = [
  {
    source: 'gallery',
    glyph: 'photos',
    testID: 'Photos',
    tl: isIOS ? 'contents.cameraRoll' : 'contents.photoGallery',
  },
  { source: 'camera', glyph: 'camera', testID: 'TakeAPhoto', tl: 'common.takeAPhoto' },
  { source: 'library', glyph: 'photos-lumora', testID: 'PhotosLumora', tl: 'playlists.library' },
] as const;

/**
 * Comes out as 'gallery' | 'camera' | 'library' and grows with each new entry of the table.
 */
export type PhotoSource = (typeof entries)[number]['source'];

/** Where the photos for a friend can come from. */
export function SendSheetContent({ onChoose }: { onChoose: (source: PhotoSource) => void }) {
  const largeText = useLargeText();
  return (
    <View style={styles.sheet}>
      <LegacyTText
        role="heading"
        tl="contents.sendPhotosAndVideos"
        textStyle={isIOS ? 'headline' : 'headlineBold'}
        color="black"
        textAlign="center"
        style={styles.heading}
      />
      {entries.map(({ source, glyph, testID, tl }) => (
        <ActionButton
          key={source}
          testID={testID}
          throttleTime={800}
          onPress={() => onChoose(source)}
          style={styles.row}
        >
          <View style={styles.disc}>
            <LumoraIcon name={glyph} size={24} color="blue" />
          </View>
          <LegacyTText
            tl={tl}
            textStyle={largeText ? 'headline' : 'callout'}
            color="black"
            style={styles.label}
          />
        </ActionButton>
      ))}
    </View>
  );
}

/**
 * A radius of half the side makes the disc a circle, and the glyph of 24 leaves 12 free on each
 * side. The label takes the rest of the row.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: 24 },
  heading: { padding: 20 },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 8, paddingHorizontal: 24 },
  disc: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0px 1px 5px rgba(64, 85, 105, 0.25)',
  },
  label: { flex: 1 },
});
