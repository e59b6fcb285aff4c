import { useState } from 'react';
import { leadingAndLast } from '@/core/leadingAndLast';
import i18n from '@/i18n/i18n';
import { useToast } from '@/state/notifications/toastHooks';

const PAUSE_MS = 5000;

/** Says that the most members allowed are there, however often it is asked. */
export function useThrottleToastMaxMemberShare() {
  const toast = useToast();
  const [sayLimit] = useState(() =>
    leadingAndLast((limit: number) => {
      const text = i18n.t('playlists.reachedMaxMemberShare', { limit });
      toast.say(text, { textStyle: { backgroundColor: 'red' } });
    }, PAUSE_MS),
  );
  return sayLimit;
}
