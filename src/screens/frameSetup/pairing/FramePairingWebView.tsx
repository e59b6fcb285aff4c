/*
 * Runs the pairing web page and follows it to its end. Messages from the page decide whether the
 * way back is locked, while the URL it moves to decides the result. On success the web view gives
 * way to a waiting view, and `useNewFrame` polls until the frame is listed and opens the naming
 * screen. On refusal a toast appears and the screen closes.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useFrontAnnouncement } from '@/components/useFrontAnnouncement';
import { pageFailure } from '@/components/webPage/pageFailure';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { ProgressRing } from '@/kit/display/ProgressRing';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { config } from '@/platform/appConfig';
import { WebView } from '@/platform/webView';
import type { WebViewHandle, WebViewNavigation } from '@/platform/webView/types';
import { useToast } from '@/state/notifications/toastHooks';
import { selectLanguageCode } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { SetupText } from '../SetupText';
import { pairingEndOf, pairingStatusOf, urlScript, withLanguage } from './pairingProtocol';
import { useNewFrame } from './useNewFrame';
import { usePairingHeader } from './usePairingHeader';

/**
 * Covers the whole screen and announces its text. While the page loads, it lies over the web view,
 * which goes on loading underneath.
 */
function Waiting({ tl }: { tl: TextKey }) {
  const t = useTranslate();
  useFrontAnnouncement(t(tl));
  return (
    <View style={styles.waiting}>
      <View style={styles.upperHalf}>
        <ProgressRing size={64} color={color.blue} />
        <SetupText size="body" tl={tl} />
      </View>
    </View>
  );
}

export function FramePairingWebView() {
  const t = useTranslate();
  const { webViewUrl, serial, modelName } = useRouteParams<'FramePairingWebView'>();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const toast = useToast();
  const url = withLanguage(webViewUrl, useSelector(selectLanguageCode));
  const page = useRef<WebViewHandle>(null);
  // A ref and not state, because a second navigation event can arrive before the next render and
  // has to see the change at once.
  const hasEnded = useRef(false);
  // With a serial number in the route, pairing counts as running from the start and back is
  // locked. With an empty one, back stays open until the page reports a status such as `started`.
  const [isPairing, setIsPairing] = useState(serial !== '');
  const [isLoaded, setIsLoaded] = useState(false);
  // Undefined means not paired yet, so tests compare with undefined and do not rely on truthiness.
  const [pairedSerial, setPairedSerial] = useState<string>();

  const isPaired = pairedSerial !== undefined;
  // Does nothing while the serial number is undefined; setting it starts the polling.
  const isOverdue = useNewFrame(pairedSerial);
  const title = isPaired ? 'common.connected' : 'common.connecting';
  // The lock holds through the wait after a success too, and opens when the page fails or the new
  // frame is overdue. Without a model name the header has no title.
  usePairingHeader(modelName ? title : undefined, isPairing && !isOverdue);
  useEffect(() => void dispatch({ type: types.DONT_DISPLAY_UPLOAD_DIALOG }), [dispatch]);

  function readMessage(text: string) {
    const status = pairingStatusOf(text);
    // `started` and `success` keep the lock, `failed` lifts it. A message without a known status
    // changes nothing.
    if (status) setIsPairing(status !== 'failed');
  }

  function readUrl({ url }: WebViewNavigation) {
    const end = pairingEndOf(url, config.urls.pairingWebappUrl);
    if (!end || hasEnded.current) return;
    // Set before anything else happens, so that a repeated event cannot show the toast or close
    // the screen twice.
    hasEnded.current = true;
    page.current?.stopLoading();
    // Uses the serial number from the closing URL, not the one from the route, which may be empty.
    if (end.isPaired) return setPairedSerial(end.serial);
    toast.fail(t('frames.unableToPairThisFrame'));
    close();
  }

  // Once paired, the web view is unmounted, so it sends no more events while the frame is awaited.
  // The loading cover comes after the web view in the tree and so lies on top of it.
  return (
    <View style={styles.page}>
      {!isPaired && (
        <WebView
          ref={page}
          url={url}
          injectedJavaScriptBeforeContentLoaded={urlScript(url)}
          scrollEnabled={false}
          keyboardWithoutTap={serial === ''}
          isBareForm
          renderError={pageFailure}
          onLoadEnd={() => setIsLoaded(true)}
          // A page that never came cannot report the failure that opens the way back.
          onError={() => setIsPairing(false)}
          onMessage={readMessage}
          onNavigationStateChange={readUrl}
        />
      )}
      {isPaired && <Waiting tl="frames.syncingFrameSettings" />}
      {!isPaired && !isLoaded && <Waiting tl="frames.connectingToLumora" />}
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  waiting: { ...StyleSheet.absoluteFill, backgroundColor: color.mistBlue02 },
  upperHalf: {
    height: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 32,
    backgroundColor: color.white,
  },
});
