/*
 * Lays a web view with the terms over the whole screen and floats optional controls above it.
 * White fades at both edges keep the status bar and the controls readable while the page scrolls
 * beneath. Links posted by the page open on a separate screen instead of replacing the terms.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CoveredWebView } from '@/components/webPage/CoveredWebView';
import { termsPageScript } from '@/components/webPage/termsPageScript';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { isWebUrl } from '@/platform/links/webUrl';
import { isAndroid } from '@/platform/os';
import { secureStore } from '@/platform/secureStore';

/**
 * Clear at the start, half white at 10% and solid from 30% on. The top edge uses it upside down,
 * by swapping start and end.
 */
const fade = {
  colors: ['#FFFFFF00', '#FFFFFF80', '#FFFFFF'],
  locations: [0, 0.1, 0.3],
} as const;

/** The share extension waits until the present terms are known to be accepted. */
function forgetAcceptance() {
  // Nothing waits for this, so a failed reset is swallowed rather than surfacing as an unhandled
  // rejection.
  if (isAndroid) secureStore.resetInternet('termsofservice').catch(() => undefined);
}

interface TermsPageProps {
  top?: ReactNode;
  bottom?: ReactNode;
}

/** The terms of service in the language of the moment, with controls over the page. */
export function TermsPage({ top, bottom }: TermsPageProps) {
  const t = useTranslate();
  const insets = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  // The page's messages are taken as links, and what isWebUrl turns down is ignored.
  return (
    <View style={styles.page}>
      <CoveredWebView
        coversEachLoad
        url={t('urls.tosUrl')}
        injectedJavaScript={termsPageScript('50px 10px 180px')}
        onLoadEnd={forgetAcceptance}
        onMessage={link => isWebUrl(link) && navigate('WebViewTOS', { webViewUrl: link })}
      />
      <LinearGradient
        {...fade}
        start={{ x: 0.5, y: 1 }}
        end={{ x: 0.5, y: 0 }}
        style={[styles.top, { height: insets.top + 24 }]}
      />
      {top && <View style={[styles.corner, { top: insets.top + 12 }]}>{top}</View>}
      <View style={[styles.bottom, { paddingBottom: insets.bottom + 24 }]}>
        <LinearGradient {...fade} style={styles.ground} />
        {bottom}
      </View>
    </View>
  );
}

/**
 * The ground starts 43% above the bottom block, so for a block 200 high it is 286 high, and its
 * solid part begins at 30% of that, about 86 down, right at the block's upper edge. With box-none,
 * touches between the controls still reach the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  corner: { position: 'absolute', left: 16 },
  bottom: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: 16,
    pointerEvents: 'box-none',
  },
  // Opaque from where the controls begin, however many lines they take.
  ground: { ...StyleSheet.absoluteFill, top: '-43%', pointerEvents: 'none' },
});
