import { useEffect, useState } from 'react';

/** An application that starts in the background renders no frames, but goes on all the same. */
const LONGEST_FRAME = 500;

/** Runs a task as soon as what has just been built is rendered; the result takes it back. */
export function afterFrame(task: () => void): () => void {
  let isDue = true;
  function run() {
    if (isDue) task();
    isDue = false;
  }
  requestAnimationFrame(() => setTimeout(run));
  setTimeout(run, LONGEST_FRAME);
  return () => {
    isDue = false;
  };
}

/**
 * False until the first page after a start or a sign-in is drawn: for parts that it is shown sooner without. Screens
 * take `useIsPastFirstRender` or `useIsAfterFirstFrame`.
 */
export function useIsFirstPageDrawn(): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => afterFrame(() => setIsDrawn(true)), []);
  return isDrawn;
}
