/*
 * Shows a date sheet opened at the route's day and returns the confirmed day through the route's
 * optional callback.
 */
import { DateSheet } from '@/components/calendar/DateSheet';
import { useRouteParams } from '@/navigation/navigation';

export function EventSchedulePicker() {
  const { title, dt, cb } = useRouteParams<'EventSchedulePicker'>();
  return (
    <DateSheet
      titleTl={title}
      buttonTl="events.btnSelectDate"
      initialDay={dt}
      initialMonth={dt}
      onConfirm={day => cb?.({ dt: day })}
    />
  );
}
