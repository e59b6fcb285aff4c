/*
 * Large text counts as on until the state disables it.
 */
import { useSelector } from 'react-redux';
import { selectMobileLegibilityDisabled } from '@/state/selectors';

export function useLargeText(): boolean {
  return !useSelector(selectMobileLegibilityDisabled);
}
