import { useEffect } from 'react';
import { useLatest } from '@/kit/useLatest';
import { addWindow } from '@/navigation/openWindows';

/** For whatever renders a `Modal`: lets dialogs that open by themselves wait for it, and links close it. */
export function useOpenWindow(isOpen: boolean, close?: () => void, reopen?: () => unknown) {
  const latest = useLatest({ close, reopen });
  useEffect(() => (isOpen ? addWindow(latest) : undefined), [isOpen]);
}
