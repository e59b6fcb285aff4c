/*
 * Describes routes as plain data: header, animation, orientation, gesture and initial parameters,
 * with no screen component attached. The helper `routes` spreads one set of options over many
 * names, and the presets name combinations that recur. The results are flattened into exported
 * lists, split by sign-in state and by pages against overlays. A name may stand in several lists
 * with different options, as WebView, Loader and Dialog do, so a change to one entry leaves the
 * others as they were. Order matters in pageRoutes, whose first entry is the home.
 */
import type { TextKey } from '@/i18n/textKeys';
import type { RouteName, RouteParams } from './routeParams';

/** What stands in a screen's header; the screens behind the names are in the navigators. */
export interface HeaderPlan {
  /**
   * A key into the translations, not finished text. The entries below set this or titleComponent,
   * never both; a header may also have neither.
   */
  title?: TextKey;
  /** A title component of its own. */
  titleComponent?: 'googleCategories' | 'uploadMonitor' | 'beneficiary';
  /** back: one step back; route: the route may steer or disable it; web: first through the page's own history. */
  left?: 'back' | 'route' | 'web';
  /**
   * Only a kind, like `left` and `titleComponent`: the table holds no components and no handlers.
   */
  right?: 'help' | 'more';
}

/**
 * One route as data. Only the name is required; an absent field means that the table makes no
 * choice for this route. PlaylistContent, for instance, consists of its name alone.
 */
export interface RouteEntry {
  name: RouteName;
  /** Absent: the screen renders its own. */
  header?: HeaderPlan;
  animation?: 'none' | 'fade' | 'slide_from_right' | 'slide_from_bottom' | 'fade_from_bottom';
  /** "default" turns with the phone, unless the user has locked that; Android's "portrait" stands on its head, too. */
  orientation?: 'portrait_up' | 'default';
  /**
   * The direction of the swipe that closes the screen; "none" keeps a swipe from closing it.
   */
  gesture?: 'vertical' | 'horizontal' | 'none';
  /** Rendered over the screen beneath, which stays visible. */
  isOverlay?: boolean;
  /**
   * Typed as any object, so the compiler does not compare it with RouteParams. Whoever changes the
   * parameters of such a route has to adapt the value here by hand.
   */
  initialParams?: object;
}

/**
 * What several routes can share. The name is left out, so a preset can never overwrite the one
 * that `routes` sets.
 */
type Options = Omit<RouteEntry, 'name'>;

/**
 * Makes one entry per name, in the order given: routes(pager, 'UploadPreview',
 * 'RemoteAssetViewer') yields { name: 'UploadPreview', gesture: 'none' } and { name:
 * 'RemoteAssetViewer', gesture: 'none' }. The copy is shallow, so all entries of one call share
 * the same header object; it must not be changed in place.
 */
const routes = (options: Options, ...names: RouteName[]): RouteEntry[] =>
  names.map(name => ({ name, ...options }));

/**
 * Meant to be spread into other options, because the web views share their header but not their
 * animation. A spread replaces `header` as a whole and does not merge it field by field, so a
 * title set before it would be lost.
 */
const webHeader: Options = { header: { left: 'web' } };
/**
 * Slides up, stays upright and closes with a vertical swipe. Invitation below repeats these
 * options without the orientation, so a change here does not reach it.
 */
const sheet: Options = {
  isOverlay: true,
  animation: 'slide_from_bottom',
  orientation: 'portrait_up',
  gesture: 'vertical',
};
/**
 * Serves dialogs, pickers and action sheets alike: the navigator animates none of them, even those
 * that are called sheets.
 */
const dialog: Options = { isOverlay: true, animation: 'none', orientation: 'portrait_up' };
/**
 * The orientation has to follow the spread, since the later value wins: "default" replaces the
 * "portrait_up" of `dialog`, while the overlay and the missing animation are kept.
 */
const freeDialog: Options = { ...dialog, orientation: 'default' };
/**
 * ContentViewerLoader spreads this preset and then replaces the orientation, so that it turns with
 * the phone. The Loader in commonRootRoutes does not use the preset and sets no orientation.
 */
