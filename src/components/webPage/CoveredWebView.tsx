/*
 * Lays an opaque white layer over a web view and fades it out when the page has loaded or failed.
 * The web view is mounted once the phone is connected and stays from then on. Its load events
 * drive the cover, and the caller's own handlers run after each step. While loading, the cover
 * holds a spinner or, offline, a text.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { Spinner } from '@/kit/display/Spinner';
import { color } from '@/kit/theme/colorPalette';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { selectIsConnected } from '@/state/selectors';
import { pageFailure } from './pageFailure';

export const PAGE_SPINNER = '#65b2e4';

interface CoveredWebViewProps extends WebViewProps {
  /** Covers every page while it loads, not only the first. */
  coversEachLoad?: boolean;
}

/** A web page under a white cover, which fades once the page is ready to be seen. Offline, it waits beneath. */
export function CoveredWebView({
  coversEachLoad = false,
  onLoadStart,
  onLoad,
  onError,
  ...rest
}: CoveredWebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  // Handlers read and change this at once, without waiting for a render: when an error and a load
  // both end the same page, only the first starts the fade.
  const isCovered = useRef(true);
  const isConnected = useSelector(selectIsConnected);
  const [hasBegun, setHasBegun] = useState(isConnected);
  // Set during the render, which React allows under a condition that ends it. It is not set back,
  // so a connection lost later does not unmount the page.
  if (isConnected && !hasBegun) setHasBegun(true);
  const opacity = useSharedValue(1);

  function cover() {
    isCovered.current = true;
    // A plain value ends a fade that is still running, so the cover is opaque again at once.
    opacity.value = 1;
    setIsLoading(true);
  }
  function uncover() {
    if (!isCovered.current) return;
    isCovered.current = false;
    setIsLoading(false);
    // The spinner goes first; the white layer waits 120 ms, then fades for 1200 ms, and is gone
    // 1320 ms after the load.
    opacity.value = withDelay(120, withTiming(0, { duration: 1200 }));
  }
  return (
    <View style={styles.page}>
      {hasBegun && (
        <WebView
          {...rest}
          cacheEnabled={false}
          renderError={pageFailure}
          onLoadStart={() => {
            if (coversEachLoad) cover();
            onLoadStart?.();
          }}
          onLoad={() => {
            uncover();
            onLoad?.();
          }}
          // An iPhone tells nothing else of a page that never came; the view beneath says so.
          onError={() => {
            uncover();
            onError?.();
          }}
        />
      )}
      <Animated.View style={[styles.cover, useAnimatedStyle(() => ({ opacity: opacity.value }))]}>
        {isLoading && isConnected && <Spinner color={PAGE_SPINNER} />}
        {isLoading && !isConnected && <NText tl="common.noInternetConnection" color="grey600" />}
      </Animated.View>
    </View>
  );
}

/**
 * The cover stays mounted after its fade, so it has to let touches through to the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: color.white,
  },
});
