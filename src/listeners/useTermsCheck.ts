import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { isTermsPromptOpen } from '@/navigation/afterTerms';
import { useAppNavigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import { appData } from '@/platform/appData';
import { appState } from '@/platform/appState';
import { selectUserToken } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const PROMPT_DELAY = 100;

/** Opens the terms of service for whoever has not accepted the newest ones; somebody who just signed up has. */
export function useTermsCheck() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const token = useSelector(selectUserToken);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a renewed session asks again
  useEffect(() => {
    let isBusy = false;
    let prompt: ReturnType<typeof setTimeout> | undefined;
    let stopWaiting: (() => void) | undefined;
    let isOver = false;
    function check() {
      isBusy = true;
      const reject = () => {
        isBusy = false;
      };
      dispatch({
        type: types.GET_CONFIG,
        key: 'tnc',
        payload: {
          resolve({ user_accepted_tnc, latest_tnc_version }) {
            isBusy = false;
            if (user_accepted_tnc !== false || isOver) return;
            const version = latest_tnc_version === undefined ? undefined : String(latest_tnc_version);
            prompt = setTimeout(() => {
              // Whoever reads the terms over it is left alone.
              if (isTermsPromptOpen()) return;
              stopWaiting?.();
              stopWaiting = whenFree(() =>
                navigation.navigate('TermsAndConditionsPrompt', version === undefined ? {} : { version }),
              );
            }, PROMPT_DELAY);
          },
          reject,
        },
      });
    }
    if (!appData.isNewUser) check();
    const unsubscribe = appState.subscribe(status => status === 'active' && !isBusy && check());
    return () => {
      isOver = true;
      clearTimeout(prompt);
      stopWaiting?.();
      unsubscribe();
    };
  }, [token, dispatch, navigation]);
}
