interface PageTransitionProps {
  name: string;
  animation: string | undefined;
}

/** A phone's stack moves its screens by itself. */
export const PageTransition = (_: PageTransitionProps) => null;
