import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { CoveredWebView } from '@/components/webPage/CoveredWebView';
import { decodeText } from '@/core/decodeText';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isWebUrl } from '@/platform/links/webUrl';
import type { WebViewHandle, WebViewNavigation } from '@/platform/webView/types';
import { selectLanguageCode } from '@/state/account/appSelectors';

/** A menu of the web site leads here; inside the application the page before it stays. */
const MENU_URL = 'source=mobile_nav_menu';
/** The screens before it would only lead back to it. */
const INSTAGRAM_LOGIN = 'instagram.com/accounts/login';

/** The application's own browser: one page under a header whose arrow first steps back through the page's history. */
export function WebViewContainer() {
  const params = useRouteParams<'WebView'>();
  const { injectedJavaScript, injectedJavaScriptBeforeContentLoaded, onMessage, additionalStyle } = params;
  const { setParams } = useAppNavigation();
  const close = useCloseScreen();
  const languageCode = useSelector(selectLanguageCode);
  const view = useRef<WebViewHandle>(null);
  const current = useRef<WebViewNavigation>({ url: '', canGoBack: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: an open page changes with the language or a new link, not with its other parameters
  const url = useMemo(() => {
    const asked = params.webViewUrl || decodeText(params.url ?? '');
    return isWebUrl(asked) ? asked : '';
  }, [languageCode, params.url]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new link replaces all parameters, this one too
  useEffect(() => {
    const onPressBack = () => {
      const { url, canGoBack } = current.current;
      if (view.current && canGoBack && !url.includes(INSTAGRAM_LOGIN)) view.current.goBack();
      else close();
    };
    setParams({ onPressBack });
  }, [setParams, close, params.url]);

  function follow(state: WebViewNavigation) {
    params.onNavigationStateChange?.(state);
    if (state.url.includes(MENU_URL)) view.current?.goBack();
    current.current = state;
  }
  return (
    <SafeAreaViewFixed edges={['bottom']} style={styles.page}>
      <CoveredWebView
        ref={view}
        url={url}
        incognito={params.incognito ?? true}
        onNavigationStateChange={follow}
        {...(injectedJavaScript && { injectedJavaScript })}
        {...(injectedJavaScriptBeforeContentLoaded && { injectedJavaScriptBeforeContentLoaded })}
        {...(onMessage && { onMessage })}
        style={[styles.page, additionalStyle]}
      />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
