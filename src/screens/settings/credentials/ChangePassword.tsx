import { useState } from 'react';
import { ErrorLine } from '@/components/forms/ErrorLine';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { StepColumn } from '@/components/pages/StepColumn';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { silent } from '@/kit/spoken/silent';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch, useIsConnected } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { FieldLabel, useFieldStyle } from '../FieldLabel';
import { refusalText } from './refusalText';

const MIN_LENGTH = 6;

const PasswordField = ({ tl, onChange }: { tl: TextKey; onChange: (text: string) => void }) => {
  const t = useTranslate();
  return (
    <>
      <FieldLabel {...silent} tl={tl} />
      <FormKitTextInput
        accessibilityLabel={t(tl)}
        secureTextEntry
        hideError
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="new-password"
        onChange={onChange}
        style={useFieldStyle()}
      />
    </>
  );
};

/** No named form here: that would mirror the passwords into the store. */
export function ChangePassword() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const toast = useToast();
  const isConnected = useIsConnected();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState<string>();
  const [isSaving, setIsSaving] = useState(false);
  const isTooShort = confirmation !== undefined && confirmation.length < MIN_LENGTH;

  async function save() {
    if (password !== confirmation) return toast.fail(t('users.thePasswordDoNotMatch'));
    setIsSaving(true);
    try {
      await dispatchPromise(
        { type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data: { password } } },
        dispatch,
      );
      analytics.logAction('change_password');
      toast.say(t('users.passwordUpdated'));
      close();
    } catch (failure) {
      setIsSaving(false);
      // There is none when the session has ended.
      if (failure) toast.fail(refusalText(failure));
    }
  }
  const disabled = !isConnected || !password || !confirmation || isTooShort || isSaving;
  return (
    <ButtonPage
      isOnlineOnly
      button={{ tl: 'common.saveChanges', testID: 'savePassword', disabled, onPress: save }}
    >
      <StepColumn>
        <PasswordField tl="users.newPassword" onChange={setPassword} />
        <PasswordField tl="users.confirmNewPassword" onChange={setConfirmation} />
        <ErrorLine message={isTooShort ? t('users.password-invalid') : ''} />
      </StepColumn>
    </ButtonPage>
  );
}
