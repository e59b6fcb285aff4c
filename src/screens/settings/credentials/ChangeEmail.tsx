import { useSelector } from 'react-redux';
import { textOf } from '@/components/forms/boundField';
import { Form } from '@/components/forms/Form';
import { TextInputField } from '@/components/forms/TextInputField';
import { ButtonPage } from '@/components/pages/ButtonPage';
import { StepColumn } from '@/components/pages/StepColumn';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { createConstrains, nameFormat, validator } from '@/i18n/forms/validators';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { submitForm } from '@/state/forms/forms';
import { useAppDispatch, useIsConnected } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectUserEmail } from '@/state/selectors';
import { FieldLabel, useFieldStyle } from '../FieldLabel';
import { settingsPage } from '../settingsPage';
import { refusalText } from './refusalText';

const FORM = 'ChangeEmail';

type Values = Record<string, unknown>;

const cleaned = ({ newEmail, confirmNewEmail }: Values) => ({
  newEmail: nameFormat(textOf(newEmail)),
  confirmNewEmail: nameFormat(textOf(confirmNewEmail)),
});
const validate = (values: Values) =>
  validator(cleaned(values), createConstrains(['newEmail', 'confirmNewEmail'])) ?? {};
const submit = () => submitForm(FORM);

const AddressField = ({ name, tl }: { name: string; tl: TextKey }) => {
  const t = useTranslate();
  return (
    <TextInputField
      name={name}
      placeholder={t(tl)}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      textContentType="none"
      returnKeyType="go"
      submitBehavior="submit"
      onSubmitEditing={submit}
      style={useFieldStyle()}
    />
  );
};

/** The address at which the service writes to the user. */
export function ChangeEmail() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const toast = useToast();
  const isConnected = useIsConnected();
  const current = useSelector(selectUserEmail);
  const isValid = useSelector((state: RootState) => state.form[FORM]?.valid);

  /** A change whose response was lost has taken the address for this very account. */
  async function isOwn(email: string) {
    const request = { type: types.GET_USER_PROFILE_RESOLVER, key: FORM } as const;
    return (await dispatchPromise(request, dispatch)).profile.old_email === email;
  }

  async function save(values: Values) {
    const email = cleaned(values).confirmNewEmail;
    const isFree = await dispatchPromise(
      { type: types.CHECK_EMAIL_AVAILABILITY, payload: { email } },
      dispatch,
    ).then(
      () => true,
      () => false,
    );
    if (isFree) {
      await dispatchPromise(
        { type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data: { email } } },
        dispatch,
      );
    } else if (!(await isOwn(email))) throw new Error(t('users.email-used'));
    analytics.logAction('change_email');
    toast.say(t('users.emailHasBeenSuccessfullyChanged'));
    close();
  }
  return (
    <Form
      form={FORM}
      validate={validate}
      onSubmit={save}
      onSubmitFail={(_errors, _dispatch, failure) => failure && toast.fail(refusalText(failure))}
      style={settingsPage.page}
    >
      <ButtonPage
        isOnlineOnly
        button={{
          tl: 'common.saveChanges',
          testID: 'saveEmail',
          disabled: !isConnected || !isValid,
          onPress: submit,
        }}
      >
        <StepColumn>
          <FieldLabel tl="users.currentContactEmail" />
          <NText
            text={current}
            typeScale="bodyLg"
            color="neutralLight"
            numberOfLines={1}
            adjustsFontSizeToFit
            mb={8}
          />
          <FieldLabel tl="users.changeEmail" />
          <AddressField name="newEmail" tl="users.enterNewEmail" />
          <AddressField name="confirmNewEmail" tl="users.confirmNewEmailAddess" />
        </StepColumn>
      </ButtonPage>
    </Form>
  );
}
