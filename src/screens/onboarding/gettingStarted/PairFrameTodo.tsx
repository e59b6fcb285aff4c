import { SetupStep } from '@/components/checklist/SetupStep';
import { PAIR_FRAME_TODO } from '@/core/featureConstants';
import { type TodoProps, useTodo } from './useTodo';

export function PairFrameTodo(props: TodoProps) {
  const { row } = useTodo(PAIR_FRAME_TODO, props);
  return (
    <SetupStep
      {...row}
      titleTl={row.isDone ? 'onboarding.mobile.pairFrame.title' : 'onboarding.mobile.pairFrame.todo'}
    />
  );
}
