import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { type OnboardingKind, TODO_SKIPPED_SUFFIX } from '@/core/featureConstants';
import type { TodoKey } from '@/state/onboarding/todoLists';
import type { RootState } from '@/state/rootState';
import { selectIsOnboardingTodoSkipped, selectIsTodoDone } from '@/state/selectors';
import { logList } from './logList';

/** What the list tells each of its rows. */
export interface TodoProps {
  kind: OnboardingKind;
  /** The user comes back from doing it; the service may not know yet. */
  isJustDone: boolean;
}

/** How a to-do stands, ready for its row. */
export function useTodo(todo: TodoKey, { kind, isJustDone }: TodoProps) {
  const { dispatch } = useStore<RootState, Action>();
  const isDone = useSelector((state: RootState) => selectIsTodoDone(state, todo)) || isJustDone;
  const isSkipped = useSelector((state: RootState) => selectIsOnboardingTodoSkipped(state, todo));
  const [wasOpen] = useState(!isDone);

  return {
    row: { testID: todo, isDone, animate: isJustDone || wasOpen },
    /** For a row that may be skipped; `action` is what the statistics call that. */
    skippable: (action: string) => ({
      isSkipped,
      enableSkip: !isDone,
      onPressSkip() {
        logList(kind, action);
        const flag = { name: `${todo}${TODO_SKIPPED_SUFFIX}`, value: true };
        dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: [flag] });
      },
    }),
  };
}
