/*
 * Presents a sheet with a picture, a greeting and one button that closes it. Taking the sheet
 * away, by whatever route, is what switches the RECENTLY_UNARCHIVED flag off, so the button itself
 * only has to close.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WelcomeBackIllustration } from '@/assets/pictures/storyPictures';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Sheet } from '@/components/dialogs/Sheet';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { RECENTLY_UNARCHIVED } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { screenWidth } from '@/platform/screenSize';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Greets, once, the owner of an account that has come out of the archive. */
export function WelcomeBackPrompt() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { bottom } = useSafeAreaInsets();
  // The effect does nothing on mounting; its returned cleanup does the work. Dispatching there
  // rather than in the button's handler covers closings that don't pass through the button.
  useEffect(
    () => () => {
      dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: [{ name: RECENTLY_UNARCHIVED, value: false }] });
    },
    [dispatch],
  );
  return (
    <Sheet hasCloseBtn={false} label={t('users.welcomeBack')}>
      <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
        <WelcomeBackIllustration width={side} height={side} />
        <NText tl="users.welcomeBack" typeScale="heading1" align="center" accessibilityRole="header" />
        <NText tl="users.unarchiveAccountSuccess" align="center" />
        <ButtonCTA
          type="filled-rounded"
          tl="common.letsGo"
          testID="letsGo"
          throttleTime={2000}
          onPress={close}
          style={styles.button}
        />
      </View>
    </Sheet>
  );
}

/**
 * Half the screen's width, at most 240: a width of 390 gives 195, one of 600 gives 240. Computed
 * once when the module loads, so it doesn't follow later changes of size.
 */
const side = Math.min(screenWidth / 2, 240);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingTop: 40 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
