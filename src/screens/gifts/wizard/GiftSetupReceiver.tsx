import { useEffect } from 'react';
import { textOf } from '@/components/forms/boundField';
import { WizardField } from '@/components/wizard/WizardField';
import { WizardForm } from '@/components/wizard/WizardForm';
import { RESET_GIFT_SETUP } from '@/core/actionTypes';
import { nameFormat } from '@/i18n/forms/validators';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { useAppDispatch } from '@/state/useAppDispatch';
import { beginAnotherGift } from './useCreateGift';
import { useGiftDetails } from './useGiftDetails';
import { validateTrimmed } from './wizardRules';

export function GiftSetupReceiver() {
  const t = useTranslate();
  const { giftId } = useRouteParams<'GiftSetupReceiver'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { stored, save } = useGiftDetails(giftId);
  useEffect(() => {
    beginAnotherGift();
    dispatch({ type: RESET_GIFT_SETUP });
  }, [dispatch]);

  async function submit(values: Record<string, unknown>) {
    const recipientName = nameFormat(textOf(values.recipientName));
    await save('recipientName', recipientName, 'GiftRecipient');
    analytics.logAction('gift_setup_name');
    if (navigation.isFocused()) navigation.navigate('GiftSetupEmail', { giftId, recipientName });
  }
  return (
    <WizardForm
      form="GiftSetupReceiver"
      titleTl="gifting.whoAreYouSettingTheGiftUpFor"
      descriptionTl="gifting.setTheRecipientName"
      initialValues={{ recipientName: stored.recipientName }}
      validate={validateTrimmed('recipientName')}
      onSubmit={submit}
    >
      <WizardField
        name="recipientName"
        testID="tiName"
        accessibilityLabel={t('common.name')}
        autoFocus
        autoComplete="name"
        textContentType="name"
        maxLength={20}
      />
    </WizardForm>
  );
}
