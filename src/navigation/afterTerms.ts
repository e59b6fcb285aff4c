import { isRouteOpen, navigationRef } from './navigation';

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
  const stop = navigationRef.addListener('state', () => {
    if (isTermsPromptOpen()) return;
    stop();
    open();
  });
  return stop;
}
