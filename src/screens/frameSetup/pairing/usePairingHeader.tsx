/*
 * Sets the header of the pairing screen and guards the way out of it. A back step either does
 * nothing, while locked, or opens a bottom sheet that asks whether to stop. The answer removes
 * routes from the navigation: the sheet alone to stay, or the sheet and the pairing screen to
 * stop.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { TextKey } from '@/i18n/i18n';
import { dropRoutes } from '@/navigation/dropRoutes';
import { type Navigation, useAppNavigation } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import { analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/os';
import { useSteeredBack } from '@/screens/members/shared/useSteeredBack';
import { GetHelp } from '@/screens/settings/shared/GetHelp';

function askToStop(navigation: Navigation) {
  // Takes the routes now and returns the handler that drops them later, so both answers share one
  // body.
  const closing =
    (...routes: RouteName[]) =>
    () => {
      dropRoutes(...routes);
      analytics.logEvent('cancel_close_pairing');
    };
  // Also serves as `onDismiss`, so closing the sheet without an answer counts as staying.
  const stay = closing('BottomSheet');
  // The sheet lies above the pairing screen, so both have to go; dropping the pairing screen alone
  // would leave the question open.
  const stop = closing('BottomSheet', 'FramePairingWebView');
  navigation.navigate('BottomSheet', {
    contentComponent: (
      <>
        <LegacyTText
          tl="frames.ifYouGoBackNowThePairingWillBeStopped"
          textStyle="footnote"
          textAlign="center"
          style={styles.warning}
        />
        {/* An iPhone's rows bring their own. */}
        {!isIOS && <ButtonDivider />}
      </>
    ),
    buttons: [
      { tl: 'frames.stopPairingGoBack', textColor: 'red', onPress: stop },
      { tl: 'frames.stayHere', textColor: 'blue', onPress: stay },
    ],
    onDismiss: stay,
  });
}

/** Title, help and the way back, which asks first and is closed while `isLocked`. */
export function usePairingHeader(title: TextKey | undefined, isLocked: boolean) {
  const navigation = useAppNavigation();
  const textStyle = useLargeText() ? 'bigHeadline' : 'headline';
  // Checks the lock itself, since a back step need not come from the header button that
  // `disableBackButton` turns off.
  useSteeredBack(() => {
    if (!isLocked) askToStop(navigation);
  });
  // Runs again when the lock, title or text size changes, which keeps the header in step with the
  // pairing. The lock travels as a route parameter, next to the handler for help.
  useEffect(() => {
    navigation.setParams({ onPressHelp: GetHelp.open, disableBackButton: isLocked });
    navigation.setOptions({
      // An iPhone's swipe would leave without the question.
      gestureEnabled: false,
      headerTitle: () =>
        title && <LegacyTText tl={title} textStyle={textStyle} color="black" accessibilityRole="header" />,
    });
  }, [navigation, isLocked, title, textStyle]);
}

const styles = StyleSheet.create({ warning: { padding: 20 } });
