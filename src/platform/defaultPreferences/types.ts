/** Preferences of the installation, such as "FIRST_TIME_INSTALL". */
export interface DefaultPreferences {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
}
