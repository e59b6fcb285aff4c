import { isRealIPhone } from '@/platform/os';
import { isRouteOpen, navigationRef } from './navigation';

/** What an iPhone opens while the prompt is sliding away never appears, nor does any dialog after it. */
const CLOSING_MS = 600;

export const isTermsPromptOpen = () => isRouteOpen('TermsAndConditionsPrompt');

/**
 * For what opens by itself: new terms have to be accepted first, and a route that comes to the front would close
 * them. The result stops the waiting.
 */
export function afterTerms(open: () => void): () => void {
  if (!isTermsPromptOpen()) {
    open();
    return () => {};
  }
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = navigationRef.addListener('state', () => {
    if (isTermsPromptOpen()) return;
    stop();
    if (isRealIPhone) timer = setTimeout(open, CLOSING_MS);
    else open();
  });
  return () => {
    stop();
    clearTimeout(timer);
  };
}
