import type { Country } from '@/i18n/countryChoices';

/** Also finds a country whose whole name stands among other words of the query. */
export function searchCountries(countries: readonly Country[], text: string) {
  const query = text.toLowerCase();
  return countries.filter(({ name, spellings }) => {
    const english = name.toLowerCase();
    return english.includes(query) || query.includes(english) || spellings.toLowerCase().includes(query);
  });
}
