import { ScrollView, StyleSheet } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { WelcomeHeader } from './WelcomeHeader';
import { WelcomeOptions } from './WelcomeOptions';

/** The welcome's question for somebody who adds a frame later: is it their own, or a gift? */
export function SetupFrame() {
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
      <WelcomeHeader titleTl="common.hiUser" messageDelayMs={800} />
      <WelcomeOptions delayMs={0} hasShareOption={false} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  content: { minHeight: screenHeight * 0.52, justifyContent: 'center' },
});
