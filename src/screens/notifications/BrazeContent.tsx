/*
 * Shows a card's picture, its optional title and the linked web page in one scrolling column. A
 * script inside the page posts its height as text, and `GrowingPage` gives the web view that
 * height, so the outer scroll view does all the scrolling. Card data comes from the store by id,
 * while the address comes from the route, so the page does not depend on the card being found.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { RoundCloseButton } from '@/components/buttons/RoundCloseButton';
import { StatusBarShade } from '@/components/StatusBarShade';
import { NText } from '@/components/text/NText';
import { useScrollPosition } from '@/components/useScrollPosition';
import { CoveredWebView } from '@/components/webPage/CoveredWebView';
import { ownEntry } from '@/core/ownEntry';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isWebUrl } from '@/platform/links/webUrl';
import { screenHeight } from '@/platform/screenSize';
import { selectBrazeCard } from '@/state/selectors';
import { CardLine } from './cards/CardLine';
import { CardPicture, hasPicture } from './cards/CardPicture';
import { cardColor } from './cards/cardColor';

/**
 * Used until the page has reported, and again after a useless report; a screen 800 high gives 680.
 */
const DEFAULT_HEIGHT = 0.85 * screenHeight;

/** Makes the page tell how high it is, so that it can scroll with the screen. */
const reportHeight = `(function () {
  function post(height) { window.ReactNativeWebView.postMessage(String(height)); }
  function measure() { post(document.documentElement.scrollHeight); }
  post(1000);
  window.addEventListener('resize', measure);
  window.addEventListener('load', function () { setTimeout(measure, 500); });
})();
true;`;

const PICTURE_HEIGHT = 200;

function GrowingPage({ url }: { url: string }) {
  const [height, setHeight] = useState(DEFAULT_HEIGHT);
  function follow(message: string) {
    const reported = Number(message);
    // An empty message is ignored. "1000" sets the height to 1000, while "0", a negative number or
    // text that is no number brings back the default, so the page cannot collapse to nothing.
    if (message) setHeight(reported > 0 && Number.isFinite(reported) ? reported : DEFAULT_HEIGHT);
  }
  // With its own scrolling off, the web view would cut off whatever is longer than `height`, which
  // is why the height has to follow the page.
  return (
    <View testID="cardPage" style={{ height }}>
      <CoveredWebView
        url={url}
        scrollEnabled={false}
        injectedJavaScriptBeforeContentLoaded={reportHeight}
        onMessage={follow}
      />
    </View>
  );
}

/** The web page that a card links to, under the card's picture and title. */
export function BrazeContent() {
  const { id, url = '' } = useRouteParams<'BrazeContent'>();
  const card = ownEntry(useSelector(selectBrazeCard) ?? {}, id);
  const close = useCloseScreen();
  const { top } = useSafeAreaInsets();
  const [scroll, following] = useScrollPosition();
  // A missing card leaves all four undefined, and the title block is then skipped. `wantsTitle` is
  // text, so it is compared with 'true'; a plain truth test would let 'false' through.
  const {
    category,
    theme,
    'background-colour': ground,
    'brazecontent-title': wantsTitle,
  } = card?.extras ?? {};
  // Without a picture the page is padded by the top inset; with one, the picture runs up under the
  // status bar. A new `url` remounts the scroll view through its key, which resets the scroll
  // position and the reported height. The shade's `from` depends on the inset: with an inset of 50
  // it is 200 - 100 = 100, which is 50 before the picture's lower edge reaches the bottom of the
  // status bar.
  return (
    <View testID="BrazeContent" style={[styles.page, !hasPicture(card?.image) && { paddingTop: top }]}>
      <Animated.ScrollView key={url} bounces={false} tabIndex={0} {...following}>
        <CardPicture url={card?.image} style={[styles.picture, { backgroundColor: cardColor(ground) }]} />
        {wantsTitle === 'true' && !!(category || card?.title) && (
          <View style={styles.titles}>
            <CardLine text={category} tint={theme} typeScale="heading6" />
            {!!card?.title && (
              <NText text={card.title} typeScale="heading3" color="grey700" accessibilityRole="header" />
            )}
          </View>
        )}
        {isWebUrl(url) ? (
          <GrowingPage url={url} />
        ) : (
          <NText tl="common.errorOccured" color="grey600" align="center" mt={120} mh={40} />
        )}
      </Animated.ScrollView>
      <StatusBarShade color={color.white} scroll={scroll} from={PICTURE_HEIGHT - 2 * top} />
      <RoundCloseButton onPress={close} style={styles.close} />
    </View>
  );
}

/**
 * The close button is placed against the page and lies outside the scroll view, so it stays put
 * while the content moves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  picture: { height: PICTURE_HEIGHT },
  titles: { gap: 10, paddingHorizontal: 24, paddingTop: 24 },
  close: { position: 'absolute', top: 50, right: 10 },
});
