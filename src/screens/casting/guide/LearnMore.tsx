/*
 * Offers the help on casting in two looks, a text button with an icon and a bare link. Both take
 * their press handler from one hook, which logs the event and then opens the help page in the
 * WebView screen, so they report and navigate alike.
 */
import { StyleSheet } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { useAppNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { marketing } from '@/platform/marketing';

/**
 * The hook returns the handler and does not run it. The call inside onPress therefore happens
 * during render and must stay unconditional, like that of any hook.
 */
function useOpenCastHelp() {
  const { navigate } = useAppNavigation();
  return () => {
    marketing.logCustomEvent('zyrcast_more_info_click');
    navigate('WebView', { webViewUrl: config.urls.castHelp });
  };
}

export function LearnMore() {
  return (
    <ButtonCTA
      type="text"
      size="medium"
      iconName="information-circle"
      iconSize={18}
      tl="common.learnMore"
      onPress={useOpenCastHelp()}
      style={styles.button}
    />
  );
}

/**
 * The same as a bare link.
 * @public
 */
export function TvLearnMore() {
  return (
    <GuardedButton
      accessibilityRole="link"
      throttleTime={800}
      onPress={useOpenCastHelp()}
      style={styles.button}
    >
      <NText tl="common.learnMore" typeScale="heading4" color="teal700" align="center" />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
});
