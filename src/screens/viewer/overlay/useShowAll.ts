import { useCallback, useState } from 'react';

/** Whether the caption and the names are unfolded; every item starts folded. */
export function useShowAll(contentId: string | number | undefined) {
  const [unfolded, setUnfolded] = useState<{ contentId: typeof contentId }>();
  if (unfolded && unfolded.contentId !== contentId) setUnfolded(undefined);
  const onToggle = useCallback(
    () => setUnfolded(before => (before ? undefined : { contentId })),
    [contentId],
  );
  return { showAll: !!unfolded, onToggle };
}
