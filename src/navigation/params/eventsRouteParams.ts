import type { UploadItem } from '@/core/records/uploadRecords';
import type { Callback } from './callback';

/** The event being prepared travels from page to page until it is saved. */
interface EventSetup {
  mode?: string;
  eventId?: number;
  eventHostId?: number;
  playlistId?: number;
  status?: string;
  passwordHash?: string;
  qrCodeUrl?: string;
  coverUrl?: string;
  coverMessage?: string;
  name?: string;
  occasion?: unknown;
  startAt?: string;
  endAt?: string;
  address?: string;
  city?: string;
  country?: string;
  isModerated?: boolean;
  isJoinByEmail?: boolean;
  isJoinByQrCode?: boolean;
  isJoinByLocation?: boolean;
  labelStatus?: string;
  labelStringStatus?: string;
  labelStringDate?: string;
}

export interface EventsRouteParams {
  HourPicker: { hour?: number; minute?: number; cb?: Callback } | undefined;
  EventSchedulePicker: { title?: string; dt?: unknown; cb?: Callback; eventId?: number } | undefined;
  DiscardAlbumCoverMessageActionSheet: { eventId?: number; mode?: string } | undefined;
  EventQRCode: { qrCodeUrl?: string; passwordHash?: string; name?: string; occasion?: unknown } | undefined;
  EventPlaylistPasswordDialog: { password?: string; setter?: Callback } | undefined;
  EventSetupAbout: { mode?: string; eventId?: number } | undefined;
  EventSetupAlbumSecurity:
    | (EventSetup & {
        eventTitle?: unknown;
        dtStart?: unknown;
        dtFinish?: unknown;
        location?: unknown;
        rules?: unknown;
      })
    | undefined;
  EventSetupContentRules:
    | (EventSetup & { eventTitle?: unknown; dtStart?: unknown; dtFinish?: unknown; location?: unknown })
    | undefined;
  EventSetupDateTimeStart: (EventSetup & { eventTitle?: unknown }) | undefined;
  EventSetupDateTimeFinish: (EventSetup & { eventTitle?: unknown; dtStart?: unknown }) | undefined;
  EventSetupLocation:
    | (EventSetup & { eventTitle?: unknown; dtStart?: unknown; dtFinish?: unknown })
    | undefined;
  EventSetupOccasion: EventSetup | undefined;
  EventSetupTitle: EventSetup | undefined;
  EventAlbumCoverMessage:
    | { eventId?: number; exportAssets?: UploadItem[]; eventDetails?: unknown; mode?: string }
    | undefined;
  EventAlbumCoverPreview:
    | { eventId?: number; message?: string; exportAssets?: UploadItem[]; mode?: string }
    | undefined;
  EventContributors:
    | {
        eventId?: number;
        isInviteMode?: boolean;
        eventContributors?: unknown;
        origin?: string;
        onPressBack?: Callback;
        disableBackButton?: boolean;
      }
    | undefined;
  EventContributorsAlbum:
    | { eventId?: number; playlistId?: number; onPressBack?: Callback; disableBackButton?: boolean }
    | undefined;
  EventContributorItems:
    | {
        eventId?: number;
        email?: string;
        eventGuestId?: unknown;
        firstName?: string;
        lastName?: string;
        onPressBack?: Callback;
        disableBackButton?: boolean;
      }
    | undefined;
  EventSetupSteps:
    | { eventId?: number; playlistId?: number; doneKey?: string; onPressMore?: Callback }
    | undefined;
}
