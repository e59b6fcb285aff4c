import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { HeaderBack } from '@/components/headers/HeaderBack';
import { HeaderCenterTText } from '@/components/headers/HeaderCenterTText';
import { headerEdge } from '@/components/headers/headerEdge';
import type { TextKey } from '@/i18n/i18n';
import type { HeaderPlan, RouteEntry } from '@/navigation/routeTable';
import { GoogleCategoriesTitle } from './headers/GoogleCategoriesTitle';
import { HeaderBackWebView } from './headers/HeaderBackWebView';
import { HeaderHelp } from './headers/HeaderHelp';
import { HeaderMore } from './headers/HeaderMore';
import { HeaderUploadMonitor } from './headers/HeaderUploadMonitor';

export interface OpenRoute {
  name: string;
  params?: object;
}

/** Our buttons bring shapes of their own; iOS would lay its glass behind them. */
export const plainHeaderButtons: NativeStackNavigationOptions = {
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
};

const gestures: Record<NonNullable<RouteEntry['gesture']>, NativeStackNavigationOptions> = {
  vertical: { gestureEnabled: true, gestureDirection: 'vertical' },
  horizontal: { gestureEnabled: true, gestureDirection: 'horizontal' },
  none: { gestureEnabled: false },
};

function titleOf({ title, titleComponent }: HeaderPlan, route: OpenRoute) {
  const params = route.params as { title?: TextKey } | undefined;
  if (titleComponent === 'googleCategories') return () => <GoogleCategoriesTitle />;
  if (titleComponent === 'uploadMonitor') return () => <HeaderUploadMonitor route={route} />;
  if (titleComponent === 'beneficiary') {
    return () => <HeaderCenterTText tl={params?.title ?? 'digitalSuccession.addBeneficiary'} />;
  }
  // Without one the toolkit would render an empty heading.
  return () => title && <HeaderCenterTText tl={title} />;
}

function header(plan: HeaderPlan, route: OpenRoute): NativeStackNavigationOptions {
  const { left, right } = plan;
  return {
    headerShown: true,
    title: '',
    ...plainHeaderButtons,
    headerTitle: titleOf(plan, route),
    headerLeft:
      left &&
      (() => (
        <View style={headerEdge}>
          {left === 'web' ? (
            <HeaderBackWebView route={route} />
          ) : (
            <HeaderBack route={left === 'route' ? route : undefined} />
          )}
        </View>
      )),
    headerRight:
      right &&
      (() => (
        <View style={headerEdge}>
          {right === 'help' ? <HeaderHelp route={route} /> : <HeaderMore route={route} />}
        </View>
      )),
  };
}

/** The toolkit's options for a route of the table; what the table leaves open is the navigator's default. */
export function screenOptions(entry: RouteEntry, route: OpenRoute): NativeStackNavigationOptions {
  const { animation, orientation, gesture, isOverlay } = entry;
  return {
    ...(entry.header ? header(entry.header, route) : { headerShown: false }),
    ...(animation && { animation }),
    ...(orientation && { orientation }),
    // From the edge only: iOS would take any swipe over a photo or a slider for the way back.
    fullScreenGestureEnabled: gesture === 'vertical',
    ...(gesture && gestures[gesture]),
    ...(isOverlay && { presentation: 'containedTransparentModal' }),
  };
}
