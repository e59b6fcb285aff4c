import type { ViewProps } from 'react-native';

/** Writes the `hitSlop` on the element, where `app/browser/pressNearby.ts` reads it. */
export function useTouchArea({ hitSlop }: Pick<ViewProps, 'hitSlop' | 'onLayout'>): object {
  if (!hitSlop) return {};
  const sides = (['top', 'right', 'bottom', 'left'] as const).map(side =>
    typeof hitSlop === 'number' ? hitSlop : (hitSlop[side] ?? 0),
  );
  return { dataSet: { hitSlop: sides.join(' ') } };
}