const loader: Options = { isOverlay: true, animation: 'fade', orientation: 'portrait_up' };
/** A swipe from the edge turns the page or draws; it must not drop the screen with what was done there. */
const pager: Options = { gesture: 'none' };
/**
 * Lets FriendActivities and PlaylistContentViewer find a `friend` object even when they are opened
 * without one, so that reading its username does not fail. Both entries refer to this same object,
 * which therefore must not be changed in place.
 */
const emptyFriend = { friend: { username: '' } };

/** Signed out, or signed in to an archived account. */
export const signedOutRoutes: readonly RouteEntry[] = [
  ...routes(
    { animation: 'slide_from_right' },
    'Login',
    'SignUpUserInfo',
    'SignUpUserAccount',
    'LoginLanguageSelector',
  ),
  ...routes({ animation: 'slide_from_right', ...webHeader }, 'WebView'),
  ...routes({ animation: 'slide_from_right' }, 'AccountArchived'),
];

/**
 * The same Dialog also stands in overlayRoutes, there upright and without animation; here it fades
 * and has no orientation of its own.
 */
export const archivedRoutes: readonly RouteEntry[] = routes({ isOverlay: true, animation: 'fade' }, 'Dialog');

/**
 * Holds a single entry that appears without animation; the pages and overlays of a signed-in user
 * are in lists of their own.
 */
export const signedInRoutes: readonly RouteEntry[] = routes({ animation: 'none' }, 'App');

/**
 * OnboardingLanguage, Onboarding and SplashScreen are the only entries here that are not overlays,
 * so nothing beneath them stays visible. The others lie over whatever is open.
 */
export const commonRootRoutes: readonly RouteEntry[] = [
  ...routes(
    { isOverlay: true, animation: 'slide_from_bottom' },
    'TermsAndConditionsPrompt',
    'TermsAndConditions',
  ),
  ...routes({ isOverlay: true, animation: 'slide_from_bottom', ...webHeader }, 'WebViewTOS'),
  ...routes({ animation: 'none' }, 'OnboardingLanguage', 'Onboarding', 'SplashScreen'),
  ...routes({ isOverlay: true, animation: 'fade' }, 'Loader', 'ResyncSuccessDialog'),
];

/** Everything that is rendered over the screens of a signed-in user. */
export const overlayRoutes: readonly RouteEntry[] = [
  ...routes(
    sheet,
    'AccessItemPermissionGuide',
    'AccessCameraPermissionGuide',
    'TvTransitionPicker',
    'TvMusicPicker',
    'FramesList',
  ),
  ...routes(
    dialog,
    'TvScan',
    'PlaylistCastEndActionSheet',
    'PlaylistCastLimitDialog',
    'WelcomeBackPrompt',
    'PlaylistRenameDialog',
    'PlaylistRemoveContentDialog',
    'PlaylistAddPhotoSheet',
    'PlaylistSortActionSheet',
    'PlaylistContentActionSheet',
    'EmailRequestDeleteDialog',
    'FrameRemote',
    'FramePlayingPlaylistPicker',
    'FrameAssignPlaylistsActionSheet',
    'ClearGreetingMessageActionSheet',
    'DiscardGreetingMessageActionSheet',
    'ClearAllGiftStepsActionSheet',
    'PlaylistViewerActionSheet',
    'StorageFullDialog',
    'PlaylistOwnershipDialog',
    'OnClickDialog',
    'AlertDialog',
    'PlaylistMemberViewerDialog',
    'GiftInviteDeclineDialog',
    'SharedPlaylistDeclineDialog',
    'FrameInvitationDeclineDialog',
    'UnableToJoinDialog',
    'CameraPermissionDialog',
    'PlaylistNameExistDialog',
    'PlaylistUnavailableDialog',
    'ResyncDialog',
    'LimitedPermissionDialog',
    'CameraRollPermissionDialog',
    'Dialog',
    'BottomSheet',
    'GiftSchedulePicker',
    'ReshareGiftCodeDialog',
    'VideoStorageFullDialog',
    'InvalidDeeplinkDialog',
    'BlockedNotificationDialog',
    'BottomSheetForm',
    'HourPicker',
    'EventSchedulePicker',
    'DiscardAlbumCoverMessageActionSheet',
    'EventQRCode',
    'EventPlaylistPasswordDialog',
    'MaxFrameDialog',
  ),
  ...routes(
    freeDialog,
    'DownloadPermissionDialog',
    'ExifDetailsDialog',
    'ContentViewerDialog',
    'ContentViewerBottomSheet',
  ),
  ...routes({ isOverlay: true, animation: 'slide_from_bottom', gesture: 'vertical' }, 'Invitation'),
  ...routes(
    loader,
    'Loader',
    'PlaylistLoader',
    'PlaylistInviteLoader',
    'GiftInviteLoader',
    'GiftSetupLoader',
    'FrameLoader',
    'CreatePlaylistLoader',
  ),
  ...routes({ ...loader, orientation: 'default' }, 'ContentViewerLoader'),
  ...routes({ isOverlay: true, animation: 'fade', ...webHeader }, 'WebView'),
];

