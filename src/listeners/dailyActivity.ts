import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { hasOneDayPassed } from '@/platform/dayLatch';

/** Tells the service once a day that the user is there; whoever asks first on that day reports it. */
export async function reportLastSeen(dispatch: Dispatch<Action>, isFrameOwner: boolean) {
  if (!(await hasOneDayPassed('last_seen'))) return;
  const data = { timestamp: Math.round(Date.now() / 1000), isFrameOwner };
  dispatch({ type: types.LOG_ANALYTICS, payload: { event_name: 'last_seen', data } });
}
