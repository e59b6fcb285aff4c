import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmailBackground } from '@/assets/pictures/backgrounds';
import { EmailPicture } from '@/assets/pictures/storyPictures';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { KitText } from '@/kit/text/KitText';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { screenHeight } from '@/platform/screenSize';
import { selectUsername } from '@/state/selectors';

const shade = ['#00315203', '#003152'] as const;
const PICTURE_SIDE = 0.32 * screenHeight;

/** Tells that photos can be e-mailed to a frame, and to which address. */
export function OnboardingEmailShield() {
  const t = useTranslate();
  const close = useCloseScreen();
  const largeText = useLargeText();
  const address = useSelector(selectUsername);
  return (
    <View style={styles.fill}>
      <View style={StyleSheet.absoluteFill}>
        <EmailBackground isDeep />
      </View>
      <LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
      <SafeAreaViewFixed style={styles.fill}>
        <ScrollView tabIndex={0} contentContainerStyle={styles.column}>
          <View style={styles.picture}>
            <EmailPicture width={PICTURE_SIDE} height={PICTURE_SIDE} />
          </View>
          <LegacyTText
            tl="emailShield.onboarding.emailPhotosToFrameTitle"
            role="heading"
            textStyle={largeText ? 'headline' : 'callout'}
            color="white"
            textAlign="center"
            style={styles.title}
          />
          <LegacyTText tl="emailShield.onboarding.photosCanBeEmailedTo" textStyle="body" color="white" />
          <KitText
            selectable
            numberOfLines={1}
            adjustsFontSizeToFit
            textStyle="title2"
            color="white"
            style={styles.address}
          >
            {address}
          </KitText>
          <LegacyTText tl="emailShield.onboarding.emailPlaylistReceive" textStyle="body" color="white" />
        </ScrollView>
        <KitButton color="white" testID="Dismiss" onPress={close} style={styles.button}>
          <KitButton.Text color="blue" textStyle={largeText ? 'headline' : 'body'} style={styles.bold}>
            {t('common.dismiss')}
          </KitButton.Text>
        </KitButton>
      </SafeAreaViewFixed>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 32, paddingVertical: 16 },
  picture: { alignItems: 'center' },
  title: { marginVertical: 24, fontFamily: FONT_FAMILY_BODY_BOLD, fontSize: 17, letterSpacing: 0.4 },
  address: { marginTop: 4, marginBottom: 20 },
  button: { alignSelf: 'center', minWidth: 180, marginTop: 12, marginBottom: 30 },
  bold: { fontFamily: FONT_FAMILY_BODY_BOLD },
});
