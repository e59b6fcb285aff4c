import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Some of the page stays visible above the tallest sheet, to press beside it. */
export function useSheetMaxHeight(): number {
  return useSafeAreaFrame().height - useSafeAreaInsets().top - 51;
}
