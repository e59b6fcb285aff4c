import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpotifyLogo } from '@/assets/pictures/SpotifyLogo';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/appConfig';
import { links } from '@/platform/links';
import { useToast } from '@/state/notifications/toastHooks';
import { rowStyles } from '../controls/rowStyles';
import { getSpotifyLinkCurr } from '../spotifyLink';
import { SectionLabelBar } from './SectionLabelBar';

export function SpotifySection() {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  const toast = useToast();
  const [isInstalled, setIsInstalled] = useState(false);
  useEffect(() => void links.canOpen(config.spotify.openLink).then(setIsInstalled, () => undefined), []);

  function learnMore() {
    navigate('WebView', { webViewUrl: config.spotify.connectLink });
    analytics.logEvent('spotify_more');
  }
  function openApp() {
    links.open(getSpotifyLinkCurr(isInstalled)).catch(() => toast.fail(t('common.errorOccured')));
    analytics.logEvent(isInstalled ? 'spotify_open_app' : 'spotify_get_app');
  }
  return (
    <>
      <SectionLabelBar tl="common.musicApp" />
      <View style={rowStyles.row}>
        <LegacyTText tl="common.musicAppText" color="mistBlue05" style={styles.text} />
        <GuardedButton accessibilityRole="link" onPress={learnMore} style={styles.link}>
          <LegacyTText tl="common.learnMore" color="blue" style={styles.text} />
        </GuardedButton>
        <View style={styles.app}>
          <SpotifyLogo />
          <KitButton type="inline" hitSlop={8} onPress={openApp}>
            <KitButton.Text>{t(isInstalled ? 'common.openApp' : 'common.getSpotify')}</KitButton.Text>
          </KitButton>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 17 },
  link: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  app: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
