import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Some of the screen stays visible above the tallest sheet, to press beside it. */
export function useSheetMaxHeight(): number {
  return useSafeAreaFrame().height - useSafeAreaInsets().top - 51;
}
