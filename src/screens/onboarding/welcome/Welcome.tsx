import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { selectIsGiftingEnabled } from '@/state/selectors';
import { WelcomeHeader } from './WelcomeHeader';
import { WelcomeOptions } from './WelcomeOptions';

function NewWelcome() {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useSafeAreaFrame();
  return (
    <ScrollView
      bounces={false}
      style={[styles.page, { marginTop: top }]}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      <View style={[styles.centred, { minHeight: height * 0.75 }]}>
        <WelcomeHeader />
        <WelcomeOptions />
      </View>
    </ScrollView>
  );
}

function OldWelcome() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, styles.centred, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.lowered}>
        <WelcomeHeader />
      </View>
      <ScrollView style={styles.choices}>
        <WelcomeOptions />
        <View style={styles.spacer} />
      </ScrollView>
    </View>
  );
}

/** Asks a new user what to do first. Accounts that cannot give gifts get the older look. */
export const Welcome = () => (useSelector(selectIsGiftingEnabled) ? <NewWelcome /> : <OldWelcome />);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  centred: { justifyContent: 'center' },
  lowered: { marginTop: screenHeight * 0.05 },
  choices: { flexGrow: 0 },
  spacer: { height: screenHeight * 0.15 },
});
