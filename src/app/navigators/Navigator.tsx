import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { ToasterService } from '@/core/toasterService';
import { color } from '@/kit/theme/colorPalette';
import { Toaster } from '@/kit/toaster/Toaster';
import { fetchLateScreens, prepareLikelyScreens } from '@/navigation/lateScreen';
import { currentRouteName, frontNavigation, navigationRef } from '@/navigation/navigation';
import { hardwareBack } from '@/platform/hardwareBack';
import { systemBars } from '@/platform/systemBars';
import { selectIsAccountArchived, selectUsername } from '@/state/selectors';
import { BlankScreen } from './BlankScreen';
import { hasDarkGround } from './darkGround';
import { OnboardingTooltip } from './OnboardingTooltip';
import { RootNavigator } from './RootNavigator';
import { shieldNewPage } from './shieldNewPage';

let shownLight: boolean | undefined;

function adaptBars() {
  const state = navigationRef.getRootState();
  if (!state || !currentRouteName()) return;
  const light = hasDarkGround(state);
  // A viewer that closes leaves dark symbols, which the next dark page must not keep.
  if (light === shownLight && !light) return;
  shownLight = light;
  setTimeout(() => systemBars.changeBarColors(light, '#50000000', 'transparent'), 300);
}

function followPage() {
  adaptBars();
  shieldNewPage();
}

function goBack(): boolean {
  const canGoBack = frontNavigation.canGoBack();
  if (canGoBack) frontNavigation.goBack();
  return canGoBack;
}

const archivedStart = { index: 1, routes: [{ name: 'Login' }, { name: 'AccountArchived' }] };
const PAUSE_AFTER_SIGN_IN = 100;

/** A page whose content is still on its way is white, as the pages are. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: color.white } };

/** Builds the whole tree anew for each user; between signing in and the new tree a blank screen shows. */
export function Navigator() {
  const username = useSelector(selectUsername);
  const isArchived = useSelector(selectIsAccountArchived);
  const user = isArchived ? undefined : username;
  const previousUser = useRef(user);
  const [readyUser, setReadyUser] = useState(user);

  const isPausing = user !== undefined && previousUser.current === undefined && readyUser !== user;
  useEffect(() => {
    if (!isPausing) {
      previousUser.current = user;
      setReadyUser(user);
      return;
    }
    const timer = setTimeout(() => setReadyUser(user), PAUSE_AFTER_SIGN_IN);
    return () => clearTimeout(timer);
  }, [user, isPausing]);

  useEffect(prepareLikelyScreens, []);
  useEffect(() => void fetchLateScreens(), []);

  // Before the screens subscribe, which are asked first.
  useLayoutEffect(() => hardwareBack.subscribe(goBack), []);

  return (
    <OnboardingTooltip>
      {isPausing ? (
        <BlankScreen />
      ) : (
        <NavigationContainer
          key={user}
          ref={navigationRef}
          theme={theme}
          navigationInChildEnabled
          documentTitle={{ enabled: false }}
          initialState={isArchived ? archivedStart : undefined}
          onReady={() => {
            shownLight = undefined;
            followPage();
          }}
          onStateChange={followPage}
        >
          <RootNavigator />
        </NavigationContainer>
      )}
      {/* Outside the tree, so that the reason of a sign-out can be read after it. */}
      <Toaster ref={ToasterService.setGlobalToaster} />
    </OnboardingTooltip>
  );
}
