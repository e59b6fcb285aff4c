import type { StickyHeaderProps } from './stickyHeaderProps';

/** A browser scrolls ahead of its scripts, so a header that they moved would tremble. */
export const StickyHeader = ({ children }: StickyHeaderProps) => (
  <div style={{ position: 'sticky', top: 0, zIndex: 1 }}>{children}</div>
);
