/*
 * Lists the offered languages over the sign-in background and applies the one that is pressed.
 * Mounting it requests the system features, and the list is computed from a selector, so it can
 * change while it is on screen. What follows a choice is left to the caller through onChosen,
 * which lets the login and the first start share the list.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SignInBackground } from '@/assets/pictures/backgrounds';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import * as types from '@/core/actionTypes';
import { languageInTime } from '@/i18n/languageInTime';
import { getLanguages, type OfferedLanguage } from '@/i18n/languageList';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { KitText } from '@/kit/text/KitText';
import { selectIsLocaleSpanishEnabled } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The offered languages, each by its own name. */
export function LanguageList({ onChosen }: { onChosen: () => void }) {
  const dispatch = useAppDispatch();
  const languages = getLanguages(useSelector(selectIsLocaleSpanishEnabled));
  // A ref takes effect at once, without waiting for a render, so a second press in the same moment
  // already sees it.
  const isBusy = useRef(false);
  useEffect(() => {
    dispatch({ type: types.GET_SYSTEM_FEATURES });
  }, [dispatch]);

  async function choose({ code }: OfferedLanguage) {
    // While one language is being prepared, a press on another is dropped, not queued.
    if (isBusy.current) return;
    isBusy.current = true;
    // Awaited before the locale is stored and onChosen moves on, so the next screen is not reached
    // ahead of this step.
    await languageInTime(code);
    isBusy.current = false;
    dispatch({ type: types.SET_LANGUAGE_SETTING, payload: { locale: code } });
    onChosen();
  }

  return (
    <View style={styles.page}>
      <StatusBar translucent backgroundColor="#00000000" barStyle="dark-content" />
      <View style={StyleSheet.absoluteFill}>
        <SignInBackground />
      </View>
      <SafeAreaViewFixed style={styles.page}>
        <ScrollView contentContainerStyle={styles.list}>
          {languages.map(language => (
            <GuardedButton
              key={language.code}
              testID={`language-${language.code}`}
              onPress={() => choose(language)}
              style={styles.line}
            >
              <KitText textStyle="title2" color="teal900" lang={language.code}>
                {language.name}
              </KitText>
            </GuardedButton>
          ))}
        </ScrollView>
      </SafeAreaViewFixed>
    </View>
  );
}

/**
 * page is used twice, for the outer view and the safe area; it has to be transparent there for the
 * background to show through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'transparent' },
  list: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  line: { minWidth: 220, alignItems: 'center', paddingVertical: 15, paddingHorizontal: 24 },
});
