/*
 * Hands the form of the open frame down to its controls, which each read and change one setting by
 * name through useSetting.
 */
import { createContext, useContext } from 'react';
import type { FieldName, FieldValue } from './formFields';
import type { FrameSettingsForm } from './useSettingsForm';

/**
 * The default is undefined so that useSetting can recognise a missing provider and throw.
 */
export const FrameSettingsContext = createContext<FrameSettingsForm | undefined>(undefined);

/** One setting of the frame whose settings are open. */
export function useSetting(name: FieldName) {
  const form = useContext(FrameSettingsContext);
  if (!form) throw new Error(`The setting ${name} stands outside the settings of a frame`);
  // `value` is what the control shows and `stored` what the store holds; they differ while a
  // change is incomplete, for instance '07:' over an unset time.
  return {
    value: form.state[name]?.value,
    stored: form.stored[name],
    change: (value: FieldValue) => form.updateState(name, value),
  };
}
