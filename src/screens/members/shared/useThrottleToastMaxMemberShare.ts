import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { SHOW_TOAST } from '@/core/actionTypes';
import { SHARE_LIMIT, SHARE_LIMIT_OVERRIDE } from '@/core/commonConstants';
import { leadingAndLast } from '@/core/leadingAndLast';
import i18n from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { selectIsSP100MembersEnabled } from '@/state/selectors';

/** Says that a shared playlist has all the members it may have, however often it is asked. */
export function useThrottleToastMaxMemberShare() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const [toast] = useState(() => {
    const limit = selectIsSP100MembersEnabled(getState()) ? SHARE_LIMIT_OVERRIDE : SHARE_LIMIT;
    return leadingAndLast(() => {
      const text = i18n.t('playlists.reachedMaxMemberShare', { limit });
      dispatch({ type: SHOW_TOAST, payload: { text, textStyle: { backgroundColor: 'red' } } });
    }, 5000);
  });
  return toast;
}
