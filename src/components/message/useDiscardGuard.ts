import { useIsFocused, usePreventRemove } from '@react-navigation/native';

/** Calls `ask` in place of leaving a screen with changes. Whatever lies over the screen may still close it. */
export function useDiscardGuard(hasChanges: boolean, ask: () => void) {
  const isFocused = useIsFocused();
  usePreventRemove(hasChanges && isFocused, ask);
}
