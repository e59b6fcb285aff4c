import type { Store } from 'redux';
import type { Action } from '@/core/action';
import { mediaPicker } from '@/platform/mediaPicker';
import type { RootState } from '@/state/rootState';
import { selectFilesInUse } from '@/state/upload/filesInUse';

/** Takes picked items from the selection, and their copies from the phone. */
export function dropPicks(
  { dispatch, getState }: Pick<Store<RootState, Action>, 'dispatch' | 'getState'>,
  action: Action,
) {
  const before = selectFilesInUse(getState());
  dispatch(action);
  const after = new Set(selectFilesInUse(getState()));
  mediaPicker.deleteFiles(before.filter(file => !after.has(file)));
}
