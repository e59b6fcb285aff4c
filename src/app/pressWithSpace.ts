const WORKED_BY_SPACE = ['checkbox', 'menuitem', 'radio', 'switch', 'tab']
  .map(role => `[role="${role}"]`)
  .join();

/** The framework gives the space bar to buttons only; in other pages it works all of these. */
export function pressWithSpace(event: KeyboardEvent): void {
  const { key, target, repeat } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(WORKED_BY_SPACE)) return;
  if (target.matches('button, input')) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) target.click();
}
