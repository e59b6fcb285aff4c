/*
 * The checklist row for the event's details, shown as done from the start. A tap loads the event
 * and then replaces the checklist with the details screen in edit mode.
 */
import { SetupStep } from '@/components/checklist/SetupStep';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useBusyTask } from '../useBusyTask';
import type { StepProps } from './stepProps';

export function AddEventDetailStep({ eventId, doneKey }: StepProps) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [, edit] = useBusyTask(async () => {
    // If this request fails the task rejects before it returns a function, so no navigation
    // follows.
    await dispatchPromise({ type: types.SHOW_EVENT_ID, payload: { eventId } }, dispatch);
    // Focus is checked when this function runs, not when the row is tapped. Somebody who has gone
    // to another screen in the meantime is not pulled away from it.
    return () => navigation.isFocused() && navigation.replace('EventSetupAbout', { mode: 'edit', eventId });
  });
  return (
    <SetupStep
      isDone
      animate={doneKey === 'addDetail'}
      titleTl="events.eventDetails"
      descriptionTl="events.eventDetailsBody"
      onPress={edit}
    />
  );
}
