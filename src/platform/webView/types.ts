import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  goBack(): void;
  reload(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
}

export interface WebViewNavigation {
  url: string;
  canGoBack: boolean;
}

/** Pages open in the view itself, never in a new window; only http and https URLs load. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  url: string;
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs after each load. */
  injectedJavaScript?: string;
  incognito?: boolean;
  cacheEnabled?: boolean;
  scrollEnabled?: boolean;
  /** Lets a page put the cursor into a field by itself. */
  keyboardWithoutTap?: boolean;
  /** For a page that acts as a screen of the application: no bar over the keyboard, no insets, no detected links. */
  isBareForm?: boolean;
  /** What a phone shows in place of a page that cannot be reached; a browser has words of its own. */
  renderError?: (retry: () => void) => ReactElement;
  onLoadStart?(): void;
  onLoad?(): void;
  onLoadEnd?(): void;
  onError?(): void;
  /** A text that the page sent with `window.ReactNativeWebView.postMessage`. */
  onMessage?(text: string): void;
  onNavigationStateChange?(navigation: WebViewNavigation): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
