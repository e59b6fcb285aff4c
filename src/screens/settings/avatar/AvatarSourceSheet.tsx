import { StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import i18n from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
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

type AvatarSourceSheetProps = Record<(typeof entries)[number]['source'], () => void>;

/** Where a new profile picture can come from; the sheet has closed when an entry acts. */
export function AvatarSourceSheet(actions: AvatarSourceSheetProps) {
  const close = useCloseScreen();
  const largeText = useLargeText();
  return (
    <View style={styles.sheet}>
      <KitText
        accessibilityRole="header"
        textStyle={isIOS ? 'headline' : 'headlineBold'}
        color="black"
        textAlign="center"
      >
        {i18n.t('contents.addPhotos')}
      </KitText>
      {entries.map(({ source, glyph, testID, tl }) => (
        <GuardedButton
          key={source}
          id="avatarSource"
          throttleTime={500}
          testID={testID}
          onPress={() => {
            close();
            setTimeout(actions[source]);
          }}
          style={styles.entry}
        >
          <View style={styles.circle}>
            <LumoraIcon name={glyph} size={32} color="blue" />
          </View>
          <KitText textStyle={largeText ? 'headline' : 'callout'} color="black" style={styles.label}>
            {i18n.t(tl)}
          </KitText>
        </GuardedButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 24, paddingTop: 24, paddingBottom: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  circle: {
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