/**
 * Pages whose header is just a title and a step back. pageRoutes turns ['Help', 'common.help']
 * into { name: 'Help', header: { title: 'common.help', left: 'back' } }. A page that needs more,
 * such as DigitalSuccession with its right side, gets a full entry there instead. Two routes may
 * share a title, as CreatePlaylist and AddNewPlaylist do, but a route belongs here or in the other
 * entries of pageRoutes, not in both, or the list would hold its name twice.
 */
const titled: readonly [RouteName, TextKey][] = [
  ['CastPlaylist', 'playlists.tv.chooseAPlaylist'],
  ['EditProfile', 'users.editProfile'],
  ['AvatarPreview', 'avatar.cropPhoto'],
  ['Usage', 'subscription.membership'],
  ['CountrySelection', 'users.location'],
  ['LanguageSelection', 'common.language'],
  ['ChangePassword', 'users.changePasswordTitle'],
  ['ChangeEmail', 'users.changeEmail'],
  ['Help', 'common.help'],
  ['AboutUs', 'common.aboutUs'],
  ['CreatePlaylist', 'playlists.addNewPlaylist'],
  ['FrameCreatePlaylist', 'playlists.createPlaylist'],
  ['UploadReminders', 'uploadReminder.uploadReminder'],
  ['AddNewPlaylist', 'playlists.addNewPlaylist'],
  ['FrameAssignPlaylist', 'playlists.assignPlaylists'],
  ['Destinations', 'uploadReminder.uploadTo'],
  ['AddFriend', 'friends.newFriend'],
  ['ReleaseNotes', 'common.releaseNotes'],
  ['EmailManageSenders', 'emailShield.manageSenders'],
  ['EmailManageSendersBlocked', 'emailShield.blockedEmails'],
  ['EmailRequestsAddFriend', 'friends.addFriend'],
  ['DeleteAccount', 'users.deleteAccount.title'],
  ['FrameAllPlaylistContent', 'playlists.allPlaylists'],
  ['FacebookAlbums', 'common.facebookLibrary'],
  ['CreateDynamicPlaylist', 'playlists.createDynamicPlaylist'],
];

