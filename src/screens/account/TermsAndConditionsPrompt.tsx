/*
 * Holds the user at new terms until they are accepted. A checkbox enables the confirm button, and
 * confirming records the acceptance through an action and closes the screen. The hardware back
 * button is blocked meanwhile, and without a connection confirming only shows a toast.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Checkbox } from '@/components/forms/Checkbox';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { hardwareBack } from '@/platform/hardwareBack';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { TermsPage } from './TermsPage';

/** New terms, which the user accepts before going on. */
export function TermsAndConditionsPrompt() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const { version } = useRouteParams<'TermsAndConditionsPrompt'>();
  const [isAgreed, setIsAgreed] = useState(false);
  const largeText = useLargeText();
  const isConnected = useSelector(selectIsConnected);
  const toggle = () => setIsAgreed(!isAgreed);
  // Answering true marks the back press as handled, so it doesn't leave the screen. The value
  // returned by subscribe serves as the effect's cleanup, which limits the block to the time in
  // focus; without useCallback it would subscribe anew on every render.
  useFocusEffect(useCallback(() => hardwareBack.subscribe(() => true), []));

  // Offline it returns before the dispatch, leaving the screen open and the box ticked for another
  // try.
  function confirm() {
    if (!isConnected) {
      toast.offline();
      return;
    }
    // The key is left out when the route gave no version: version 3 yields { version: 3 }, none
    // yields an empty object. Closing follows at once, without waiting for a result.
    dispatch({ type: types.ACCEPT_TNC_LICENSE, payload: version === undefined ? {} : { version } });
    close();
  }
  // The whole row toggles, so a tap on the text counts too. It is neither an accessibility element
  // nor a tab stop of its own, which leaves the checkbox as the one control that assistive
  // technology meets.
  return (
    <TermsPage
      bottom={
        <>
          <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.row}>
            <Checkbox
              accessibilityLabel={t('users.iveReadAndAgreedToTheTermsOfService')}
              checked={isAgreed}
              onToggle={toggle}
              color="blue"
              testID="agreeToTerms"
            />
            <LegacyTText
              tl="users.iveReadAndAgreedToTheTermsOfService"
              textStyle={largeText ? 'subhead' : 'footnote'}
              color="black"
              style={styles.text}
            />
          </Pressable>
          <KitButton block testID="Confirm" disabled={!isAgreed} onPress={confirm} style={styles.confirm}>
            <KitButton.Text>{t('common.confirm')}</KitButton.Text>
          </KitButton>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '80%', minHeight: 44, gap: 12 },
  text: { flexShrink: 1 },
  confirm: { width: '80%', alignSelf: 'center' },
});
