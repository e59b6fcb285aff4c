import { useMemo, useState } from 'react';
import { isReplaced } from '@/core/replaced';
import i18n from '@/i18n/i18n';
import { useLatest } from '@/kit/useLatest';
import { useToast } from '@/state/notifications/toastHooks';
import { type HeldSettings, holdSettings, type SettingsAction, settingsReducer } from './settingsReducer';

/** Rejects when the change was not stored. */
export type SaveSetting<Values> = <Key extends keyof Values>(
  key: Key,
  value: Values[Key],
  prevValue: Values[Key],
) => Promise<unknown>;

export interface SettingsForm<Values> {
  state: HeldSettings<Values>;
  /** A change by the user: shown at once, saved, and taken back with an error toast when the save fails. */
  updateState<Key extends keyof Values>(key: Key, value: Values[Key]): void;
  /** Shows a value without saving it. */
  updateRejected<Key extends keyof Values>(key: Key, value: Values[Key]): void;
}

interface Change<Value> {
  value: Value;
  replaced?: Change<Value>;
  isRefused?: boolean;
}

/** Saves of one field may overlap and fail in any order; the newest value that was not refused stands. */
const standing = <Value>(change: Change<Value>): Change<Value> =>
  change.isRefused && change.replaced ? standing(change.replaced) : change;

/**
 * The settings of a screen without a save button, starting from the values of its first render. Saving does not
 * wait for a render, so a change made just before leaving the screen is saved too.
 */
export function useSaveInPlace<Values extends object>(
  initial: Values,
  save: SaveSetting<Values>,
): SettingsForm<Values> {
  const [state, setState] = useState(() => holdSettings(initial));
  const [first] = useState(initial);
  const toast = useToast();
  const latestSave = useLatest(save);

  const operations = useMemo(() => {
    const changes: { [Key in keyof Values]?: Change<Values[Key]> } = {};
    const lastChange = <Key extends keyof Values>(key: Key): Change<Values[Key]> =>
      changes[key] ?? { value: first[key] };
    const apply = (action: SettingsAction<Values>) => setState(held => settingsReducer(held, action));

    function updateRejected<Key extends keyof Values>(key: Key, value: Values[Key]) {
      changes[key] = { value };
      apply({ type: 'UPDATE_SETTINGS_ERROR', payload: { key, value } });
    }

    function updateState<Key extends keyof Values>(key: Key, value: Values[Key]) {
      const replaced = standing(lastChange(key));
      if (value === replaced.value) return;
      const change: Change<Values[Key]> = { value, replaced };
      changes[key] = change;
      apply({ type: 'UPDATE_SETTINGS', payload: { key, value } });
      latestSave.current(key, value, replaced.value).catch((reason: unknown) => {
        // The newer change of the same field has the last word.
        if (isReplaced(reason)) return;
        change.isRefused = true;
        apply({ type: 'UPDATE_SETTINGS_ERROR', payload: { key, value: standing(lastChange(key)).value } });
        toast.fail(i18n.t('common.errorOccured'));
      });
    }
    return { updateState, updateRejected };
  }, [first, toast]);

  return useMemo(() => ({ state, ...operations }), [state, operations]);
}
