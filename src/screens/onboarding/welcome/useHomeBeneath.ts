import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

const FIRST_RENDER_MS = 100;

/** For the screen that a stack starts on in place of the tabs: going back from it leads there all the same. */
export function useHomeBeneath() {
  const navigation = useNavigation();
  useEffect(() => {
    const timer = setTimeout(() => {
      const state = navigation.getState();
      if (!state || state.routes[0]?.name === 'Home') return;
      // A link to a tab that waited for the sign-in has opened the tabs over this screen, and is what the user wants.
      const tabs = state.routes.findIndex(({ name }) => name === 'Home');
      const routes =
        tabs > 0 ? state.routes.slice(tabs) : [{ name: 'Home', key: `Home-${state.key}` }, ...state.routes];
      navigation.dispatch({
        ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
        target: state.key,
      });
    }, FIRST_RENDER_MS);
    return () => clearTimeout(timer);
  }, [navigation]);
}
