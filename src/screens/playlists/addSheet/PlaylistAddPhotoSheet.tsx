import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FacebookLogo, GooglePhotosLogo, InstagramLogo } from '@/assets/pictures/smallPictures';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { offeredSources } from '@/platform/photoSources';
import { selectIsSocialMediaIntegrationEnabled } from '@/state/selectors';
import { SourceDisc } from './SourceDisc';
import { useAddSources } from './useAddSources';

interface SourceRowProps {
  tl: TextKey;
  testID: string;
  picture: ReactNode;
  checkConnection?: boolean;
  onPress: () => void;
}

const glyph = (name: GlyphName) => <LumoraIcon name={name} size={24} color="blue" />;

function SourceRow({ tl, testID, picture, checkConnection, onPress }: SourceRowProps) {
  const largeText = useLargeText();
  return (
    <GuardedButton
      checkConnection={checkConnection}
      throttleTime={800}
      testID={`btn${testID}`}
      onPress={onPress}
      style={styles.row}
    >
      <SourceDisc>{picture}</SourceDisc>
      <LegacyTText
        tl={tl}
        textStyle={largeText ? 'headline' : 'callout'}
        color="black"
        style={styles.label}
      />
    </GuardedButton>
  );
}

/** Where the photos for a playlist can come from. */
export function PlaylistAddPhotoSheet() {
  const close = useCloseScreen();
  const sources = useAddSources();
  const hasSocialSources = useSelector(selectIsSocialMediaIntegrationEnabled);
  const after = (open: () => void) => () => {
    close();
    open();
  };
  return (
    <ActionSheet
      titleTl="contents.addPhotosAndVideos"
      onDismiss={close}
      contentComponent={
        <View style={styles.sheet}>
          <NText tl="contents.addPhotosAndVideos" typeScale="bodyLarge" align="center" style={styles.title} />
          <SourceRow
            tl={isIOS ? 'contents.cameraRoll' : 'contents.photoGallery'}
            testID="Photos"
            checkConnection
            picture={glyph('photos')}
            onPress={after(sources.openGallery)}
          />
          <SourceRow
            tl="common.takeAPhoto"
            testID="TakeAPhoto"
            picture={glyph('camera')}
            onPress={after(sources.openCamera)}
          />
          <SourceRow
            tl="playlists.library"
            testID="PhotosLumora"
            picture={glyph('photos-lumora')}
            onPress={after(sources.openLibrary)}
          />
          {hasSocialSources && (
            <>
              {offeredSources.google && (
                <SourceRow
                  tl="contents.googlePhotos"
                  testID="GooglePhotos"
                  picture={<GooglePhotosLogo width={28} height={28} />}
                  onPress={after(sources.openGoogle)}
                />
              )}
              {offeredSources.facebook && (
                <SourceRow
                  tl="contents.facebook"
                  testID="FacebookPhotos"
                  picture={<FacebookLogo width={28} height={28} />}
                  onPress={after(sources.openFacebook)}
                />
              )}
              {offeredSources.instagram && (
                <SourceRow
                  tl="contents.instagram"
                  testID="InstagramPhotos"
                  picture={<InstagramLogo width={28} height={28} />}
                  onPress={after(sources.openInstagram)}
                />
              )}
            </>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 20, paddingBottom: 20, paddingHorizontal: 24 },
  title: { marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  label: { flexShrink: 1, marginLeft: 16 },
});
