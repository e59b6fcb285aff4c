import { loadFonts } from '@/kit/fonts/loadFonts';
import { restored } from './store';

let preparation: Promise<unknown> | undefined;

/** Brings everything that the first page needs. Begun early, it is on its way while the root of the pages is built. */
export function prepareStart() {
  preparation ??= Promise.all([restored, loadFonts()]);
  return preparation;
}
