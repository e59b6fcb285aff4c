import { textOf } from '@/components/forms/boundField';
import { WizardField } from '@/components/wizard/WizardField';
import { emailFormat, isValidEmail } from '@/i18n/forms/validators';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { toastsOf } from '@/state/notifications/toastHooks';
import type { useAppDispatch } from '@/state/useAppDispatch';

/** The address to send; an unusable one is refused with a toast. */
export function acceptedEmail(
  t: Translate,
  values: Record<string, unknown>,
  dispatch: ReturnType<typeof useAppDispatch>,
) {
  const typed = textOf(values.email).trim();
  if (isValidEmail(typed)) return emailFormat(typed);
  toastsOf(dispatch).fail(t('users.errorInvalidUsernameOrEmail'), { icon: 'invalid' });
  return undefined;
}

/** The recipient's address, which unlocks the gift together with its code. */
export function EmailField() {
  const t = useTranslate();
  return (
    <WizardField
      name="email"
      testID="tiEmail"
      accessibilityLabel={t('common.Email')}
      autoFocus
      autoComplete="email"
      textContentType="emailAddress"
      keyboardType="email-address"
      maxLength={64}
    />
  );
}
