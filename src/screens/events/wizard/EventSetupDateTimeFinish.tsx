import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { DateTimePage } from './DateTimePage';
import { presetEnd, withValue } from './eventMoment';

export function EventSetupDateTimeFinish() {
  const params = useRouteParams<'EventSetupDateTimeFinish'>();
  const { navigate } = useAppNavigation();
  return (
    <DateTimePage
      titleTl="events.qDateTimeFinish"
      timeTl="events.finishesAt"
      calendarTl="events.bfnDateTime"
      initial={presetEnd(params.endAt, params.dtStart)}
      onNext={end => navigate('EventSetupLocation', { ...params, dtFinish: withValue(end) })}
    />
  );
}
