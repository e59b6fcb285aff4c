export interface NamedOption {
  name?: string;
  /** Other ways to write the name. */
  spellings?: string | readonly string[];
  [field: string]: unknown;
}

/** The options that a text may mean, a name followed by more words included. */
export function searchByName(options: readonly NamedOption[], text: string): readonly NamedOption[] {
  const query = text.toLowerCase();
  return options.filter(({ name = '', spellings = '' }) => {
    const known = name.toLowerCase();
    return known.includes(query) || query.includes(known) || String(spellings).toLowerCase().includes(query);
  });
}
