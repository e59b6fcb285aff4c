import { useLayoutEffect, useRef } from 'react';
import { pageHasCome, pageWillGo } from '@/app/browser/pageTransitions';

interface PageTransitionProps {
  name: string;
  animation: string | undefined;
}

/** In a browser the stack only shows and hides its pages; this moves the one in whose content it stands. */
export function PageTransition({ name, animation }: PageTransitionProps) {
  const mark = useRef<HTMLSpanElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page comes and goes once
  useLayoutEffect(() => {
    // The stack wraps the content twice before it joins it to the header.
    const page = mark.current?.parentElement?.parentElement?.parentElement;
    if (!page || !animation) return;
    pageHasCome(page, animation);
    return () => pageWillGo(page, animation);
  }, []);
  return <span ref={mark} hidden data-route={name} />;
}
