import type { UploadItem } from '@/core/records/uploadRecords';
import type { Callback } from './callback';

export interface EventsRouteParams {
  HourPicker: { hour?: number; minute?: number; cb?: Callback } | undefined;
  EventSchedulePicker: { title?: string; dt?: unknown; cb?: Callback; eventId?: number } | undefined;
  DiscardAlbumCoverMessageActionSheet: { eventId?: number; mode?: string } | undefined;
  EventQRCode: { qrCodeUrl?: string; passwordHash?: string; name?: string; occasion?: unknown } | undefined;
  EventPlaylistPasswordDialog: { password?: string; setter?: Callback } | undefined;
  EventSetupAbout: { mode?: string; eventId?: number } | undefined;
  EventSetupAlbumSecurity:
    | {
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
        eventTitle?: unknown;
        dtStart?: unknown;
        dtFinish?: unknown;
        location?: unknown;
        rules?: unknown;
      }
    | undefined;
  EventSetupContentRules:
    | {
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
        eventTitle?: unknown;
        dtStart?: unknown;
        dtFinish?: unknown;
        location?: unknown;
      }
    | undefined;
  EventSetupDateTimeStart:
    | {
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
        eventTitle?: unknown;
      }
    | undefined;
  EventSetupDateTimeFinish:
    | {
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
        eventTitle?: unknown;
        dtStart?: unknown;
      }
    | undefined;
  EventSetupLocation:
    | {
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
        eventTitle?: unknown;
        dtStart?: unknown;
        dtFinish?: unknown;
      }
    | undefined;
  EventSetupOccasion:
    | {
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
    | undefined;
  EventSetupTitle:
    | {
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
    | undefined;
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
