/*
 * Asks when the event starts, preset to the stored start in local time or to midnight of today
 * without one. The picked moment goes on with its ISO instant added, which the finish page
 * compares with the end.
 */
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { DateTimePage } from './DateTimePage';
import { momentOf, withValue } from './eventMoment';

export function EventSetupDateTimeStart() {
  const params = useRouteParams<'EventSetupDateTimeStart'>();
  const { navigate } = useAppNavigation();
  return (
    <DateTimePage
      titleTl="events.qDateTime"
      timeTl="events.starstAt"
      calendarTl="events.bstDateTime"
      initial={momentOf(params.startAt)}
      onNext={start => navigate('EventSetupDateTimeFinish', { ...params, dtStart: withValue(start) })}
    />
  );
}
