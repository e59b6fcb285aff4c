import { StyleSheet, View } from 'react-native';
import { PrintIllustration } from '@/assets/pictures/emptyIllustrations';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { TitleText } from '@/components/wizard/TitleText';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { ContentEmptyStyles } from '@/screens/frames/shared/ContentEmptyStyles';
import { settingsPage } from '../settingsPage';
import { useOpenShop } from './useOpenShop';

function PrintEmpty() {
  const openShop = useOpenShop();
  return (
    <View style={ContentEmptyStyles.container}>
      <View style={[ContentEmptyStyles.textContainer, styles.texts]}>
        <View style={ContentEmptyStyles.image}>
          <PrintIllustration width="100%" height="100%" />
        </View>
        <TitleText tl="contents.printYourFavoritePhotos" />
        <NText tl="printShop.alternative.printShopUpTo" color="grey700" align="center" mt={8} />
      </View>
      <ButtonCTA
        type="fab"
        size="large"
        tl="common.learnMore"
        onPress={openShop}
        style={ContentEmptyStyles.button}
      />
    </View>
  );
}

/** The tab that leads to prints in the web shop. */
export function AlternativePrintShop() {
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

const styles = StyleSheet.create({
  // On a small phone the panel grows upwards and leaves the button its room.
  texts: { marginBottom: 76 },

  header: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
});
