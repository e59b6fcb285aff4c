/*
 * Gives `TextInputField` the looks and keyboard behaviour of the wizard. A caller's props win over
 * these defaults, except `onChange`, which is taken out and called from the handler here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useFormApi } from '@/components/forms/Form';
import { TextInputField } from '@/components/forms/TextInputField';
import { color } from '@/kit/theme/colorPalette';

/** A text field of a `WizardForm`. The return key submits, and an emptied field shows its error at once. */
export function WizardField({ onChange, ...props }: ComponentProps<typeof TextInputField>) {
  // Its state is read at the moment the return key is pressed, so a submission under way is not
  // started twice.
  const form = useFormApi();
  return (
    <TextInputField
      highlight
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
      enablesReturnKeyAutomatically
      blurOnSubmit={false}
      placeholderTypeScale="body"
      placeholderTextColor={color.grey600}
      backgroundColor={color.grey50}
      style={styles.field}
      onSubmitEditing={() => form.getState().submitting || form.submit()}
      {...props}
      onChange={text => {
        // Reported to the form before the caller hears of the empty text.
        if (!text) form.blur(props.name);
        onChange?.(text);
      }}
    />
  );
}

const styles = StyleSheet.create({ field: { minHeight: 48 } });
