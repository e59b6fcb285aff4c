import { type ReactNode, Suspense, startTransition, use, useEffect, useState } from 'react';

const never = new Promise<null>(() => undefined);

const Curtain = () => use(never);

function OnShown({ run }: { run: () => void }) {
  useEffect(run, [run]);
  return null;
}

/**
 * Renders its children once, in the background, and throws the result away: nothing is shown and no effect runs, so
 * a render must have no side effect. The first one of a screen costs twice as much as a later one, since its modules and
 * styles have yet to be loaded.
 */
export function Rehearsal({ children }: { children: ReactNode }) {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => startTransition(() => setIsOn(true)), []);
  if (!isOn) return null;
  return (
    <Suspense fallback={<OnShown run={() => setIsOn(false)} />}>
      {children}
      <Curtain />
    </Suspense>
  );
}
