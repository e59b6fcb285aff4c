import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useLargeText } from '@/components/shownState';
import type { Action } from '@/core/action';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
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
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <GuardedButton
      activeOpacity={0.2}
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={styles.footer}
    >
      <KitText textStyle="caption2">{versionText(t)}</KitText>
      <KitText textStyle="caption2">{rightsNotice(t)}</KitText>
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
  const t = useTranslate();
  const navigation = useAppNavigation();
  const store = useStore<RootState, Action>();
  const redirectToFAQ = useRedirectToFAQ();
  const webPage = (url: TextKey) => () => navigation.navigate('WebView', { webViewUrl: t(url) });
  function openFAQ() {
    redirectToFAQ();
    analytics.logAction('open_help');
  }
  return (
    <SafeAreaViewFixed edges={['right', 'bottom', 'left']} style={settingsPage.page}>
      <ScrollView>
        <HelpRow text="FAQ" onPress={openFAQ} />
        <HelpRow text={t('frames.buyAFrame')} onPress={webPage('urls.shopUrl')} />
        <HelpRow text={t('common.feedback')} onPress={() => navigation.returnTo('Feedback')} />
        <HelpRow text={t('contents.alertNeedTOS')} onPress={webPage('urls.tosUrl')} />
        <HelpRow text={t('common.privacyPolicy')} onPress={webPage('urls.privacyUrl')} />
        <HelpRow text={t('common.resyncApp')} onPress={() => resyncApp(navigation, store)} />
      </ScrollView>
      <Footer />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', gap: 4, padding: 16 } });
