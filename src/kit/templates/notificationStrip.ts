export type StripTheme = 'normal' | 'alert';

/** What the owner of the strip asks for. */
export interface StripWish {
  enabled: boolean;
  theme: StripTheme;
  autoHide: boolean;
  elapsed: number;
  total: number;
}

export interface Strip {
  wish: StripWish;
  /** Folded, it is still there as a thin line. */
  phase: 'hidden' | 'open' | 'folded';
  /** The look it opened with; a later wish does not repaint an open strip. */
  theme: StripTheme;
  hidesItself: boolean;
  /** From 0 to 1; 0 until something has moved on. */
  progress: number;
}

export const firstStrip = (wish: StripWish): Strip => ({
  wish,
  phase: wish.enabled ? 'open' : 'hidden',
  theme: wish.theme,
  hidesItself: false,
  progress: 0,
});

/** The strip after its owner has asked for something else. */
export function nextStrip(strip: Strip, wish: StripWish): Strip {
  const { wish: before } = strip;
  const hasMoved = wish.elapsed !== before.elapsed || wish.total !== before.total;
  const progress = hasMoved ? wish.elapsed / Math.max(wish.total, 1) : strip.progress;
  const next = { ...strip, wish, progress };
  if (!wish.enabled) return { ...next, phase: 'hidden' };
  const isAlert = wish.theme === 'alert';
  const opens = !before.enabled || (isAlert && strip.phase === 'hidden');
  if (!opens) return next;
  // A warning stays; only what follows one may leave by itself.
  const hidesItself = wish.autoHide && !isAlert && before.theme === 'alert';
  return { ...next, phase: 'open', theme: wish.theme, hidesItself };
}
