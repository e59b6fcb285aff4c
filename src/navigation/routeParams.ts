/*
 * Merges the parameter maps of the separate domains into one interface whose keys are the route
 * names and whose values are their parameters. RouteParams inherits everything and adds nothing,
 * so a route is declared in its domain's map and reaches the route table and the tab titles
 * through RouteName. The imports are types and leave nothing behind at run time. Two maps may
 * share a key only when both give it the identical type; otherwise the interface does not compile.
 */
import type { AccountRouteParams } from './params/accountRouteParams';
import type { ActivityRouteParams } from './params/activityRouteParams';
import type { AlbumsRouteParams } from './params/albumsRouteParams';
import type { CastingRouteParams } from './params/castingRouteParams';
import type { CommonRouteParams } from './params/commonRouteParams';
import type { EmailSendersRouteParams } from './params/emailSendersRouteParams';
import type { EntryRouteParams } from './params/entryRouteParams';
import type { EventsRouteParams } from './params/eventsRouteParams';
import type { FrameSettingsRouteParams } from './params/frameSettingsRouteParams';
import type { FrameSetupRouteParams } from './params/frameSetupRouteParams';
import type { FramesRouteParams } from './params/framesRouteParams';
import type { FriendsRouteParams } from './params/friendsRouteParams';
import type { GiftsRouteParams } from './params/giftsRouteParams';
import type { MembersRouteParams } from './params/membersRouteParams';
import type { NotificationsRouteParams } from './params/notificationsRouteParams';
import type { OnboardingRouteParams } from './params/onboardingRouteParams';
import type { PlaylistsRouteParams } from './params/playlistsRouteParams';
import type { SettingsRouteParams } from './params/settingsRouteParams';
import type { UploadRouteParams } from './params/uploadRouteParams';
import type { ViewerRouteParams } from './params/viewerRouteParams';

/** Every route of the application with what it may be opened with; a screen's own domain file says more. */
export interface RouteParams
  extends AccountRouteParams,
    ActivityRouteParams,
    AlbumsRouteParams,
    CastingRouteParams,
    CommonRouteParams,
    EmailSendersRouteParams,
    EntryRouteParams,
    EventsRouteParams,
    FrameSettingsRouteParams,
    FrameSetupRouteParams,
    FramesRouteParams,
    FriendsRouteParams,
    GiftsRouteParams,
    MembersRouteParams,
    NotificationsRouteParams,
    OnboardingRouteParams,
    PlaylistsRouteParams,
    SettingsRouteParams,
    UploadRouteParams,
    ViewerRouteParams {}

/**
 * The keys of all the maps above as one union. A name missing from them is refused wherever a
 * RouteName is expected, so a new route needs its entry in a domain's map first.
 */
export type RouteName = keyof RouteParams;
