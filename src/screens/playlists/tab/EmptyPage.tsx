/*
 * Draws the picture, the words and, where there is something to open, the button for a filter
 * without albums. A table keyed by filter supplies the picture and the button's action, while the
 * title and the explanation are found by putting the filter's name into the text keys. The layer
 * covers the page but passes touches on, so that the button is the one part of it that reacts. The
 * picture's size is exported for the newcomer's page as well.
 */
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
import { TitleText } from '@/components/wizard/TitleText';
import type { TextKey } from '@/i18n/i18n';
import { type Navigation, useAppNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { offeredSources } from '@/platform/photoSources';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import type { CardFilter } from '../banners/useContentCards';
import { AlbumPlusForm } from './AlbumPlusForm';

/**
 * What differs from one filter to another. The button appears when `open` is given and `isOffered`
 * is not false, so an entry with `open` should bring a `buttonTl` too.
 */
interface Emptiness {
  picture: ComponentType<SvgProps>;
  buttonTl?: TextKey;
  /**
   * Puts the plus icon on the button, for actions that make something rather than explain it.
   */
  isNew?: boolean;
  /** False where the build lacks what the button leads to. */
  isOffered?: boolean;
  /**
   * Gets the navigation as an argument because the table is built at module level, where no hook
   * can be called.
   */
  open?: (navigation: Navigation) => void;
}

/**
 * The `Record` type makes the compiler ask for an entry as soon as `CardFilter` gains a member.
 * `offer` has a picture and no `open`, so its page shows words without a button.
 */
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
    // `isOffered` is read once, when the module loads; the action itself does not check it again.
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
  // `isOffered` defaults to true, so entries that do not depend on the build can leave it out. The
  // picture is renamed with a capital because JSX takes a lower-case name for a built-in element.
  const { picture: Illustration, buttonTl, isNew, isOffered = true, open } = emptiness[tag];
  return (
    <View style={styles.layer} testID={`emptyPage-${tag}`}>
      <View style={styles.content}>
        <View style={styles.message}>
          <View style={styles.picture}>
            <Illustration width="100%" height="100%" />
          </View>
          <TitleText tl={`playlists.tagTitle.${tag}`} style={styles.title} />
          <NText tl={`playlists.tagEmpty.${tag}`} color="grey600" align="center" mt={8} />
        </View>
        {open && isOffered && (
          <ButtonCTA
            type="fab"
            tl={buttonTl}
            iconName={isNew ? 'plus-thick' : undefined}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.button}
            onPress={() => open(navigation)}
          />
        )}
      </View>
      <View style={styles.spaceBelow} />
    </View>
  );
}

/**
 * On a screen 390 wide this gives a square of about 111.
 */
export const EMPTY_PICTURE_SIDE = screenWidth / 3.5;

/**
 * With a screen height of 800 the content is at least 350 high and the space below starts at 112,
 * shrinking to no less than 12. `box-none` on the layer and the content lets a drag reach the list
 * beneath, and `none` on the message does the same for its picture and words. React Native does
 * not shrink children unless told to, hence the `flexShrink` values.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  content: {
    minHeight: screenHeight * 0.5 - 50,
    maxHeight: '97%',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 40,
    pointerEvents: 'box-none',
  },
  // The picture and the space below give way to long texts on a small screen.
  picture: { width: EMPTY_PICTURE_SIDE, height: EMPTY_PICTURE_SIDE, flexShrink: 1 },
  button: { maxWidth: '100%', paddingHorizontal: 24 },
  message: { flexShrink: 1, alignItems: 'center', pointerEvents: 'none' },
  title: { marginTop: 16 },
  spaceBelow: { height: screenHeight * 0.14, minHeight: 12, flexShrink: 1, pointerEvents: 'none' },
});
