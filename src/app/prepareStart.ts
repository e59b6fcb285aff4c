import { loadFonts } from '@/kit/fonts/loadFonts';
import { restored } from './store';

/** From then on a screen in the letters of the system is better than none; its own follow when they arrive. */
const LONGEST_WAIT_FOR_FONTS = 3000;

const fontsInTime = () =>
  Promise.race([
    loadFonts().catch(error => console.warn('The fonts could not be loaded', error)),
    new Promise<void>(done => setTimeout(done, LONGEST_WAIT_FOR_FONTS)),
  ]);

let preparation: Promise<unknown> | undefined;
let isPrepared = false;

export const isStartPrepared = () => isPrepared;

/** Brings everything that the first screen needs. Begun early, it is on its way while the root of the screens is built. */
export function prepareStart() {
  preparation ??= Promise.all([restored, fontsInTime()]).then(() => {
    isPrepared = true;
  });
  return preparation;
}
