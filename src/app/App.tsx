import { Component, type ErrorInfo, lazy, type ReactNode, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { reportRenderError } from '@/components/reportRenderError';
import { NText } from '@/components/text/NText';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { expectNewScreens } from '@/listeners/incomingLinks';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import { splashScreen } from '@/platform/splashScreen';
import { updates } from '@/platform/updates';
import { afterFrame } from './afterFrame';
import { Navigator } from './navigators/Navigator';
import { isStartPrepared, prepareStart } from './prepareStart';
import { serveRequests, store } from './store';
import { useShare } from './useShare';
import { WindowFrame } from './WindowFrame';

// "?catalogue" in the URL of a development build shows the controls in place of the application.
const Catalogue =
  process.env.EXPO_PUBLIC_IS_RELEASE !== 'true' && globalThis.location?.search?.includes('catalogue')
    ? lazy(async () => ({ default: (await import('./navigators/CatalogueNavigator')).CatalogueNavigator }))
    : undefined;

// The first screen takes the launch picture away when it has something to show.
splashScreen.keep();

/** A browser tells the margins of its screen only after a first drawing, and mostly there are none. */
const wholeWindow = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: screenWidth, height: screenHeight },
};

interface BoundaryState {
  hasFailed: boolean;
}

/** Records a tree that fails to render and offers to render it again. */
class RootBoundary extends Component<{ children: ReactNode }, BoundaryState> {
  override state: BoundaryState = { hasFailed: false };

  static getDerivedStateFromError(): BoundaryState {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    reportRenderError(error, info, 'ErrorBoundaryRoot');
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.centre}>
        <NText tl="common.errorOccured" align="center" />
        <ButtonCTA tl="common.retry" onPress={() => this.setState({ hasFailed: false })} />
      </View>
    );
  }
}

/** Holds the screens back until the saved state and the fonts are there. */
function RestoreGate({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(isStartPrepared);
  useEffect(() => {
    void prepareStart().then(() => setIsReady(true));
  }, []);
  useEffect(() => {
    if (isReady) afterFrame(serveRequests);
  }, [isReady]);
  if (isReady) return children;
  return (
    <View style={styles.centre}>
      <NText tl="common.loading" />
    </View>
  );
}

const Share = lazy(async () => ({ default: (await import('./Share')).Share }));

/**
 * Share sheets open the application itself, running or not; each share gets screens of its own. They lie over what is
 * open, and one that has started the application comes alone.
 */
function Pages() {
  const share = useShare();
  const [isAlone, setIsAlone] = useState(share > 0);
  if (isAlone && !share) setIsAlone(false);
  return (
    <>
      {!isAlone && (
        <View style={styles.root} aria-hidden={share > 0}>
          <Navigator />
        </View>
      )}
      {/* While its code is on the way, what lies beneath stays mounted. */}
      <Suspense>{share > 0 && <Share share={share} isAlone={isAlone} />}</Suspense>
    </>
  );
}

export function App() {
  useEffect(() => updates.watch(), []);
  useEffect(() => expectNewScreens, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow}>
      <GestureHandlerRootView style={styles.root}>
        <Provider store={store}>
          <RootBoundary>
            <RestoreGate>
              <StatusBar translucent backgroundColor="#00000000" barStyle="light-content" />
              <WindowFrame>
                <Suspense>{Catalogue ? <Catalogue /> : <Pages />}</Suspense>
              </WindowFrame>
            </RestoreGate>
          </RootBoundary>
        </Provider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
