import { deepEqual } from 'fast-equals';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import {
  selectHasAddedPhotoSuccessTutorial,
  selectHasAddedPhotoUponOnboarding,
  selectHasUpgradedTiles,
  selectHasUpgradedWhatsNew,
  selectIsConnected,
  selectMobileLegibilityDisabled,
} from './appSelectors';

/** True when the larger texts are switched off. */
export const selectMobLegibility = selectMobileLegibilityDisabled;
export const useSelectMobLegibility = () => useSelector(selectMobLegibility);
export const useIsConnected = () => useSelector(selectIsConnected);
export const useSelectHasUpgradedTiles = () => useSelector(selectHasUpgradedTiles);
export const useSelectHasUpgradedWhatsNew = () => useSelector(selectHasUpgradedWhatsNew);
export const useSelectHasAddedPhotoSuccessTutorial = () => useSelector(selectHasAddedPhotoSuccessTutorial);
export const useSelectHasAddedPhotoUponOnboarding = () => useSelector(selectHasAddedPhotoUponOnboarding);

export function useIsFirstRender(): boolean {
  const isFirst = useRef(true);
  useEffect(() => {
    isFirst.current = false;
  }, []);
  return isFirst.current;
}

interface Choice<Value> {
  label: string;
  value: Value;
}

/** What a single-choice picker offers to have its selection rewritten from outside. */
export interface ResettablePicker<Value> {
  flush?: () => void;
  addItem?: (choice: Choice<Value>) => void;
}

/**
 * Keeps the label of a picker in step with the stored value: after a refused change, which comes back with
 * the previous value null, and with `force` whenever the stored value changes.
 */
export function usePickerReset<Value>(
  value: Value,
  previousValue: Value | null | undefined,
  storedValue: Value,
  options: Choice<Value>[] | undefined,
  force = false,
) {
  const picker = useRef<ResettablePicker<Value>>(null);
  const isFirstRender = useIsFirstRender();

  const updatePicker = (shown: Value) => {
    const choice = options?.find(option => deepEqual(option.value, shown));
    if (!choice) return;
    picker.current?.flush?.();
    picker.current?.addItem?.({ value: storedValue, label: choice.label });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the value itself rewrites the label
  useEffect(() => {
    if (!isFirstRender && previousValue === null) updatePicker(value);
  }, [value]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the stored value rewrites the label
  useEffect(() => {
    if (force || (!isFirstRender && value !== storedValue)) updatePicker(storedValue);
  }, [storedValue]);

  return picker;
}
