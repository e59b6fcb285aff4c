/*
 * Shows a web page with a spinner centred over it until a load has ended. Nothing sets `isLoading`
 * to true again, so later loads in the same view run without the spinner. A page that fails gives
 * way to the view of `pageFailure`, as in `CoveredWebView`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/kit/display/Spinner';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { PAGE_SPINNER } from './CoveredWebView';
import { pageFailure } from './pageFailure';

type WebViewComponentProps = Pick<
  WebViewProps,
  'url' | 'injectedJavaScript' | 'injectedJavaScriptBeforeContentLoaded'
>;

/** A web page as a part of a screen; it fills its parent. */
export function WebViewComponent(props: WebViewComponentProps) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.fill}>
      <WebView
        {...props}
        cacheEnabled={false}
        renderError={pageFailure}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={styles.centre}>
          <Spinner color={PAGE_SPINNER} />
        </View>
      )}
    </View>
  );
}

/**
 * `centre` lies over the whole page, and lets touches through while the spinner turns.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