/** The screens; the first one is the home of a signed-in user. */
export const pageRoutes: readonly RouteEntry[] = [
  ...routes(
    {},
    'Home',
    'Welcome',
    'PlaylistContent',
    'FramePlaylistContent',
    'PersonalizeFrameWizard',
    'PlaylistAssignToFrame',
    'AlbumContent',
    'EmailRequestsContentActivity',
    'EmailRequestsContent',
    'EmailManageSendersContent',
    'SocialAlbumContent',
  ),
  ...routes(pager, 'FramePlaylistContentViewer', 'SelectedContentPreview', 'RemoteAssetViewer'),
  { name: 'FriendActivities', initialParams: emptyFriend },
  ...routes(
    { ...pager, orientation: 'default' },
    'ActivityFeedContentViewer',
    'UploadPreview',
    'ActivityMediaViewer',
    'AlbumContentViewer',
    'AddOrUpdateCaption',
    'EmailSenderContentViewer',
  ),
  { name: 'PlaylistContentViewer', ...pager, orientation: 'default', initialParams: emptyFriend },
  ...routes(
    { animation: 'slide_from_bottom', gesture: 'vertical' },
    'BrazeContent',
    'DailyTips',
    'GiftViewMessages',
  ),
  ...routes({ animation: 'fade_from_bottom' }, 'OnboardingEmailShield'),
  ...routes({ gesture: 'horizontal' }, 'MobileOnboardingDialog'),
  ...routes(
    { header: { left: 'back' } },
    'CastGuide',
    'SocialMediaImport',
    'GiftSetupReceiver',
    'GiftSetupEmail',
    'GiftSetupTimezone',
    'GiftSetupRelationship',
    'GiftSetupOccasion',
    'SetupFrame',
    'FriendSettings',
    'Feedback',
    'NewPlaylist',
    'NewAlbumName',
    'NewPlaylistSource',
    'AssignToFrame',
    'NewConnectedAlbum',
    'SelectCloudAlbum',
    'SelectAlbumContent',
    'OfferTagList',
    'FrameSettings',
    'PlaylistAssignment',
    'Friends',
    'AccountSettings',
    'Tips',
    'PreviewGreetings',
    'GiftSetupCode',
    'GiftRedeemEmail',
    'OnboardingSharedPlaylist',
    'OnboardingSharedFrame',
    'ProfileScreen',
    'EventSetupAbout',
    'EventSetupAlbumSecurity',
    'EventSetupContentRules',
    'EventSetupDateTimeStart',
    'EventSetupDateTimeFinish',
    'EventSetupLocation',
    'EventSetupOccasion',
    'EventSetupTitle',
    'EventAlbumCoverMessage',
    'EventAlbumCoverPreview',
  ),
  ...routes(
    { header: { left: 'route' } },
    'GiftContributors',
    'EventContributors',
    'EventContributorsAlbum',
    'EventContributorItems',
    'PlaylistMembers',
  ),
  { name: 'FrameMembers', header: { left: 'route' }, initialParams: { isSharedFrame: true } },
  ...routes({ header: {} }, 'PersonalizeFrame', 'More'),
  ...titled.map(([name, title]): RouteEntry => ({ name, header: { title, left: 'back' } })),
  { name: 'AddBeneficiary', header: { titleComponent: 'beneficiary', left: 'back' } },
  { name: 'PlaylistSelection', header: { left: 'back' } },
  { name: 'GoogleAlbumsCategories', header: { titleComponent: 'googleCategories', left: 'back' } },
  { name: 'UploadingMonitor', header: { titleComponent: 'uploadMonitor', left: 'back' } },
  { name: 'WebView', ...webHeader },
  { name: 'FramePairing', header: { left: 'back', right: 'help' } },
  { name: 'FramePairingWebView', header: { left: 'route', right: 'help' } },
  ...routes({ header: { left: 'back', right: 'more' } }, 'GiftSetupSteps', 'EventSetupSteps'),
  { name: 'AddNewGreetings', header: { left: 'route', right: 'more' }, gesture: 'none' },
  {
    name: 'DigitalSuccession',
    header: { title: 'common.digitalSuccession', left: 'back', right: 'more' },
  },
];

/**
 * Exists for the check on tabTitles: with it the compiler demands a title for each tab.
 */
type TabName = 'Photos' | 'Frames' | 'GiftPrints' | 'Activity' | 'Me';

/**
 * The keys count at run time as well: `canOpen` takes a name found here for a tab and lets it open
 * even without a screen, so no other route may be added. The intersection with the route names
 * ties each tab to a declared route; a tab that is none drops out of it, and its line here is then
 * refused as one too many. `as const` keeps the exact text keys in the type instead of widening
 * them to TextKey.
 */
export const tabTitles = {
  Photos: 'albums.albums',
  Frames: 'common.frames',
  GiftPrints: 'common.giftPrints',
  Activity: 'common.activity',
  Me: 'common.more',
} as const satisfies Record<TabName & keyof RouteParams, TextKey>;
