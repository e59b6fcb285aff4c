import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import { NoInternetBar } from '@/components/NoInternetBar';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { color } from '@/kit/theme/colorPalette';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch, useIsConnected } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { settingsPage } from '../settingsPage';
import { GetHelp } from '../shared/GetHelp';
import { useRedirectToFAQ } from '../shared/useRedirectToFAQ';
import { StarRating } from './StarRating';
import { StoreDialogue } from './StoreDialogue';

const MAX_LENGTH = 160;
/** From this rating on, the user is asked to repeat it in the store. */
const HAPPY_STARS = 4;

function OtherWays() {
  const links = [useRedirectToFAQ(), GetHelp.open].map(onPressText => ({ onPressText, style: styles.link }));
  return (
    <View style={styles.box}>
      <NText tl="common.yourFeedback" typeScale="heading4" accessibilityRole="header" />
      <NText tl="common.yfBodyPart1" typeScale="bodySmall" />
      <NText tl="common.yfBodyPart2" typeScale="bodySmall" linkTextParams={links} />
    </View>
  );
}

/** A rating of the application with a few words about it. */
export function FeedbackContainer() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const toast = useToast();
  const isConnected = useIsConnected();
  const largeText = useLargeText();
  const [starValue, setStarValue] = useState(0);
  const [feedback, setFeedback] = useState('');
  const [isSending, setIsSending] = useState(false);
  const storeDialogue = useRef<ModalHandle>(null);

  async function submitFeedback() {
    if (isSending) return;
    if (starValue === 0) return toast.fail(t('common.feedbackNotRated'));
    if (feedback === '') return toast.fail(t('common.feedbackEmpty'));
    analytics.logEvent('submit_feedback', { star: starValue });
    setIsSending(true);
    try {
      await dispatchPromise(
        { type: types.SUBMIT_FEEDBACK, payload: { feedbacks: { starValue, feedback } } },
        dispatch,
      );
      if (starValue >= HAPPY_STARS) return storeDialogue.current?.open();
      close();
      toast.say(t('common.feedbackThankYou'));
    } catch {
      toast.say(t('common.errorOccured'));
    } finally {
      setIsSending(false);
    }
  }
  return (
    <View style={settingsPage.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[settingsPage.column, styles.column]}
      >
        <NText tl="common.shareYourFeedback" typeScale="heading2NotoSans" accessibilityRole="header" />
        <StarRating value={starValue} onChange={setStarValue} />
        <FormKitTextInput
          testID="tiFeedbackMessage"
          placeholder={t('common.addDetails')}
          multiline
          numberOfLines={4}
          maxLength={MAX_LENGTH}
          autoCorrect={false}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          backgroundColor={color.grey100}
          onChange={setFeedback}
          style={[styles.message, { fontSize: largeText ? 20 : 18 }]}
        />
        <PrimaryButton
          tl="common.submit"
          testID="Send"
          disabled={!isConnected}
          loading={isSending}
          onPress={submitFeedback}
        />
        <OtherWays />
      </ScrollView>
      <KeyboardSpace />
      <NoInternetBar />
      <StoreDialogue ref={storeDialogue} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20 },
  message: { minHeight: 128, borderRadius: 12 },
  box: { gap: 10, padding: 16, borderRadius: 12, backgroundColor: color.grey100 },
  link: { fontFamily: FONT_FAMILY_BODY_BOLD, textDecorationLine: 'underline' },
});
