import { discardQuestion } from '@/components/dialogs/discardQuestion';
import { useAppNavigation } from '@/navigation/navigation';

/** Asks before edits are given up; `discard` closes the sheet. */
export function useDiscardQuestion() {
  const navigation = useAppNavigation();
  return (discard: (closeSheet: () => void) => void) =>
    navigation.navigate('ContentViewerBottomSheet', discardQuestion(discard));
}
