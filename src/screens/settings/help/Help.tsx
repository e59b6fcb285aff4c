import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText, useTextsVersion } from '@/components/shownState';
import type { Action } from '@/core/action';
import i18n, { type TextKey } from '@/i18n/i18n';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { TableCell } from '@/kit/templates/TableCell';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import type { RootState } from '@/state/rootState';
import { resyncApp } from '../resyncApp';
import { settingsPage } from '../settingsPage';
import { useRedirectToFAQ } from '../shared/useRedirectToFAQ';
import { buildLines, rightsNotice, versionText } from '../versionTexts';

const HelpRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <GuardedButton onPress={onPress}>
    <TableCell
      type="short"
      color="black"
      text={text}
      withArrow
      withDivider={false}
      mobileLegibilityDisabled={!useLargeText()}
    />
  </GuardedButton>
);

function Footer() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <GuardedButton
      activeOpacity={0.2}
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={styles.footer}
    >
      <KitText textStyle="caption2">{versionText()}</KitText>
      <KitText textStyle="caption2">{rightsNotice()}</KitText>
      {isOpen &&
        buildLines(branch => `(${branch})`).map(line => (
          <KitText key={line} textStyle="description" color="grey03">
            {line}
          </KitText>
        ))}
    </GuardedButton>
  );
}

/** Everything about support in one plain list. */
export function Help() {
  useTextsVersion();
  const navigation = useAppNavigation();
  const store = useStore<RootState, Action>();
  const redirectToFAQ = useRedirectToFAQ();
  const webPage = (url: TextKey) => () => navigation.navigate('WebView', { webViewUrl: i18n.t(url) });
  function openFAQ() {
    redirectToFAQ();
    analytics.logAction('open_help');
  }
  return (
    <SafeAreaViewFixed edges={['right', 'bottom', 'left']} style={settingsPage.page}>
      <ScrollView>
        <HelpRow text="FAQ" onPress={openFAQ} />
        <HelpRow text={i18n.t('frames.buyAFrame')} onPress={webPage('urls.shopUrl')} />
        <HelpRow text={i18n.t('common.feedback')} onPress={() => navigation.returnTo('Feedback')} />
        <HelpRow text={i18n.t('contents.alertNeedTOS')} onPress={webPage('urls.tosUrl')} />
        <HelpRow text={i18n.t('common.privacyPolicy')} onPress={webPage('urls.privacyUrl')} />
        <HelpRow text={i18n.t('common.resyncApp')} onPress={() => resyncApp(navigation, store)} />
      </ScrollView>
      <Footer />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', gap: 4, padding: 16 } });
