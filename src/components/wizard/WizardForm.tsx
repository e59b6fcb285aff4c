import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useOpenWork } from '@/components/dialogs/openWork';
import { Form } from '@/components/forms/Form';
import type { TextKey } from '@/i18n/i18n';
import { selectForm, selectIsFormSubmitting } from '@/state/forms/formSelectors';
import { type FormSettings, submitForm, touchField } from '@/state/forms/forms';
import type { RootState } from '@/state/rootState';
import { WizardPage, type WizardPageProps } from './WizardPage';

interface WizardFormProps
  extends Omit<WizardPageProps, 'button'>,
    Pick<FormSettings, 'initialValues' | 'validate' | 'onSubmit'> {
  form: string;
  buttonTl?: TextKey;
  /** The disabled button reveals the error of this field alone. */
  revealedField?: string;
}

/** A wizard screen whose button submits its fields; pressed while they are invalid, it reveals their errors. */
export function WizardForm(props: WizardFormProps) {
  const { form, initialValues, validate, onSubmit, buttonTl = 'common.next', revealedField, ...page } = props;
  const isValid = useSelector((state: RootState) => selectForm(state, form)?.valid ?? false);
  const loading = useSelector((state: RootState) => selectIsFormSubmitting(state, form));
  const submit = () => void submitForm(form);
  const { getState } = useStore<RootState>();
  // The answers of earlier pages are kept nowhere else until the last one.
  useOpenWork(() => selectForm(getState(), form)?.dirty ?? false);
  const reveal = revealedField ? () => touchField(form, revealedField) : submit;
  return (
    <Form
      form={form}
      initialValues={initialValues}
      validate={validate}
      onSubmit={onSubmit}
      style={styles.form}
    >
      <WizardPage
        {...page}
        button={{ tl: buttonTl, disabled: !isValid, loading, onPress: submit, onPressDisabled: reveal }}
      />
    </Form>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 } });
