import { useEffect } from 'react';
import { useLatest } from '@/kit/useLatest';
import { addWindow, holdDialogs } from '@/navigation/openWindows';

/** For whatever renders a `Modal`: lets dialogs that open by themselves wait for it, and links close it. */
export function useOpenWindow(isOpen: boolean, close?: () => void, reopen?: () => unknown) {
  const latest = useLatest({ close, reopen });
  useEffect(() => (isOpen ? addWindow(latest) : undefined), [isOpen]);
}

/** For what an iPhone's dialogs would take away, or never appear beneath, although pages can open. */
export function useHeldDialogs(isHeld: boolean) {
  useEffect(() => (isHeld ? holdDialogs() : undefined), [isHeld]);
}
