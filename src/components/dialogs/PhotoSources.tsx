import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/components/buttons/ActionButton';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';

const entries = [
  {
    source: 'gallery',
    glyph: 'photos',
    testID: 'Photos',
    tl: isIOS ? 'contents.cameraRoll' : 'contents.photoGallery',
  },
  { source: 'camera', glyph: 'camera', testID: 'TakeAPhoto', tl: 'common.takeAPhoto' },
  { source: 'cloud', glyph: 'photos-lumora', testID: 'PhotosLumora', tl: 'playlists.library' },
] as const;

export type PhotoSource = (typeof entries)[number]['source'];

interface PhotoSourcesProps {
  titleTl: TextKey;
  onChoose: (source: PhotoSource) => void;
}

/** The content of a sheet that asks where photos come from. */
export function PhotoSources({ titleTl, onChoose }: PhotoSourcesProps) {
  const largeText = useLargeText();
  return (
    <View style={styles.sheet}>
      <LegacyTText
        role="heading"
        tl={titleTl}
        textStyle={isIOS ? 'headline' : 'headlineBold'}
        color="black"
        textAlign="center"
        style={styles.heading}
      />
      {entries.map(({ source, glyph, testID, tl }) => (
        <ActionButton
          key={source}
          id="photoSource"
          throttleTime={500}
          testID={testID}
          onPress={() => onChoose(source)}
          style={styles.row}
        >
          <View style={styles.disc}>
            <LumoraIcon name={glyph} size={32} color="blue" />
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

const styles = StyleSheet.create({
  sheet: { paddingBottom: 24 },
  heading: { padding: 24, paddingBottom: 8 },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 6, paddingHorizontal: 24 },
  disc: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
  label: { flex: 1 },
});
