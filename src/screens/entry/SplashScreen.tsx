/*
 * Keeps the start picture up until the offered languages are known or the wait is over, then picks
 * the first real screen. useOffers does the timing and yields one boolean; the screen's effect
 * reacts to it once, matches the phone's language against the offer and either prepares it or lets
 * the user choose.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { HomeBackground } from '@/assets/pictures/backgrounds';
import * as types from '@/core/actionTypes';
import { languageInTime } from '@/i18n/languageInTime';
import { getLanguages } from '@/i18n/languageList';
import { Spinner } from '@/kit/display/Spinner';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { deviceInfo } from '@/platform/deviceInfo';
import { splashScreen } from '@/platform/splashScreen';
import type { RootState } from '@/state/rootState';
import { selectAbTestingLoading, selectIsLocaleSpanishEnabled } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { isFirstStart } from './firstStart';
import { useStartAt } from './useStartAt';

const SHORTEST_VIEW = 800;
/** The offered languages are asked for; without a response the known ones are offered. */
const LONGEST_WAIT = 4000;

/** The phone's language when its identifier names one, as in "de_DE". */
const phoneLanguage = () => /^([^_]{2,})_/.exec(deviceInfo.localeId())?.[1];

/** True when the service has said which languages are offered, or took too long. */
function useOffers(): boolean {
  const dispatch = useAppDispatch();
  const isLoading = useSelector(selectAbTestingLoading);
  // The loading flag counts only from 'asked' on; before that, false would merely mean that no
  // request has gone out.
  const [step, setStep] = useState<'waiting' | 'asked' | 'late'>('waiting');
  useEffect(() => {
    dispatch({ type: types.CLEAR_SELECTED_ASSETS });
    let ask: ReturnType<typeof setTimeout> | undefined;
    // Covers leaving before isFirstStart has resolved, when there is no ask timer to clear yet.
    let isGone = false;
    void isFirstStart().then(isFirst => {
      if (isGone) return;
      // On a first start the request waits until the picture has been up for 800 ms: after 300 ms
      // it waits 500 more, after 1000 the delay is negative and the timer fires without waiting.
      // Later starts ask straight away.
      ask = setTimeout(
        () => {
          dispatch({ type: types.GET_ABTESTING_CONFIG });
          setStep('asked');
        },
        isFirst ? SHORTEST_VIEW - splashScreen.shownFor() : 0,
      );
    });
    // Runs from mounting, so the wait ends after 4800 ms at the latest, even if isFirstStart has
    // not answered.
    const giveUp = setTimeout(() => setStep('late'), SHORTEST_VIEW + LONGEST_WAIT);
    return () => {
      isGone = true;
      clearTimeout(ask);
      clearTimeout(giveUp);
    };
  }, [dispatch]);
  return step === 'late' || (step === 'asked' && !isLoading);
}

/** The first seconds on a new phone: they end with the welcome screens in its language, or with the question for one. */
export function SplashScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const startAt = useStartAt();
  const hasOffers = useOffers();
  // The effect can run again when a dependency changes; this keeps it from navigating twice.
  const hasLeft = useRef(false);

  useEffect(() => {
    if (!hasOffers || hasLeft.current) return;
    hasLeft.current = true;
    splashScreen.hide();
    // Read at the moment of leaving, without a subscription, so a later change of the flag does
    // not rerun the effect.
    const offered = getLanguages(selectIsLocaleSpanishEnabled(store.getState()));
    // "de_DE" yields "de". An identifier without an underscore yields undefined, matches no code
    // and so leads to the language question.
    const language = offered.find(({ code }) => code === phoneLanguage())?.code;
    if (!language) return startAt('OnboardingLanguage');
    void languageInTime(language).then(() => {
      dispatch({ type: types.SET_LANGUAGE_SETTING, payload: { locale: language } });
      startAt('OnboardingLanguage', 'Onboarding');
    });
  }, [hasOffers, dispatch, store, startAt]);

  return (
    <View style={styles.page} testID="splash">
      <StatusBar translucent backgroundColor="#00000000" barStyle="dark-content" />
      <View style={StyleSheet.absoluteFill}>
        <HomeBackground />
      </View>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
