import type { HostedEvent, PendingEventSteps } from '@/core/records/eventRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import type { TextKey } from '@/i18n/textKeys';

/** A local day and time. Hour and minutes are numbers while they come unchanged from the stored event. */
export interface EventMoment {
  date: string;
  hour: string | number;
  minutes: string | number;
}

export interface EventRules {
  anyoneQR: boolean;
  guestInvitedEmail: boolean;
  anyoneInLocation: boolean;
  publicAccess: boolean;
}

/** Grows from screen to screen of the wizard; an event that is edited brings its stored fields along. */
export interface EventSetupParams extends HostedEvent {
  mode?: 'edit';
  eventId?: number;
  eventTitle?: string;
  /** `value` is the same instant in UTC. */
  dtStart?: EventMoment & { value: string };
  dtFinish?: EventMoment & { value: string };
  location?: { address: string; city: string; country: string };
  rules?: EventRules;
}

export type EventStepKey = keyof PendingEventSteps;

interface CoverParams {
  eventId?: number;
  mode?: 'edit';
  /** The first one is the cover. */
  exportAssets?: UploadItem[];
}

export interface EventsRouteParams {
  HourPicker:
    | { hour?: string | number; minute?: string; cb?: (time: { hour: string; minute: string }) => void }
    | undefined;
  EventSchedulePicker: { title?: TextKey; dt?: string; cb?: (day: { dt: string }) => void } | undefined;
  DiscardAlbumCoverMessageActionSheet: Omit<CoverParams, 'exportAssets'> | undefined;
  EventQRCode: HostedEvent | undefined;
  EventPlaylistPasswordDialog: { password?: string; setter?: (password: string) => void } | undefined;
  EventSetupAbout: Pick<EventSetupParams, 'mode' | 'eventId'> | undefined;
  EventSetupAlbumSecurity: EventSetupParams | undefined;
  EventSetupContentRules: EventSetupParams | undefined;
  EventSetupDateTimeStart: EventSetupParams | undefined;
  EventSetupDateTimeFinish: EventSetupParams | undefined;
  EventSetupLocation: EventSetupParams | undefined;
  EventSetupOccasion: EventSetupParams | undefined;
  EventSetupTitle: EventSetupParams | undefined;
  EventAlbumCoverMessage: (CoverParams & { eventDetails?: HostedEvent }) | undefined;
  EventAlbumCoverPreview: (CoverParams & { message?: string }) | undefined;
  EventContributors:
    | {
        eventId?: number;
        isInviteMode?: boolean;
        /** The addresses that were invited during this visit. */
        eventContributors?: string[];
        origin?: 'onboarding' | 'playlist';
        onPressBack?: () => void;
      }
    | undefined;
  EventContributorsAlbum: { eventId?: number; playlistId?: number } | undefined;
  EventContributorItems:
    | { eventId?: number; email?: string; eventGuestId?: number; firstName?: string; lastName?: string }
    | undefined;
  EventSetupSteps: { eventId?: number; playlistId?: number; doneKey?: EventStepKey | '' } | undefined;
}
