interface PageTransitionProps {
  name: string;
  animation: string | undefined;
}

/** A phone's stack moves its pages by itself. */
export const PageTransition = (_: PageTransitionProps) => null;
