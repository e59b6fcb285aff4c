import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Form, useFormApi } from '@/components/forms/Form';
import type { FormKitTextInputProps } from '@/components/forms/FormKitTextInput';
import { TextInputField } from '@/components/forms/TextInputField';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import type { TextInput } from '@/kit/text/TextInput';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { isIOS } from '@/platform/os';
import { submitForm } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';
import { selectUserProfile } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { nameForm, namesOf, validateNames } from './nameForm';

const FORM = 'EditProfileName';

interface NameFieldProps
  extends Pick<FormKitTextInputProps, 'testID' | 'autoFocus' | 'getTextInputRef' | 'onSubmitEditing'> {
  name: 'firstName' | 'lastName';
}

function NameField({ name, ...rest }: NameFieldProps) {
  const t = useTranslate();
  const form = useFormApi();
  return (
    <View style={styles.field}>
      <NText tl={`users.${name}`} />
      <TextInputField
        {...rest}
        name={name}
        placeholder={t(`users.${name}`)}
        highlight
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        keyboardType={isIOS ? 'ascii-capable' : 'default'}
        // Counts the field as touched, so that its message shows while the user is still typing.
        onChange={() => form.blur(name)}
        style={styles.input}
      />
    </View>
  );
}

/** The sheet in which the user changes their name. */
export function NameFormComponent() {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const profile = useSelector(selectUserProfile);
  const status = useSelector((state: RootState) => state.form[FORM]);
  const lastName = useRef<TextInput>(null);
  const submit = () => submitForm(FORM);
  return (
    <Form
      form={FORM}
      initialValues={{ firstName: profile?.first_name, lastName: profile?.last_name }}
      validate={values => validateNames(namesOf(values))}
      {...nameForm(dispatch, close)}
      style={styles.form}
    >
      <NameField
        name="firstName"
        testID="tiFirstName"
        autoFocus
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <NameField
        name="lastName"
        testID="tiLastName"
        getTextInputRef={input => {
          lastName.current = input;
        }}
      />
      <PrimaryButton
        tl="common.save"
        disabled={!status?.valid}
        loading={status?.submitting}
        onPress={submit}
        // Submitting an invalid form only brings its messages out.
        onPressDisabled={submit}
        style={styles.save}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  field: { gap: 6 },
  input: { minHeight: 48 },
  save: { marginTop: 8 },
});
