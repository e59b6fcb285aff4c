import { useEffect, useEffectEvent } from 'react';
import type { BrowserInput } from './browserInput';

const keySteps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, PageUp: -1, PageDown: 1 };
/** A trackpad goes on sending after the fingers have left it. */
const WHEEL_PAUSE_MS = 180;
const WHEEL_TURN = 12;

const takesKeys = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  (target.isContentEditable || /^(INPUT|TEXTAREA|SELECT)$/.test(target.tagName));

/** Arrow keys and the wheel turn pages; with Ctrl, which stands for a trackpad's pinch too, the wheel zooms. */
export function useBrowserInput({ view, isActive, turnBy, zoomAt, moveBy }: BrowserInput) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const step = keySteps[event.key];
    if (!step || event.defaultPrevented || event.altKey || event.metaKey || takesKeys(event.target)) return;
    event.preventDefault();
    turnBy(step);
  });

  const zoomOrMove = useEffectEvent((event: WheelEvent): boolean => {
    if (!event.ctrlKey) return moveBy(-event.deltaX, -event.deltaY);
    // A notch of a mouse wheel is a hundred times what a trackpad sends.
    const delta = Math.max(-40, Math.min(40, event.deltaY));
    const { left, top } = (event.currentTarget as HTMLElement).getBoundingClientRect();
    zoomAt(Math.exp(-delta / 100), event.clientX - left, event.clientY - top);
    return true;
  });
  const turn = useEffectEvent((pages: number) => turnBy(pages));

  useEffect(() => {
    if (!isActive) return undefined;
    const element = view.current as unknown as HTMLElement;
    let lastWheel = 0;
    const roll = (event: WheelEvent) => {
      event.preventDefault();
      const isNew = event.timeStamp - lastWheel > WHEEL_PAUSE_MS;
      if (zoomOrMove(event)) return;
      const { deltaX, deltaY } = event;
      const delta = Math.abs(deltaX) > Math.abs(deltaY) ? deltaX : deltaY;
      lastWheel = event.timeStamp;
      if (isNew && Math.abs(delta) >= WHEEL_TURN) turn(Math.sign(delta));
      else if (isNew) lastWheel = 0;
    };
    const listen = (event: KeyboardEvent) => press(event);
    addEventListener('keydown', listen);
    element.addEventListener('wheel', roll, { passive: false });
    return () => {
      removeEventListener('keydown', listen);
      element.removeEventListener('wheel', roll);
    };
  }, [isActive, view]);
}
