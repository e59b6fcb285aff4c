import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { LumoraLogo } from '@/assets/pictures/LumoraLogo';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useLargeText } from '@/components/shownState';
import { TaggedText } from '@/components/text/TaggedText';
import type { Action } from '@/core/action';
import { getTreatment } from '@/core/settings/treatments';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useIsConnected } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { resyncAppWithAlerts } from '../resyncApp';
import { settingsPage } from '../settingsPage';
import { useLateOfflineToast } from '../useOfflineToast';
import { buildLines, copyrightText, versionText } from '../versionTexts';

const PRESS_PAUSE_MS = 800;

const selectTreatment = ({ abtesting, user }: RootState) =>
  getTreatment(
    abtesting.override.categoryOrder ?? null,
    abtesting.dictionary,
    String(user.userProfileId),
    'Treatment A',
    'Treatment B',
  );

function LegalSentence() {
  const t = useTranslate();
  const { push } = useAppNavigation();
  const isConnected = useIsConnected();
  const sayOffline = useLateOfflineToast();
  const textStyle = textStyles[useLargeText() ? 'subhead' : 'caption2'];
  const wanted = useRef('');
  // One guard for both links.
  const openPage = useGuardedPress(
    () => (isConnected ? push('WebView', { webViewUrl: wanted.current }) : sayOffline()),
    { wait: PRESS_PAUSE_MS, restarts: true },
  );
  const link = (url: TextKey, action: string) => ({
    style: styles.link,
    onPress() {
      wanted.current = t(url);
      openPage();
      analytics.logAction(action);
    },
  });
  return (
    <TaggedText
      tl="users.useOfProduct"
      linkTextParams={[link('urls.tosUrl', 'open_tos'), link('urls.privacyUrl', 'open_privacy')]}
      style={[textStyle, styles.sentence]}
    />
  );
}

function Footer() {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const treatment = useSelector(selectTreatment);
  const build = isOpen ? buildLines(branch => `(${branch}) - ${treatment}`) : [];
  return (
    <GuardedButton aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.footer}>
      {[copyrightText(), t('common.allRightsReserved'), ...build].map(line => (
        <KitText key={line} textStyle="caption2">
          {line}
        </KitText>
      ))}
    </GuardedButton>
  );
}

/** The version of the application, its rules, and what to do when it misbehaves. */
export function AboutUsContainer() {
  const t = useTranslate();
  const { push, navigate } = useAppNavigation();
  const store = useStore<RootState, Action>();
  const largeText = useLargeText();
  return (
    <View style={settingsPage.page}>
      <ScrollView contentContainerStyle={[settingsPage.column, styles.column]}>
        <LumoraLogo accessibilityLabel="Lumora" />
        <View>
          <KitText textAlign="center">{versionText(t)}</KitText>
          <GuardedButton
            throttleTime={PRESS_PAUSE_MS}
            onPress={() => push('ReleaseNotes')}
            style={styles.textButton}
          >
            <KitText color="blue">{t('common.releaseNotes')}</KitText>
          </GuardedButton>
        </View>
        <LegalSentence />
        <KitButton testID="Feedback" onPress={() => navigate('Feedback')}>
          <KitButton.Icon name="feedback-smile" />
          <KitButton.Text>{t('common.feedback')}</KitButton.Text>
        </KitButton>
        <GuardedButton onPress={() => resyncAppWithAlerts(store)} style={styles.textButton}>
          <KitText textStyle={largeText ? 'callout' : 'caption1'} color="blue">
            {t('common.resyncApp')}
          </KitText>
        </GuardedButton>
        <Footer />
      </ScrollView>
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', gap: 24, paddingTop: 64, paddingBottom: 48 },
  textButton: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  sentence: { color: color.textGrey, textAlign: 'center', paddingHorizontal: 16 },
  link: { color: color.blue, textDecorationLine: 'underline' },
  footer: { marginTop: 'auto', alignItems: 'center', gap: 4, padding: 8 },
});
