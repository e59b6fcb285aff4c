import type { GlyphName } from '@/kit/icons/iconGlyphMap';

export interface MultiSelectOption {
  value: string | number;
  label: string;
  /** More words that the search finds it by. */
  searchKeys?: string | undefined;
  withIcon?: GlyphName | '' | undefined;
}

/** Labels by the text form of the option's value. */
export type SelectedItems = Readonly<Record<string, string>>;

export interface SelectionRules {
  /** No limit without it. */
  maxNumberSelected?: number | undefined;
  canUnselect: boolean;
}

interface PressResult {
  selection: SelectedItems;
  /** The sorted keys for the caller; undefined when the selection is full and the press did nothing. */
  reported: string[] | undefined;
}

export function pressOption(
  selection: SelectedItems,
  { value, label }: Pick<MultiSelectOption, 'value' | 'label'>,
  { maxNumberSelected = Number.POSITIVE_INFINITY, canUnselect }: SelectionRules,
): PressResult {
  const key = String(value);
  const count = Object.keys(selection).length;
  let next: SelectedItems;
  if (selection[key] && canUnselect) {
    const { [key]: _, ...others } = selection;
    next = others;
  } else if (count < maxNumberSelected) {
    next = { ...selection, [key]: label };
  } else if (maxNumberSelected === 1) {
    next = { [key]: label };
  } else {
    return { selection, reported: undefined };
  }
  return { selection: next, reported: Object.keys(next).sort() };
}

/** What the bar says; of a selection above the limit only the last labels. */
export function barText(labels: readonly string[], maxNumberSelected = Number.POSITIVE_INFINITY): string {
  return labels.slice(Math.max(0, labels.length - maxNumberSelected)).join(', ');
}
