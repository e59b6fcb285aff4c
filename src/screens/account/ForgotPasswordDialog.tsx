import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { DialogHeader } from '@/components/dialogs/DialogHeader';
import { Form, TextInput2 } from '@/components/forms/formFieldBindings';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { kindOf } from '@/core/failure';
import { nameFormat } from '@/i18n/forms/validators';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { hardwareBack } from '@/platform/hardwareBack';
import { dispatchPromise } from '@/state/dispatchPromise';
import { selectFormValue, selectIsFormSubmitting } from '@/state/forms/formSelectors';
import { submitForm } from '@/state/forms/forms';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { KeyboardAccessory } from './KeyboardAccessory';

const FORM = 'ForgotPassword';
const texts = {
  titleTl: 'users.forgotPassword?',
  descriptionTl: 'users.enterEmailToResetPass',
} as const;

/** The service refuses nothing but the address. */
const refusalText = (t: Translate, reason: unknown) =>
  kindOf(reason) === 'refused' ? t('users.email-invalid') : reason;

const submit = () => {
  Keyboard.dismiss();
  void submitForm(FORM);
};

/** Asks for the address to which the service sends the way to a new password. */
export function ForgotPasswordDialog({ onClose }: { onClose: () => void }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const email = useSelector((state: RootState) => selectFormValue(state, FORM, 'email'));
  const isSubmitting = useSelector((state: RootState) => selectIsFormSubmitting(state, FORM));
  const [request] = useState(() => async ({ email: typed }: Record<string, unknown>) => {
    const payload = { email: nameFormat(String(typed ?? '')) };
    try {
      await dispatchPromise({ type: types.RETRIEVE_PASSWORD, payload }, dispatch);
    } catch (reason) {
      toast.fail(refusalText(t, reason), { icon: 'invalid' });
      return;
    }
    toast.say(t('users.checkEmailResetPass'));
    onClose();
  });
  const close = useEffectEvent(onClose);
  useEffect(
    () =>
      hardwareBack.subscribe(() => {
        close();
        return true;
      }),
    [],
  );
  const isEmpty = typeof email !== 'string' || !email.trim();

  const busy = (
    <View style={styles.busy}>
      <Spinner />
      <NText tl="common.loading" />
    </View>
  );
  const question = (
    <View>
      <DialogHeader {...texts} />
      <TextInput2
        name="email"
        testID="Email"
        placeholder={t('users.email')}
        // Enlarged further, the Japanese placeholder would be cut.
        maxFontSizeMultiplier={1.1}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        returnKeyType="send"
        onSubmitEditing={() => isEmpty || submit()}
        style={styles.field}
      />
    </View>
  );
  return (
    <Form form={FORM} onSubmit={request} style={styles.layer}>
      <ActionDialog
        {...texts}
        containerKey={isSubmitting ? 'busy' : 'question'}
        contentComponent={isSubmitting ? busy : question}
        buttons={
          isSubmitting
            ? []
            : [
                { tl: 'common.cancel', onPress: onClose },
                {
                  tl: 'common.submit',
                  disabled: isEmpty,
                  checkConnection: true,
                  textColor: isEmpty ? 'grey04' : 'blue',
                  onPress: submit,
                },
              ]
        }
        onDismiss={onClose}
      />
      <KeyboardAccessory />
    </Form>
  );
}

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  field: { marginHorizontal: 24, marginBottom: 24 },
  busy: { alignItems: 'center', gap: 12, padding: 32 },
});
