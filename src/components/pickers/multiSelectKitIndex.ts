export { CompactMultiSelectPicker } from './CompactMultiSelectPicker';
export { type MultiSelectHandle, MultiSelectPicker } from './MultiSelectPicker';
export type { MultiSelectSection } from './searchOptions';
export type { MultiSelectOption, SelectedItems } from './selection';
