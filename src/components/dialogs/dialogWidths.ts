import { useWindowDimensions } from 'react-native';

/** Sheets are as wide as an upright phone, also when it is turned; windows change when phones are unfolded. */
export function useSheetWidth(): number {
  const { width, height } = useWindowDimensions();
  return Math.min(width, height);
}

export const useDialogWidth = () => useSheetWidth() * 0.75;
