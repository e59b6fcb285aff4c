/**
 * The values of a build that talks to the local service. A URL that begins with "/" lies on the
 * service's own origin: the page's origin in the browser, SERVICE_ORIGIN on a phone.
 */
const localBuildValues = {
  BUILD_ENV: 'dev',
  BUILD_NUMBER: '1',
  debug: 'false',
  SOURCE_COMMIT: 'local',
  SOURCE_BRANCH: 'working copy',
  SERVICE_ORIGIN: 'http://10.0.2.2:4100',
  APP_ID: 'com.torvane.Lumora',
  APP_GROUP_ID: 'group.com.torvane.Lumora',
  APP_STORE_ID: '0000000000',
  APP_DEEPLINK_SCHEME: 'lumora',
  MOBILE_APP_PAGE_URL: '/pages/mobile-app',
  TEST_RELEASES_URL: undefined,
  BUCKET_PREFIX: 'local-',
  FRAME_MAIL_DOMAIN: 'frames.lumora.example',
  MOBILE_API_URL: '/api',
  SPECS_API_URL: '/specs',
  UPLOAD_MONITOR_API: '/upload-monitor',
  UPLOAD_MONITOR_URL: '/upload-monitor',
  SYSTEM_MESSAGE_JSON_URL: '/system-messages',
  SMART_TV_URL: '/smart-tv-host',
  MEDIA_URL: '/media',
  PAIRING_WEBAPP_URL: '/pairing',
  PING_SERVER_URL: '/ping',
  REACHABILITY_URL: '/reachable',
  INITIALS_AVATAR_URL: '/initials',
  APPSYNC_URL: '/graphql',
  APPSYNC_API_KEY: 'local-key',
  GOOGLE_PHOTOS_API_URL: '/google-photos-api',
  GOOGLE_TOKEN_INFO_URL: '/google-token-info',
  FACEBOOK_GRAPH_API_URL: '/facebook-graph',
  INSTAGRAM_GRAPH_API_URL: '/instagram-graph',
  INSTAGRAM_API: '/instagram',
  INSTAGRAM_EXCHANGE_URL: '/instagram/oauth/access_token',
  INSTAGRAM_REDIRECT_URL: '/instagram/done',
  INSTAGRAM_CLIENT_ID: 'local-client',
  INSTAGRAM_CLIENT_SECRET: undefined,
  IOS_CLIENT_ID: 'local-ios-client',
  WEB_CLIENT_ID: 'local-web-client',
  GOOGLE_IOS_URL_SCHEME: undefined,
  FACEBOOK_APP_ID: undefined,
  FACEBOOK_CLIENT_TOKEN: undefined,
  FIREBASE_ANDROID_FILE: undefined,
  FIREBASE_IOS_FILE: undefined,
  BRAZE_ANDROID_KEY: undefined,
  BRAZE_IOS_KEY: undefined,
  BRAZE_ENDPOINT: undefined,
  EXPO_UPDATES_URL: undefined,
  EXPO_UPDATES_CERTIFICATE: undefined,
  SUPPORT_EMAIL: 'support@lumora.example',
  SUPPORT_TEL_UK: '+44 20 7946 0100',
  SUPPORT_TEL_US: '+1 202 555 0100',
  SUPPORT_TEL_DE: '+49 30 23125 100',
  PLAYLIST_LEARN_MORE_URL: '/pages/help/google-photos.html',
  EVENT_ALBUMS_HELP_URL: '/pages/help/event-albums.html',
  LEGACY_ALBUMS_HELP_URL: '/pages/help/legacy-albums.html',
  SERVICE_STATUS_URL: '/pages/help/service-status.html',
  SOFTWARE_UPDATE_HELP_URL: '/pages/help/software-update.html',
  CAST_TEST_USERS: '',
  CAST_HELP_URL: '/pages/help/casting.html',
  SPOTIFY_CONNECT_URL: '/pages/stores/music-connect.html',
  SPOTIFY_APP_STORE_URL: '/pages/stores/music-ios.html',
  SPOTIFY_PLAY_STORE_URL: '/pages/stores/music-android.html',
  LUMORA_SHOP_MULTIPASS_URL: '/shop/sign-in?token=',
  WEB_GIFT_SHOP_URL: '/pages/en/shop.html',
  MULTIPASS_US_SECRET: undefined,
};

// The service's pages, one URL a language; a page that a language lacks opens in English.
for (const language of ['en', 'de', 'ja', 'fr', 'it', 'es']) {
  const suffix = language === 'en' ? '' : `_${language.toUpperCase()}`;
  const page = name => `/pages/${language}/${name}.html`;
  localBuildValues[`LUMORA_PRIVACY_URL${suffix}`] = page('privacy');
  localBuildValues[`LUMORA_TOS_URL${suffix}`] = page('terms');
  localBuildValues[`LUMORA_HELP_URL_V4_${language.toUpperCase()}`] = page('help');
  localBuildValues[`LUMORA_HELP_URL_V5_${language.toUpperCase()}`] = page('help-center');
  if (!['en', 'de', 'ja'].includes(language)) continue;
  localBuildValues[`LUMORA_SHOP_URL${suffix}`] = page('shop');
  localBuildValues[`LUMORA_TIPS_IOS_URL${suffix}`] = page('tips-ios');
  localBuildValues[`LUMORA_TIPS_ANDROID_URL${suffix}`] = page('tips-android');
}

