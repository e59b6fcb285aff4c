import type { GlyphName } from '@/kit/icons/iconGlyphMap';

export interface PickerOption {
  /** Cannot be chosen. */
  noCheck?: boolean;
  withIcon?: GlyphName | '';
  [field: string]: unknown;
}

export interface ChoiceRules {
  value?: unknown;
  valueKey?: string | undefined;
  defaultToFirst?: boolean | undefined;
  /** The option that counts as chosen when the value matches none; the first one unless told otherwise. */
  defaultToIndex?: number | undefined;
  canHaveNoSelectedItems?: boolean | undefined;
}

export function chosenOption(
  options: readonly PickerOption[],
  { value, valueKey = 'value', defaultToFirst, defaultToIndex = 0, canHaveNoSelectedItems }: ChoiceRules,
): PickerOption | undefined {
  const match = options.find(option => option[valueKey] === value);
  if (match || canHaveNoSelectedItems) return match;
  return defaultToFirst ? options[0] : options[defaultToIndex];
}
