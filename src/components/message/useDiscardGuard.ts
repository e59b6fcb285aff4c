import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { useOpenWork } from '@/components/dialogs/openWork';

/** Calls `ask` in place of leaving a screen with changes. Whatever lies over the screen may still close it. */
export function useDiscardGuard(hasChanges: boolean, ask: () => void) {
  const isFocused = useIsFocused();
  usePreventRemove(hasChanges && isFocused, ask);
  useOpenWork(() => hasChanges);
}
