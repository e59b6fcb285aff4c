import { useEffect, useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { type OnboardingKind, SHARED_FRAME_TODO, TODO_SKIPPED_SUFFIX } from '@/core/featureConstants';
import { todoLists } from '@/state/onboarding/todoLists';
import type { RootState } from '@/state/rootState';
import {
  selectIsOnboardingTodoSkipped,
  selectIsSharedFrameEnabled,
  selectIsTodoDone,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The steps of a list and how far the user is. `justDone` counts, although the service may not know yet. */
export function useTodoProgress(kind: OnboardingKind, justDone: readonly string[]) {
  const dispatch = useAppDispatch();
  const hasSharedFrames = useSelector(selectIsSharedFrameEnabled);
  const todos = useMemo(
    () => todoLists[kind].filter(todo => hasSharedFrames || todo !== SHARED_FRAME_TODO),
    [kind, hasSharedFrames],
  );
  const done = useSelector(
    (state: RootState) => todos.filter(todo => justDone.includes(todo) || selectIsTodoDone(state, todo)),
    shallowEqual,
  );
  const isKnown = useSelector((state: RootState) => todos.every(todo => selectIsTodoDone(state, todo)));
  const skipped = useSelector(
    (state: RootState) => todos.filter(todo => selectIsOnboardingTodoSkipped(state, todo)),
    shallowEqual,
  );

  // A step that was done after all is no longer skipped, should it open again.
  const outdated = skipped.filter(todo => done.includes(todo)).join();
  useEffect(() => {
    if (!outdated) return;
    const payload = outdated.split(',').map(todo => ({ name: todo + TODO_SKIPPED_SUFFIX, value: false }));
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload });
  }, [outdated, dispatch]);

  const open = todos.filter(todo => !done.includes(todo));
  return {
    todos,
    count: done.length,
    total: todos.length,
    isComplete: open.length === 0,
    /** Complete in the state, too. */
    isKnown,
    mayFinish: open.every(todo => skipped.includes(todo)),
  };
}
