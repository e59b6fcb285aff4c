import type { EventStepKey } from '@/navigation/params/eventsRouteParams';

export interface StepProps {
  eventId: number;
  /** The step that has just been done; its mark celebrates. */
  doneKey: EventStepKey | '' | undefined;
}
