/*
 * Gathers build values and fixed limits in one constant object, which is filled once, when the
 * module is first loaded. Build values are read by key in two ways: `text` turns a missing one
 * into an empty string, while a direct `buildValue` leaves it as it is, so that its absence can
 * still be told. Through `as const` the compiler treats the object as read-only and keeps its
 * literal values as types. Build details, font names and the application's name and version stand
 * beside it as exports of their own.
 */
import { buildValue } from './buildConfig';
import { applicationConfig } from './buildConfig/applicationConfig';
import { isAndroid } from './os';

/**
 * Replaces only null and undefined. Callers can rely on a string, but a URL may turn out empty and
 * has to be tested for that, not for undefined. It also lets castTestUsers split without a check
 * of its own: a missing value becomes [''] and then, through filter(Boolean), []; "a, b" becomes
 * ['a', 'b'].
 */
const text = (key: string) => buildValue(key) ?? '';

/** Everything that differs between builds, and every limit that more than one place shares. */
export const config = {
  env: buildValue('BUILD_ENV'),
  debug: buildValue('debug'),
  appID: text('APP_ID'),
  appGroupID: text('APP_GROUP_ID'),
  appStoreID: text('APP_STORE_ID'),
  bucketPrefix: text('BUCKET_PREFIX'),
  frameMailDomain: text('FRAME_MAIL_DOMAIN'),
  castTestUsers: text('CAST_TEST_USERS')
    .split(/[\s,]+/)
    .filter(Boolean),
  fileSizeLimit: 12_000_000,
  coverImageFileSizeLimit: 1_000_000,
  widthLimit: 4000,
  heightLimit: 4000,
  maxWidthOptimize: 2560,
  maxHeightOptimize: 2560,
  reactotronEnabled: false,
  instagramClientId: buildValue('INSTAGRAM_CLIENT_ID'),
  /** Has no default and no place in a browser build; see the exchange URL below. */
  instagramClientSecret: buildValue('INSTAGRAM_CLIENT_SECRET'),
  urls: {
    mobileApi: text('MOBILE_API_URL'),
    uploadMonitorUrl: text('UPLOAD_MONITOR_URL'),
    specsApi: text('SPECS_API_URL'),
    googlePhotosApi: text('GOOGLE_PHOTOS_API_URL'),
    googleTokenInfo: text('GOOGLE_TOKEN_INFO_URL'),
    facebookGraphApi: text('FACEBOOK_GRAPH_API_URL'),
    instagramGraphApi: text('INSTAGRAM_GRAPH_API_URL'),
    instagramApi: text('INSTAGRAM_API'),
    /** Exchanges a sign-in code for a token and keeps the client secret to itself. */
    instagramExchange: text('INSTAGRAM_EXCHANGE_URL'),
    instagramRedirectUrl: text('INSTAGRAM_REDIRECT_URL'),
    pairingWebappUrl: text('PAIRING_WEBAPP_URL'),
    uploadMonitorApi: text('UPLOAD_MONITOR_API'),
    smartTv: text('SMART_TV_URL'),
    /** The service's music and other files that belong to nobody. */
    media: text('MEDIA_URL'),
    initialsAvatar: text('INITIALS_AVATAR_URL'),
    playlistLearnMore: text('PLAYLIST_LEARN_MORE_URL'),
    eventAlbumsHelp: text('EVENT_ALBUMS_HELP_URL'),
    legacyAlbumsHelp: text('LEGACY_ALBUMS_HELP_URL'),
    serviceStatus: text('SERVICE_STATUS_URL'),
    softwareUpdateHelp: text('SOFTWARE_UPDATE_HELP_URL'),
    castHelp: text('CAST_HELP_URL'),
    shopSignIn: text('LUMORA_SHOP_MULTIPASS_URL'),
    giftShop: text('WEB_GIFT_SHOP_URL'),
  },
  google: {
    iosClientId: buildValue('IOS_CLIENT_ID'),
    webClientId: buildValue('WEB_CLIENT_ID'),
    scopes: ['https://www.googleapis.com/auth/photoslibrary.readonly'],
    offlineAccess: true,
  },
  defaultVideoLength: 15,
  defaultVideoMinLength: 3,
  defaultMaxItems: 100,
  defaultMaxImage: 100,
  defaultMaxVideo: 10,
  supportEmail: text('SUPPORT_EMAIL'),
  supportTelUK: text('SUPPORT_TEL_UK'),
  supportTelUS: text('SUPPORT_TEL_US'),
  supportTelDE: text('SUPPORT_TEL_DE'),
  network: {
    fetchTimeout: 30_000,
    pingTimeout: 20_000,
    pingServerUrl: text('PING_SERVER_URL'),
    shouldPing: true,
    pingInterval: 30_000,
    pingOnlyIfOffline: true,
    pingInBackground: true,
    disconnectHeartbeat: 5000,
  },
  shareExtension: { maxItem: 10 },
  spotify: {
    enabled: true,
    openLink: 'spotify:open',
    connectLink: text('SPOTIFY_CONNECT_URL'),
    appStoreLink: text('SPOTIFY_APP_STORE_URL'),
    playStoreLink: text('SPOTIFY_PLAY_STORE_URL'),
  },
  sharedPlaylist: true,
  selectMode: false,
  criticalUpdate: { enabled: true },
  systemMessages: { baseUrl: text('SYSTEM_MESSAGE_JSON_URL') },
  locale: 'en',
} as const;

/** @public */
export type AppConfigRecord = typeof config;

/**
 * Both are empty strings, not undefined, when the build supplies no value.
 */
export const buildInfo = { commit: text('SOURCE_COMMIT'), branch: text('SOURCE_BRANCH') };

export const FONT_FAMILY_TITLE = 'NewZen-SemiBold';
export const FONT_FAMILY_BODY = 'NotoSans-Regular';
/**
 * The heavier weight is a font name of its own, so bold body text switches the family.
 */
export const FONT_FAMILY_BODY_BOLD = 'NotoSans-SemiBold';
/**
 * The one font whose name depends on the platform. Everything but Android gets the second name, a
 * browser included.
 */
export const FONT_FAMILY_GREETINGS = isAndroid ? 'Vavude' : 'Vavude-Marker';

/** The same version as in package.json. */
export const packageManifest = { version: applicationConfig.version ?? '' };
/**
 * Fixed here and not read from the build values, so it is the same in every build.
 */
export const appManifest = { name: 'Lumora', displayName: 'Lumora' };
