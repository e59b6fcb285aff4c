/*
 * Turns the country table into the sections and options of a country list. An option's value is
 * the table's name, the same in every language, while its label is looked up at each call. The
 * search text begins with the country code, and by that the device's own country is recognised.
 */
import { type CountryName, countryTable } from './countryTable';
import i18n from './i18n';

export interface Country {
  name: CountryName;
  /** In the language of the moment. */
  displayName: string;
  /**
   * The table's words, then the displayed name. The code has to stay in front, as `isHere`
   * compares the beginning.
   */
  spellings: string;
}

export interface CountryOption {
  value: CountryName;
  label: string;
  searchKeys: string;
}

export interface CountrySection {
  key: 'Current Location' | 'Popular Location' | 'Full List';
  data: CountryOption[];
}

const POPULAR: readonly CountryName[] = ['United States', 'United Kingdom'];

export const countryText = (name: CountryName) => i18n.t(`countries.${name}`);

/**
 * Built anew at each call, because the displayed names change with the language.
 */
export const getCountries = (): Country[] =>
  countryTable.map(([name, words]) => {
    const displayName = countryText(name);
    return { name, displayName, spellings: `${words} ${displayName}` };
  });

/** @public */
export const getPopularCountries = (): Country[] => {
  const all = getCountries();
  // Going through `POPULAR` keeps its order instead of the table's.
  return POPULAR.flatMap(wanted => all.filter(({ name }) => name === wanted));
};

/** What a country list offers, the device's own country first, and the option of the present choice. */
export function getLocationSectionOptions(
  countryCode: string | undefined,
  currentValue?: string,
): [CountrySection[], CountryOption | Record<string, never>] {
  const all = getCountries().map(({ name, displayName, spellings }) => ({
    value: name,
    label: displayName,
    searchKeys: spellings,
  }));
  // The blank behind the code makes it match as a whole word, and only at the start: "SA" does not
  // find the "USA" among the words of the United States.
  const isHere = ({ searchKeys }: CountryOption) => !!countryCode && searchKeys.startsWith(`${countryCode} `);
  const popular = POPULAR.flatMap(wanted => all.filter(({ value }) => value === wanted));
  // The device's country leaves the popular ones but stays in the full list: with "US", only the
  // United Kingdom remains popular.
  const sections: CountrySection[] = [
    { key: 'Current Location', data: all.filter(isHere) },
    { key: 'Popular Location', data: popular.filter(option => !isHere(option)) },
    { key: 'Full List', data: all },
  ];
  // Empty sections are dropped. A choice that is missing or not in the table gives an empty
  // object, so its label may be undefined.
  return [
    sections.filter(({ data }) => data.length > 0),
    all.find(({ value }) => value === currentValue) ?? {},
  ];
}
