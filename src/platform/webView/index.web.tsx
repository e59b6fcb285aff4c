/*
 * Shows a page in a sandboxed iframe and leaves its loading, history and messages to a PageFrame.
 * The effects depend on their order: the first creates the PageFrame, the second hands it the
 * props, the third opens the URL, so that open() already finds the callbacks and scripts.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { isWebUrl } from '@/platform/links/webUrl';
import { PageFrame } from './pageFrame';
import type { WebViewProps } from './types';

/** Like the web view of a phone, a page can neither replace the application nor open windows. */
const SANDBOX = 'allow-scripts allow-same-origin allow-forms allow-modals';
const frameStyle = { border: 0, width: '100%', height: '100%' };

export function WebView({ ref, url, style, testID, ...props }: WebViewProps) {
  const element = useRef<HTMLIFrameElement>(null);
  const page = useRef<PageFrame>(null);

  useEffect(() => {
    if (!element.current) return;
    const frame = new PageFrame(element.current);
    page.current = frame;
    // Ends the PageFrame's interval, which would otherwise go on after the iframe has gone.
    return () => frame.close();
  }, []);
  // Has no dependency list, so that callbacks from the latest render replace the older ones.
  useEffect(() => page.current?.update(props));
  useEffect(() => {
    if (isWebUrl(url)) page.current?.open(url);
  }, [url]);

  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    reload: () => page.current?.reload(),
    stopLoading: () => page.current?.stopLoading(),
    injectJavaScript: script => page.current?.injectJavaScript(script),
  }));

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <iframe
        ref={element}
        title="Web page"
        style={frameStyle}
        sandbox={SANDBOX}
        allow="autoplay; fullscreen"
      />
    </View>
  );
}
