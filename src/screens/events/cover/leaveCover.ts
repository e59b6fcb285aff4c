import { frontNavigation } from '@/navigation/navigation';
import type { EventStepKey } from '@/navigation/params/eventsRouteParams';

/** Closes the screens of the cover; a host who came from the checklist returns to it. */
export function leaveCover(eventId: number, mode: 'edit' | undefined, doneKey?: EventStepKey) {
  frontNavigation.navigate('Photos');
  if (mode !== 'edit') frontNavigation.navigate('EventSetupSteps', { eventId, doneKey });
}
