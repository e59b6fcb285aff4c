/*
 * Shows text inputs of one form in their various states: empty, filled, failing, secret, search
 * and multiline. The form's name ties the save button to the fields, since submitForm is called
 * with that name and not with a reference.
 */
import { StyleSheet } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { Form, TextInput, TextInput2 } from '@/components/forms/formFieldBindings';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import { submitForm } from '@/state/forms/forms';

const FORM = 'Samples';
/**
 * Keys must match the field names. The value of filled has 21 characters, within that field's
 * limit of 30.
 */
const initialValues = { filled: 'Grandma’s living room', search: 'Frame', wrong: 'ann@' };

/**
 * Returns undefined for a valid value and the message otherwise. Undefined and an empty string
 * fail, while a single space passes.
 */
const needed = (value: unknown) => (value ? undefined : 'Please enter the name of your photo frame');
/**
 * Ignores the value, so the field fails whatever is typed and its long message can be seen
 * wrapping.
 */
const wrong = () =>
  'Die E-Mail-Adresse ist nicht gültig. Bitte überprüfe die Schreibweise der Benachrichtigungsadresse.';

export function FieldSamples() {
  return (
    <Form form={FORM} initialValues={initialValues} style={styles.column}>
      <TextInput name="empty" testID="SampleEmpty" placeholder="Name" highlight validate={needed} />
      <TextInput name="filled" placeholder="Name" highlight checkIfFormHasValue maxLength={30} />
      <TextInput name="wrong" placeholder="E-mail" highlight validate={wrong} />
      <TextInput name="password" placeholder="Password" highlight secureTextEntry />
      <TextInput name="search" placeholder="Search" searchBoxEntry checkIfFormHasValue hideError />
      <TextInput
        name="emptySearch"
        placeholder="Aufbewahrungsort des Bilderrahmens"
        searchBoxEntry
        hideError
      />
      <TextInput name="caption" placeholder="Add a caption" multiline highlight />
      <TextInput2 name="plain" placeholder="Album name" icon="edit" />
      <TextInput2 name="secret" placeholder="Password" secureTextEntry />
      <KitTextInput
        accessibilityLabel="Fixed"
        defaultValue="Not to be changed"
        editable={false}
        mobileLegibilityDisabled
      />
      <ButtonCTA tl="common.save" onPress={() => submitForm(FORM)} />
    </Form>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
