/*
 * Builds a `ModalForm` around a single focused text field named `name`, with `nameIsRequired` as
 * its validation.
 */
import { TextInput2 } from '@/components/forms/formFieldBindings';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { submitForm } from '@/state/forms/forms';
import { ModalForm, type ModalFormProps } from './ModalForm';
import { nameIsRequired } from './nameIsRequired';

/**
 * `validate` is left out because the component sets it itself, after the spread of the other
 * props.
 */
interface ModalNameFormProps extends Omit<ModalFormProps, 'children' | 'validate'> {
  formTitle: string;
  placeholder?: string;
  maxLength?: number;
}

/** Asks for the one field `name`, which may not be blank. */
export function ModalNameForm({ formTitle, placeholder = '', maxLength = 100, ...rest }: ModalNameFormProps) {
  // The keyboard's done key submits the same form as the button does. Without a placeholder the
  // field is announced by the form's title.
  return (
    <ModalForm {...rest} validate={nameIsRequired}>
      <Dialogue.Title>{formTitle}</Dialogue.Title>
      <Dialogue.Additional>
        <TextInput2
          name="name"
          testID="Name"
          accessibilityLabel={placeholder || formTitle}
          placeholder={placeholder}
          maxLength={maxLength}
          autoFocus
          returnKeyType="done"
          onSubmitEditing={() => void submitForm(rest.form)}
        />
      </Dialogue.Additional>
    </ModalForm>
  );
}
