import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { WizardForm } from '@/components/wizard/WizardForm';
import { familyText } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { shareSheet } from '@/platform/shareSheet';
import { useToast } from '@/state/notifications/toastHooks';
import { selectGiftSetup } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useRunLater } from '@/state/useRunLater';
import { acceptedEmail, EmailField } from '../EmailField';
import { useGiftDetails } from './useGiftDetails';
import { validateTrimmed } from './wizardRules';

/** The system's sheet cannot open while the dialog is still closing. */
const SHARE_DELAY_MS = 800;

const derivedCode = (relationship = '', giftId = 0) =>
  relationship.slice(0, 3).toUpperCase() + String(giftId).slice(0, 5);

export function GiftSetupEmail() {
  const t = useTranslate();
  const { giftId, recipientName } = useRouteParams<'GiftSetupEmail'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const runLater = useRunLater();
  const pending = useSelector(selectGiftSetup);
  const { stored, giftCode, save } = useGiftDetails(giftId);
  const hasOfferedReshare = useRef(false);

  function share(email: string) {
    const message = t('gifting.shareCode', {
      receiver: recipientName,
      occasion: familyText('gifting.occasion', stored.occasion ?? ''),
      email,
      code: giftCode || derivedCode(stored.relationship, giftId),
    });
    analytics.logAction('gift_code_share_now');
    shareSheet.share({ message }).catch(toast.fail);
  }

  async function submit(values: Record<string, unknown>) {
    const email = acceptedEmail(t, values, dispatch);
    if (!email) return;
    if (stored.recipientEmail && email !== stored.recipientEmail && !hasOfferedReshare.current) {
      Keyboard.dismiss();
      hasOfferedReshare.current = true;
      const onPressShare = () => runLater(() => share(email), SHARE_DELAY_MS);
      return navigation.navigate('ReshareGiftCodeDialog', { onPressShare });
    }
    await save('recipientEmail', email, 'GiftSetupEmail');
    hasOfferedReshare.current = false;
    analytics.logAction('gift_setup_email');
    if (navigation.isFocused()) navigation.navigate('GiftSetupTimezone', { giftId, recipientName });
  }
  return (
    <WizardForm
      form="GiftSetupEmail"
      titleTl="gifting.whatIsEmail"
      descriptionTl="gifting.thisIsRequiredForRecipiemt"
      tp={{ recipientName }}
      initialValues={{ email: stored.recipientEmail || pending.recipientEmail }}
      validate={validateTrimmed('email')}
      onSubmit={submit}
    >
      <EmailField />
    </WizardForm>
  );
}
