import { useEffect } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import {
  ADD_PHOTO_TODO,
  type OnboardingKind,
  SHARED_FRAME_TODO,
  TODO_SKIPPED_SUFFIX,
} from '@/core/featureConstants';
import { setFlags } from '@/screens/onboarding/tooltips/onboardingKinds';
import { type TodoKey, todoLists } from '@/state/onboarding/todoLists';
import type { RootState } from '@/state/rootState';
import {
  selectIsOnboardingTodoSkipped,
  selectIsSharedFrameEnabled,
  selectIsTodoDone,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

export interface TodoStatus {
  todo: TodoKey;
  isDone: boolean;
  /** The user comes back from doing it; the service may not know yet. */
  isJustDone: boolean;
  isSkipped: boolean;
}

/** The steps of a list and how far the user is. */
export function useTodoProgress(kind: OnboardingKind, justDone: readonly string[]) {
  const dispatch = useAppDispatch();
  const hasSharedFrames = useSelector(selectIsSharedFrameEnabled);
  const todos = todoLists[kind].filter(todo => hasSharedFrames || todo !== SHARED_FRAME_TODO);
  const confirmed = useSelector(
    (state: RootState) => todos.filter(todo => selectIsTodoDone(state, todo)),
    shallowEqual,
  );
  const skipped = useSelector(
    (state: RootState) => todos.filter(todo => selectIsOnboardingTodoSkipped(state, todo)),
    shallowEqual,
  );
  const steps = todos.map((todo): TodoStatus => {
    const isJustDone = justDone.includes(todo);
    return {
      todo,
      isJustDone,
      isDone: isJustDone || confirmed.includes(todo),
      isSkipped: skipped.includes(todo),
    };
  });
  const done = steps.filter(({ isDone }) => isDone);
  const isComplete = done.length === steps.length;

  // A step that was done after all is no longer skipped, should it open again.
  const outdated = done
    .flatMap(({ todo, isSkipped }) => (isSkipped ? todo + TODO_SKIPPED_SUFFIX : []))
    .join();
  useEffect(() => {
    if (outdated)
      dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags(outdated.split(','), false) });
  }, [outdated, dispatch]);

  // The way back from adding photos is taken while they are still uploading, which may fail.
  const awaitsPhotos = todos.some(todo => todo === ADD_PHOTO_TODO && !confirmed.includes(todo));
  return {
    steps,
    count: done.length,
    total: steps.length,
    isComplete,
    /** Complete, and nothing can undo a step any more. */
    isSettled: isComplete && !awaitsPhotos,
    mayFinish: steps.every(({ isDone, isSkipped }) => isDone || isSkipped),
  };
}
