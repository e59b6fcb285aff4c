/*
 * Shows the step for joining a frame, with a title that follows `row.isDone` and no press handler
 * of its own. The count of joined frames goes to useLeaveWithout.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { SetupStep } from '@/components/checklist/SetupStep';
import { selectJoinedSharedFrameCount } from '@/state/selectors';
import { logList } from './logList';
import { useLeaveWithout } from './useLeaveWithout';
import { type TodoProps, useTodo } from './useTodo';

export function JoinFrameTodo(props: TodoProps) {
  const { kind, isJustDone } = props;
  const { row } = useTodo(props);
  useLeaveWithout(useSelector(selectJoinedSharedFrameCount), 'Frames');
  // Keyed on both values, so ordinary rerenders do not log again.
  useEffect(() => {
    if (isJustDone) logList(kind, 'join_frame');
  }, [isJustDone, kind]);
  return (
    <SetupStep
      {...row}
      titleTl={row.isDone ? 'onboarding.mobile.frameJoined' : 'onboarding.mobile.joinFrame.todo'}
    />
  );
}
