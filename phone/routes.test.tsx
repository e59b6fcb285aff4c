import { CommonActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native/pure';
import { ScreenOnItsWay } from '@/app/navigators/ScreenOnItsWay';
import { store } from '@/app/store';
import { SET_CURRENT_FRAME } from '@/core/actionTypes';
import { currentRouteName, navigationRef } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import {
  actionsBefore,
  fittingParams,
  signedInRouteNames,
  signedOutRouteNames,
} from '../journeys/routes/routesToOpen';
import { SERVICE_ORIGIN } from './standIns/network';
import { doWindowsMove } from './standIns/windows';
import { arriveAt, eventually, press, runApplication, settle, signIn } from './support/application';

const service = runApplication();

/** Opens the route over the present screen, lets it load, and puts everything back. */
async function visit(name: RouteName) {
  // The dialog before is still leaving.
  await new Promise(setImmediate);
  if (doWindowsMove()) await settle();
  const before = navigationRef.getRootState();
  try {
    const params = fittingParams(name, service().world, SERVICE_ORIGIN);
    // The screens of a frame are reached from its card, which has made it the current one.
    const id = params && 'frameId' in params ? params.frameId : undefined;
    if (typeof id === 'number') act(() => void store.dispatch({ type: SET_CURRENT_FRAME, payload: { id } }));
    const actions = actionsBefore(name, service().world, SERVICE_ORIGIN);
    for (const action of actions) act(() => void store.dispatch(action));
    if (actions.length > 0) await settle();
    // A loader leads on as soon as it is rendered, so the route is looked for among all that came.
    const seen = new Set([currentRouteName()]);
    const stopLooking = navigationRef.addListener('state', () => seen.add(currentRouteName()));
    act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
    await eventually(() => expect(screen.UNSAFE_queryAllByType(ScreenOnItsWay)).toHaveLength(0));
    await settle();
    stopLooking();
    expect([...seen]).toContain(name);
  } finally {
    // After a crash the whole tree is gone, and the routes that follow would fail with it.
    if (!navigationRef.isReady()) await press('Retry');
    await eventually(() => expect(navigationRef.isReady()).toBe(true));
    act(() => navigationRef.resetRoot(before));
  }
}

beforeAll(async () => {
  await press('Skip');
  await arriveAt('Login');
});

describe('signed out', () => {
  test.each(signedOutRouteNames)('%s draws', visit);
});

describe('signed in', () => {
  beforeAll(() => signIn('hannah'));
  test.each(signedInRouteNames)('%s draws', visit);
});
