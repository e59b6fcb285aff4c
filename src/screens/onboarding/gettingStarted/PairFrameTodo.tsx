/*
 * Shows a step whose title follows `row.isDone`; it hands SetupStep no press handler of its own.
 */
import { SetupStep } from '@/components/checklist/SetupStep';
import { type TodoProps, useTodo } from './useTodo';

export function PairFrameTodo(props: TodoProps) {
  const { row } = useTodo(props);
  return (
    <SetupStep
      {...row}
      titleTl={row.isDone ? 'onboarding.mobile.pairFrame.title' : 'onboarding.mobile.pairFrame.todo'}
    />
  );
}
