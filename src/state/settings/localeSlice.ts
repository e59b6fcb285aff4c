export interface LocaleState {
  locale: string;
}

const initialState: LocaleState = { locale: 'en' };

/** Part of the saved state of earlier versions; the chosen language is in the settings. */
export const locale = (state: LocaleState = initialState): LocaleState => state;
