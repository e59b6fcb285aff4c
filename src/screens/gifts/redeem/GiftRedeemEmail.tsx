import { Keyboard } from 'react-native';
import { behindLoader } from '@/components/loader/behindLoader';
import { WizardForm } from '@/components/wizard/WizardForm';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { dropRoutes } from '@/navigation/dropRoutes';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { acceptedEmail, EmailField } from '../EmailField';
import { validateTrimmed } from '../wizard/wizardRules';

/** Redeems the code on the frame and leads to the gift's greetings, where it has any. */
export function GiftRedeemEmail() {
  const t = useTranslate();
  const { giftCode, frameId } = useRouteParams<'GiftRedeemEmail'>();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();

  /** Resolves with whether there are greetings to show. */
  async function redeem(giftEmail: string) {
    await dispatchPromise(
      { type: types.REDEEM_GIFT_CODE, payload: { frameId, giftCode, giftEmail } },
      dispatch,
    );
    dispatch({ type: types.GET_FRAME_GIFT, payload: { frameId } });
    return dispatchPromise({ type: types.GET_FRAME_GIFT_GREETINGS, payload: { frameId } }, dispatch).then(
      answer => !!answer?.greetings.length,
      () => false,
    );
  }

  async function submit(values: Record<string, unknown>) {
    const giftEmail = acceptedEmail(t, values, dispatch);
    if (!giftEmail) return;
    Keyboard.dismiss();
    analytics.logAction('gift_redeem_confirm');
    const hasGreetings = await behindLoader(navigation, () => redeem(giftEmail)).catch(text => {
      toast.fail(text, { icon: 'invalid' });
      throw text;
    });
    if (!navigation.isFocused()) return toast.say(t('gifting.giftIsReady!'), { theme: 'green' });
    if (!hasGreetings) return navigation.returnTo('Frames');
    navigation.navigate('GiftViewMessages', { frameId });
    // The code is used up, so that there is no way back to it.
    dropRoutes('GiftSetupCode', 'GiftRedeemEmail');
  }
  return (
    <WizardForm
      form="GiftRedeemEmail"
      titleTl="common.Email"
      descriptionTl="gifting.whatIsYourEmail"
      descriptionStyle="subhead"
      buttonTl="gifting.redeemNow"
      validate={validateTrimmed('email')}
      onSubmit={submit}
    >
      <EmailField />
    </WizardForm>
  );
}
