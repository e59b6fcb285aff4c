import * as types from '@/core/actionTypes';
import { type OnboardingKind, TODO_SKIPPED_SUFFIX } from '@/core/featureConstants';
import { setFlags } from '@/screens/onboarding/tooltips/onboardingKinds';
import { useAppDispatch } from '@/state/useAppDispatch';
import { logList } from './logList';
import type { TodoStatus } from './useTodoProgress';

/** What the list tells each of its rows. */
export interface TodoProps extends TodoStatus {
  kind: OnboardingKind;
}

/** A to-do's status as the props of its row. */
export function useTodo({ kind, todo, isDone, isJustDone, isSkipped }: TodoProps) {
  const dispatch = useAppDispatch();
  return {
    row: { testID: todo, isDone, animate: isJustDone },
    /** For a row that may be skipped; `action` is its name in analytics. */
    skippable: (action: string) => ({
      isSkipped,
      enableSkip: !isDone,
      onPressSkip() {
        logList(kind, action);
        dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags([todo + TODO_SKIPPED_SUFFIX]) });
      },
    }),
  };
}
