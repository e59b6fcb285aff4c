/*
 * Wraps the system's web view in the application's own props and handle. Callers get plain values
 * instead of native events: a message arrives as its text, a navigation as its URL and whether the
 * page can go back. The handle passes its calls on to the mounted view.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView as SystemWebView, type WebViewProps as SystemWebViewProps } from 'react-native-webview';
import type { WebViewProps } from './types';

const bareForm = {
  mixedContentMode: 'compatibility',
  dataDetectorTypes: ['none'],
  hideKeyboardAccessoryView: true,
  automaticallyAdjustContentInsets: false,
  startInLoadingState: true,
} satisfies SystemWebViewProps;

export function WebView({
  ref,
  url,
  keyboardWithoutTap = false,
  isBareForm = false,
  renderError,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onError,
  onMessage,
  onNavigationStateChange,
  ...props
}: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  // Each call looks up view.current anew and does nothing while no view is mounted.
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));
  // The order of the props decides who wins: the caller's come first, the bare form overrides
  // them, and the settings written out below override both, so a caller cannot loosen the origins
  // or the permissions.
  return (
    <SystemWebView
      {...props}
      {...(isBareForm && bareForm)}
      ref={view}
      source={{ uri: url }}
      originWhitelist={['http://*', 'https://*']}
      javaScriptEnabled
      domStorageEnabled
      setSupportMultipleWindows={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      // Links open anybody's page here, and Android would tell it what the application may know, without a question.
      geolocationEnabled={false}
      mediaCapturePermissionGrantType="deny"
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      keyboardDisplayRequiresUserAction={!keyboardWithoutTap}
      {...(renderError && { renderError: () => renderError(() => view.current?.reload()) })}
      onLoadStart={() => onLoadStart?.()}
      onLoad={() => onLoad?.()}
      onLoadEnd={() => {
        // Focus is asked for before the caller hears of the end of loading, and only for a bare
        // form whose keyboard may open without a tap.
        if (isBareForm && keyboardWithoutTap) view.current?.requestFocus();
        onLoadEnd?.();
      }}
      onError={() => onError?.()}
      // Pages only get the way to answer when somebody listens.
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={state =>
        onNavigationStateChange?.({ url: state.url, canGoBack: state.canGoBack })
      }
    />
  );
}
