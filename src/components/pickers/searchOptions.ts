import type { MultiSelectOption } from './selection';

export interface MultiSelectSection {
  /** The title, shown as it is. */
  key: string;
  data: readonly MultiSelectOption[];
}

function matches({ value, label, searchKeys = '' }: MultiSelectOption, query: string) {
  return [value, label, searchKeys].some(words => String(words).toLowerCase().includes(query));
}

/** The options that the query is found in; a section without any goes, with its title. */
export function searchSections(sections: readonly MultiSelectSection[], text: string) {
  if (!text) return sections;
  const query = text.toLowerCase();
  return sections
    .map(({ key, data }) => ({ key, data: data.filter(option => matches(option, query)) }))
    .filter(({ data }) => data.length > 0);
}
