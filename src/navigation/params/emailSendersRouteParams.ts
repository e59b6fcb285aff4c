/*
 * Types the parameters of the screens around photos sent by e-mail. Two of them share one album
 * shape. Each entry also admits undefined, so a screen has to cope with being opened without
 * parameters, and each field inside may be missing too.
 */
import type { PlaylistFeatures } from '@/core/records/playlistRecords';

/** The album of e-mailed photos, from whose menu the senders are opened. */
interface EmailAlbumParams {
  contentGroupId?: number;
  feature?: PlaylistFeatures;
  playlistId?: number;
}

export interface EmailSendersRouteParams {
  EmailRequestsContentActivity:
    | {
        email?: string;
        requestIds?: (string | number)[];
        notificationId?: string;
        shouldGoBackToActivity?: boolean;
      }
    | undefined;
  EmailRequestsContent: { email?: string; requestIds?: (string | number)[] } | undefined;
  EmailManageSendersContent: (EmailAlbumParams & { email?: string }) | undefined;
  OnboardingEmailShield: undefined;
  EmailManageSenders: EmailAlbumParams | undefined;
  EmailManageSendersBlocked: undefined;
  EmailRequestsAddFriend: { source?: string; email?: string; mobileLegibilityDisabled?: boolean } | undefined;
}
