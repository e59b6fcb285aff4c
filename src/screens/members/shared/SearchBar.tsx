/*
 * Wraps the form text input with settings for typing a user name or an address. The caller keeps
 * control through `ref` and the callbacks, which pass straight through to the input.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { FormKitTextInput, type FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import { useLargeText } from '@/components/shownState';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

interface SearchBarProps {
  ref?: Ref<FormKitTextInputHandle>;
  placeholderTl: TextKey;
  /** Also hears the empty text when the field is cleared. */
  onChange: (text: string) => void;
  onFocus?: () => void;
  onSubmitEditing?: () => void;
}

/**
 * Counted in characters; the input accepts no more, whether a name or an address is typed.
 */
const LONGEST_ADDRESS = 254;

/** The field for the user name or the e-mail address of somebody to invite. */
export function SearchBar({ placeholderTl, ...field }: SearchBarProps) {
  // The caller's props are spread first, so the settings after them win. Correction and capitals
  // are off because the keyboard would otherwise alter names that are no dictionary words.
  const t = useTranslate();
  return (
    <FormKitTextInput
      {...field}
      placeholder={t(placeholderTl)}
      size={useLargeText() ? 'xmedium' : 'medium'}
      keyboardType="email-address"
      autoComplete="off"
      autoCorrect={false}
      autoCapitalize="none"
      caretHidden={false}
      maxLength={LONGEST_ADDRESS}
      checkIfFormHasValue
      clearTextComponent={<LumoraIcon name="close-circle-o" size={21} color="grey03" />}
      style={styles.field}
      containerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { flex: 1 }, field: { minHeight: 44 } });
