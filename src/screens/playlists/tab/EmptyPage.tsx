import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import {
  AllEmptyIllustration,
  DynamicEmptyIllustration,
  EventEmptyIllustration,
  LegacyEmptyIllustration,
  OfferEmptyIllustration,
  SharedEmptyIllustration,
  StandardEmptyIllustration,
} from '@/assets/pictures/emptyIllustrations';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { type Navigation, useAppNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { offeredSources } from '@/platform/photoSources';
import { screenWidth } from '@/platform/screenSize';
import type { CardFilter } from '../banners/useContentCards';
import { AlbumPlusForm } from './AlbumPlusForm';

interface Emptiness {
  picture: ComponentType<SvgProps>;
  buttonTl?: TextKey;
  isNew?: boolean;
  /** False where the build lacks what the button leads to. */
  isOffered?: boolean;
  open?: (navigation: Navigation) => void;
}

const emptiness: Record<CardFilter, Emptiness> = {
  all: {
    picture: AllEmptyIllustration,
    buttonTl: 'playlists.tagNewButton.all',
    isNew: true,
    open: ({ navigate }) =>
      navigate('BottomSheetForm', {
        labelTl: 'playlists.newPlaylist',
        form: <AlbumPlusForm hasUpload />,
      }),
  },
  standard: {
    picture: StandardEmptyIllustration,
    buttonTl: 'playlists.tagNewButton.standard',
    isNew: true,
    open: ({ returnTo }) => returnTo('NewAlbumName', {}),
  },
  dynamic: {
    picture: DynamicEmptyIllustration,
    buttonTl: 'playlists.tagNewButton.dynamic',
    isNew: true,
    isOffered: offeredSources.google,
    open: ({ returnTo }) => returnTo('NewConnectedAlbum'),
  },
  shared: {
    picture: SharedEmptyIllustration,
    buttonTl: 'playlists.tagNewButton.shared',
    isNew: true,
    open: ({ returnTo }) => returnTo('NewAlbumName', { isSharedAlbum: true }),
  },
  event: {
    picture: EventEmptyIllustration,
    buttonTl: 'common.learnMore',
    open: ({ navigate }) => navigate('WebView', { webViewUrl: config.urls.eventAlbumsHelp }),
  },
  legacy: {
    picture: LegacyEmptyIllustration,
    buttonTl: 'common.learnMore',
    open: ({ navigate }) => navigate('WebView', { webViewUrl: config.urls.legacyAlbumsHelp }),
  },
  offer: { picture: OfferEmptyIllustration },
};

/** Lies over a page that has no albums; the list beneath it can still be pulled. */
export function EmptyPage({ tag }: { tag: keyof typeof emptiness }) {
  const navigation = useAppNavigation();
  const { picture: Illustration, buttonTl, isNew, isOffered = true, open } = emptiness[tag];
  return (
    <View style={styles.layer} testID={`emptyPage-${tag}`}>
      <View style={styles.message}>
        <Illustration width={pictureSize} height={pictureSize} />
        <NText tl={`playlists.tagTitle.${tag}`} typeScale="heading3" align="center" mt={16} />
        <NText tl={`playlists.tagEmpty.${tag}`} color="grey500" align="center" mt={8} />
      </View>
      {open && isOffered && (
        <ButtonCTA
          type="fab"
          tl={buttonTl}
          iconName={isNew ? 'plus-thick' : undefined}
          onPress={() => open(navigation)}
        />
      )}
    </View>
  );
}

const pictureSize = screenWidth / 2.6;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 28,
    paddingHorizontal: 40,
    paddingBottom: 24,
    pointerEvents: 'box-none',
  },
  message: { alignItems: 'center', pointerEvents: 'none' },
});
