/*
 * Shows a page with a fixed header and, below it, a scrolling panel with a picture, two texts and
 * a button to the web shop. The page itself holds no state: the press goes straight to the handler
 * from useOpenShop, which prepares the address and opens the browser.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrintIllustration } from '@/assets/pictures/emptyIllustrations';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { TitleText } from '@/components/wizard/TitleText';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { ContentEmptyStyles } from '@/screens/frames/shared/ContentEmptyStyles';
import { settingsPage } from '../settingsPage';
import { useOpenShop } from './useOpenShop';

function PrintEmpty() {
  // The handler comes with its own guard against repeated presses, so the button needs no busy
  // state.
  const openShop = useOpenShop();
  return (
    <ScrollView contentContainerStyle={styles.panel}>
      <View style={[ContentEmptyStyles.textContainer, styles.texts]}>
        <View style={[ContentEmptyStyles.image, styles.picture]}>
          <PrintIllustration width="100%" height="100%" />
        </View>
        <TitleText tl="contents.printYourFavoritePhotos" />
        <NText tl="printShop.alternative.printShopUpTo" color="grey700" align="center" mt={8} />
      </View>
      <ButtonCTA type="fab" size="large" tl="common.learnMore" onPress={openShop} style={styles.button} />
    </ScrollView>
  );
}

/** The tab that leads to prints in the web shop. */
export function AlternativePrintShop() {
  // The bottom edge is left out, so this frame adds no inset there.
  return (
    <SafeAreaViewFixed edges={['top', 'left', 'right']} style={settingsPage.page}>
      <View style={styles.header}>
        <NText
          tl="printShop.alternative.printShopHeader"
          typeScale="heading2NotoSans"
          accessibilityRole="header"
        />
      </View>
      <PrintEmpty />
    </SafeAreaViewFixed>
  );
}

/**
 * In a style array the later entry wins, which is how texts and picture take the top margin from
 * the shared styles they follow. In panel, flexGrow centres short content in the free height and
 * still lets taller content grow and scroll.
 */
const styles = StyleSheet.create({
  // In the flow, not over the screen as on other tabs: with large text it would reach into the header.
  panel: { flexGrow: 1, justifyContent: 'center', gap: 24, paddingTop: 8, paddingBottom: 24 },
  texts: { marginTop: 0, marginHorizontal: 24 },
  picture: { marginTop: 0 },
  button: { alignSelf: 'center' },
  header: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
});
