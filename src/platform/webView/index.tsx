import { useImperativeHandle, useRef } from 'react';
import { WebView as SystemWebView } from 'react-native-webview';
import type { WebViewProps } from './types';

export function WebView({
  ref,
  url,
  keyboardWithoutTap = false,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onError,
  onMessage,
  onNavigationStateChange,
  ...props
}: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));
  return (
    <SystemWebView
      {...props}
      ref={view}
      source={{ uri: url }}
      originWhitelist={['http://*', 'https://*']}
      javaScriptEnabled
      domStorageEnabled
      setSupportMultipleWindows={false}
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      keyboardDisplayRequiresUserAction={!keyboardWithoutTap}
      onLoadStart={() => onLoadStart?.()}
      onLoad={() => onLoad?.()}
      onLoadEnd={() => onLoadEnd?.()}
      onError={() => onError?.()}
      // Pages only get the way to answer when somebody listens.
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={state =>
        onNavigationStateChange?.({ url: state.url, canGoBack: state.canGoBack })
      }
    />
  );
}
