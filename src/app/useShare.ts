import { useEffect, useState } from 'react';
import { useHeldDialogs } from '@/kit/modals/useOpenWindow';
import { useLatest } from '@/kit/useLatest';
import { closeWindows, hasWindows, whenFree } from '@/navigation/openWindows';
import { isRealIPhone } from '@/platform/os';
import { shareExtensionHost } from '@/platform/shareExtensionHost';

const nothing = () => {};
/** Sheets stay where they are, beneath the share. */
const always = () => true;

/** Counts the shares while one is open; 0 without any. */
export function useShare() {
  const [share, setShare] = useState(() => Number(shareExtensionHost.isOpen()));
  useHeldDialogs(share > 0);
  const isShown = useLatest(share > 0);
  useEffect(() => {
    let stopWaiting = nothing;
    let reopen = nothing;
    const show = () => setShare(last => last + 1);
    function comeBack() {
      reopen();
      reopen = nothing;
    }
    const unsubscribe = shareExtensionHost.subscribe(() => {
      stopWaiting();
      if (!shareExtensionHost.isOpen()) {
        setShare(0);
        stopWaiting = whenFree(comeBack, always);
      } else if (isRealIPhone && !isShown.current && hasWindows()) {
        // The share would take them away, and they would never open again.
        reopen = closeWindows();
        stopWaiting = whenFree(show, always);
      } else show();
    });
    return () => {
      stopWaiting();
      unsubscribe();
    };
  }, []);
  return share;
}