/** Without one of these nothing works; any other empty value only turns off what needs it. */
const requiredValues = [
  'BUILD_ENV',
  'APP_ID',
  'APP_DEEPLINK_SCHEME',
  'FRAME_MAIL_DOMAIN',
  'MOBILE_API_URL',
  'SPECS_API_URL',
  'UPLOAD_MONITOR_API',
  'SYSTEM_MESSAGE_JSON_URL',
  'APPSYNC_URL',
  'PING_SERVER_URL',
  'REACHABILITY_URL',
];

/** What a release needs of its own although it is no URL. */
const ownOfReleases = [
  'APP_STORE_ID',
  'BUCKET_PREFIX',
  'FRAME_MAIL_DOMAIN',
  'APPSYNC_API_KEY',
  'SUPPORT_EMAIL',
];

/** The first is of no use without the second. */
const companions = [
  ['EXPO_UPDATES_URL', 'EXPO_UPDATES_CERTIFICATE'],
  ['FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'],
  ['BRAZE_ANDROID_KEY', 'BRAZE_ENDPOINT'],
  ['BRAZE_IOS_KEY', 'BRAZE_ENDPOINT'],
];

const URL_KEY = /_(URL|API)(_|$)(?!KEY|SCHEME)/;
const LOCAL_HOST =
  /^(localhost|.*\.(localhost|local)|\[(::1?|f[cde].*)\]|(0|10|127|169\.254|192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+)+)$/;

/** The values of the environment, and the local ones for all that it leaves out. */
const buildValuesOf = environment =>
  Object.fromEntries(
    Object.entries(localBuildValues).map(([key, local]) => [key, environment[key] ?? local]),
  );

/** The whole URL that a phone makes of a value; empty when there is none. */
function resolveUrl(build, key) {
  const value = build[key] ?? '';
  return value.startsWith('/') ? build.SERVICE_ORIGIN + value : value;
}

function isPublicHttps(url) {
  if (!URL.canParse(url)) return false;
  const { protocol, hostname } = new URL(url);
  return protocol === 'https:' && !LOCAL_HOST.test(hostname);
}

function unfitUrl(build) {
  const key = Object.keys(build).find(
    name => URL_KEY.test(name) && build[name] && !isPublicHttps(resolveUrl(build, name)),
  );
  if (!key) return undefined;
  const culprit = build[key].startsWith('/') ? 'SERVICE_ORIGIN' : key;
  return `With BUILD_ENV=${build.BUILD_ENV}, ${culprit} must be a public https URL, and it is "${build[culprit]}".`;
}

function leftLocal(build) {
  const keys = ownOfReleases.filter(key => build[key] === localBuildValues[key]);
  if (keys.length === 0) return undefined;
  return `With BUILD_ENV=${build.BUILD_ENV}, these need values of your own: ${keys.join(', ')}.`;
}

/** Says why an environment cannot be built; undefined when it can. */
function buildComplaint(environment) {
  const build = buildValuesOf(environment);
  const missing = requiredValues.filter(key => build[key].trim() === '');
  if (missing.length > 0) {
    return `No value is set for ${missing.join(', ')}. Fill it in, or leave it out of .env to use the local service.`;
  }
  if (!/^[1-9]\d{0,8}$/.test(build.BUILD_NUMBER)) {
    return `BUILD_NUMBER has to be a whole number, and it is "${build.BUILD_NUMBER}".`;
  }
  const lonely = companions.find(([key, needed]) => build[key] && !build[needed]);
  if (lonely) return `${lonely[0]} cannot be used without ${lonely[1]}.`;
  return build.BUILD_ENV === 'dev' ? undefined : (unfitUrl(build) ?? leftLocal(build));
}

/** Says what would lead a browser build past the local service; undefined when nothing does. */
function remoteComplaint(environment) {
  const build = buildValuesOf(environment);
  const isRemote = key =>
    URL_KEY.test(key) && URL.canParse(build[key]) && !LOCAL_HOST.test(new URL(build[key]).hostname);
  const culprit = build.BUILD_ENV === 'dev' ? requiredValues.find(isRemote) : 'BUILD_ENV';
  if (!culprit) return undefined;
  return `This runs with the local service only, and ${culprit} is "${build[culprit]}": move .env, or whatever sets it, away.`;
}

module.exports = { localBuildValues, buildValuesOf, buildComplaint, remoteComplaint, resolveUrl };
