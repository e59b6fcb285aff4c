/*
 * Types the payloads for hosted events: reading them, changing their state, handling members and
 * submitted content, and setting a cover. Nearly all entries build on one small record with the
 * event's id, to which each adds its own data and callbacks. Several successes carry nothing or an
 * unknown value, so their callers get the typed result through the callbacks instead.
 */
import type {
  CensoredContent,
  EventCoverPolicy,
  EventMember,
  HostedEvent,
  PendingEventSteps,
} from '@/core/records/eventRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface OfEvent {
  eventId: number;
}

/**
 * Extends the event record, so a guest id comes together with the event it belongs to.
 */
interface OfGuest extends OfEvent {
  eventGuestId: number;
}

/**
 * Carries the whole content item beside the ids, so a handler can move or drop it without looking
 * it up first.
 */
type Decision = OfGuest & { item: CensoredContent; action: 'approved' | 'rejected' };

interface CoverResponse {
  url?: string;
}

export interface EventsPayloads {
  /**
   * Here the event id may be left out, as may the entire payload, unlike in the entries that
   * require an event.
   */
  LIST_HOSTED_EVENTS: (Partial<OfEvent> & Callbacks<HostedEvent[]>) | undefined;
  LIST_HOSTED_EVENTS_SUCCESS: undefined;
  LIST_HOSTED_EVENTS_ERROR: ErrorPayload;
  SHOW_EVENT_ID: OfEvent & Callbacks<HostedEvent>;
  SHOW_EVENT_ID_SUCCESS: OfEvent & { event: HostedEvent };
  SHOW_EVENT_ID_ERROR: ErrorPayload;
  LIST_CENSORED_CONTENTS: OfEvent & Callbacks<OfEvent & { list: CensoredContent[] }>;
  LIST_CENSORED_CONTENTS_SUCCESS: OfEvent & { list?: CensoredContent[] };
  LIST_CENSORED_CONTENTS_ERROR: ErrorPayload;
  LIST_EVENT_MEMBERS: OfEvent & Callbacks<OfEvent & { members: EventMember[] }>;
  LIST_EVENT_MEMBERS_SUCCESS: OfEvent & { members?: EventMember[] };
  LIST_EVENT_MEMBERS_ERROR: ErrorPayload;

  /**
   * The event's fields lie at the top level beside the callbacks, while an update nests them under
   * `event`. Code that passes the payload on has to separate the callbacks from the data.
   */
  CREATE_EVENT: HostedEvent & Callbacks<HostedEvent>;
  CREATE_EVENT_SUCCESS: undefined;
  CREATE_EVENT_ERROR: ErrorPayload;
  UPDATE_EVENT: OfEvent & { event: HostedEvent } & Callbacks<unknown>;
  UPDATE_EVENT_SUCCESS: undefined;
  UPDATE_EVENT_ERROR: ErrorPayload;
  DELETE_EVENT: OfEvent & Callbacks<OfEvent>;
  DELETE_EVENT_SUCCESS: OfEvent;
  DELETE_EVENT_ERROR: ErrorPayload;
  OPEN_EVENT: OfEvent & Callbacks<unknown>;
  OPEN_EVENT_SUCCESS: undefined;
  OPEN_EVENT_ERROR: ErrorPayload;
  CLOSE_EVENT: OfEvent & Callbacks<unknown>;
  CLOSE_EVENT_SUCCESS: undefined;
  CLOSE_EVENT_ERROR: ErrorPayload;
  ARCHIVE_EVENT: OfEvent & Callbacks<unknown>;
  ARCHIVE_EVENT_SUCCESS: undefined;
  ARCHIVE_EVENT_ERROR: ErrorPayload;

  INVITE_EVENT: OfEvent & { emails: string[] } & Callbacks<unknown>;
  INVITE_EVENT_SUCCESS: undefined;
  INVITE_EVENT_ERROR: ErrorPayload;
  BAN_EVENT_MEMBER: OfEvent & { ban: number[] } & Callbacks<unknown>;
  BAN_EVENT_MEMBER_SUCCESS: unknown;
  BAN_EVENT_MEMBER_ERROR: ErrorPayload;
  UNBAN_EVENT_MEMBER: OfEvent & { unban: number[] } & Callbacks<unknown>;
  UNBAN_EVENT_MEMBER_SUCCESS: unknown;
  UNBAN_EVENT_MEMBER_ERROR: ErrorPayload;
  REMOVE_EVENT_MEMBER: OfEvent & { eventGuestIds: number[] } & Callbacks<unknown>;
  /**
   * Repeats the ids from the request, so the removed guests can be taken out of a stored list
   * without reading it again.
   */
  REMOVE_EVENT_MEMBER_SUCCESS: OfEvent & { eventGuestIds: number[] };
  REMOVE_EVENT_MEMBER_ERROR: ErrorPayload;
  ACCEPT_EVENT_CONTENT: OfEvent & { accept: number[] } & Callbacks<unknown>;
  ACCEPT_EVENT_CONTENT_SUCCESS: unknown;
  ACCEPT_EVENT_CONTENT_ERROR: ErrorPayload;
  REJECT_EVENT_CONTENT: OfEvent & { rejectContent: number[] } & Callbacks<unknown>;
  REJECT_EVENT_CONTENT_SUCCESS: unknown;
  REJECT_EVENT_CONTENT_ERROR: ErrorPayload;

  EVENT_COVER_URL: OfEvent & Callbacks<OfEvent & CoverResponse>;
  EVENT_COVER_URL_SUCCESS: OfEvent & CoverResponse;
  EVENT_COVER_URL_ERROR: ErrorPayload;
  EVENT_COVER_URL_POLICY: OfEvent & Callbacks<OfEvent & EventCoverPolicy>;
  /**
   * Has only the event id; the policy itself is typed solely in the callback result of the
   * request.
   */
  EVENT_COVER_URL_POLICY_SUCCESS: OfEvent;
  EVENT_COVER_URL_POLICY_ERROR: ErrorPayload;
  EVENT_ACTIVATE_COVER: OfEvent & { uploadId?: string } & Callbacks<OfEvent & CoverResponse>;
  EVENT_ACTIVATE_COVER_SUCCESS: OfEvent & CoverResponse;
  EVENT_ACTIVATE_COVER_ERROR: ErrorPayload;

  /** One mark of the set-up checklist, which lives on this phone only. */
  UPDATE_PENDING_EVENT: {
    /**
     * Builds one record type per step and then joins them into a union, so that `key` and `value`
     * must match. With steps `a: boolean` and `b: number`, key "a" accepts a boolean but no
     * number. The `-?` makes each mapped property required; otherwise indexing optional properties
     * would add undefined to the union, and the action could be sent without a payload.
     */
    [Key in keyof PendingEventSteps]-?: {
      eventHostId: number;
      key: Key;
      /** Undefined opens the step again. */
      value: PendingEventSteps[Key] | undefined;
    };
  }[keyof PendingEventSteps];
  UPDATE_CENSORED_CONTENTS: Decision;
  REMOVE_APPROVED_ITEM: Decision;
  /**
   * The literal action sets this apart from a decision, whose action is "approved" or "rejected".
   */
  UPDATE_APPROVED_SEEN_STATUS: OfGuest & { status?: boolean; action: 'seen_status' };
}
