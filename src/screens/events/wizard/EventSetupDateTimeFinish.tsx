/*
 * Asks when the event ends and refuses an end that is not after the start. The page opens with a
 * preset worked out from the stored end and the chosen start, and a valid end joins the route
 * parameters as dtFinish.
 */
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { EventMoment } from '@/navigation/params/eventsRouteParams';
import { useToast } from '@/state/notifications/toastHooks';
import { DateTimePage } from './DateTimePage';
import { presetEnd, withValue } from './eventMoment';

export function EventSetupDateTimeFinish() {
  const t = useTranslate();
  const params = useRouteParams<'EventSetupDateTimeFinish'>();
  const { navigate } = useAppNavigation();
  const toast = useToast();
  function goOn(moment: EventMoment) {
    // Both values are made by toISOString, in UTC and one fixed layout, so comparing them as
    // strings orders them in time: 10:00 sorts before 12:00 of the same day. An equal start and
    // end are refused as well.
    const dtFinish = withValue(moment);
    // Without this the event would be over as it begins.
    if (params.dtStart?.value && dtFinish.value <= params.dtStart.value) {
      return toast.fail(t('events.endsBeforeStart'));
    }
    navigate('EventSetupLocation', { ...params, dtFinish });
  }
  return (
    <DateTimePage
      titleTl="events.qDateTimeFinish"
      timeTl="events.finishesAt"
      calendarTl="events.bfnDateTime"
      initial={presetEnd(params.endAt, params.dtStart)}
      onNext={goOn}
    />
  );
}
