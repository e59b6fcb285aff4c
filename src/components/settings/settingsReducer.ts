/**
 * Keeps each setting together with the value it replaced: loaded values are wrapped once, and each
 * action then exchanges the entry of a single key.
 */
export interface HeldSetting<Value> {
  value: Value;
  /** What the user's last change replaced; null for a value that was loaded or put back. */
  prevValue: Value | null;
}

export type HeldSettings<Values> = { [Key in keyof Values]: HeldSetting<Values[Key]> };

export interface SettingsAction<Values> {
  type: 'UPDATE_SETTINGS' | 'UPDATE_SETTINGS_ERROR';
  payload: { key: keyof Values; value: Values[keyof Values] };
}

export const holdSettings = <Values extends object>(values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, { value, prevValue: null }]),
  ) as HeldSettings<Values>;

export function settingsReducer<Values>(
  state: HeldSettings<Values>,
  { type, payload: { key, value } }: SettingsAction<Values>,
): HeldSettings<Values> {
  // Changing 'S' to 'M' gives { value: 'M', prevValue: 'S' }; putting 'S' back gives { value: 'S',
  // prevValue: null }.
  return { ...state, [key]: { value, prevValue: type === 'UPDATE_SETTINGS' ? state[key]?.value : null } };
}
