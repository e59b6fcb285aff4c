import dayjs from 'dayjs';
import { EVENT_CLOSED } from '@/core/commonConstants';
import type { HostedEvent } from '@/core/records/eventRecords';
import type { EventRules, EventSetupParams } from '@/navigation/params/eventsRouteParams';

export const storedRules = (event: HostedEvent): EventRules => ({
  guestInvitedEmail: event.isJoinByEmail ?? true,
  anyoneQR: event.isJoinByQrCode ?? true,
  anyoneInLocation: event.isJoinByLocation ?? true,
  publicAccess: event.isPublic ?? false,
});

/** What the wizard has collected, as the service takes it. */
export function eventRecord(params: EventSetupParams, password: string, isModerated: boolean): HostedEvent {
  const { location, rules = storedRules(params) } = params;
  return {
    name: params.eventTitle ?? '',
    password,
    locationName: location?.city,
    locationCoordinateX: 0,
    locationCoordinateY: 0,
    startAt: params.dtStart?.value ?? '',
    endAt: params.dtFinish?.value ?? '',
    contactNumber: '',
    ...location,
    occasion: params.occasion ?? '',
    coverMessage: '',
    isModerated,
    isPublic: rules.publicAccess,
    isJoinByEmail: rules.guestInvitedEmail,
    isJoinByQrCode: rules.anyoneQR,
    isJoinByLocation: rules.anyoneInLocation,
    isPasswordProtected: true,
  };
}

/** An update leaves alone what the wizard does not ask for, the message of the cover above all. */
export const asUpdate = ({
  coverMessage: _message,
  contactNumber: _number,
  ...event
}: HostedEvent): HostedEvent => event;

/** A closed event opens again when it is moved into the future. */
export const shouldReopen = (status: string | undefined, { startAt, endAt }: HostedEvent) =>
  status === EVENT_CLOSED && [startAt, endAt].every(time => dayjs().diff(time, 'minute') <= 0);
