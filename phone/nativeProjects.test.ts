import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { reminderButtons } from '../src/core/settings/uploadReminderConstants';
import { generateProjects, type NativeProjects } from './support/generateProjects';
import { releaseEnvironment } from './support/releaseEnvironment';
import { usesOfGuardedApis } from './support/usesOfGuardedApis';

const fileOf = (name: string) => readFileSync(join(__dirname, '..', name), 'utf8');

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const INFO = 'ios/Lumora/Info.plist';
const ENTITLEMENTS = 'ios/Lumora/Lumora.entitlements';

let projects: NativeProjects;

/** The texts under a key of a property list, be it one or a list of them. */
function textsOf(file: string, key: string): string[] {
  const value = new RegExp(`<key>${key}</key>\\s*(<string>.*?</string>|<array>.*?</array>)`, 's');
  const found = value.exec(projects.read(file))?.[1] ?? '';
  return [...found.matchAll(/<string>(.*?)<\/string>/g)].map(([, text = '']) => text);
}

const inManifest = (pattern: RegExp) =>
  [...projects.read(MANIFEST).matchAll(pattern)].map(([, text]) => text);

const firebasePackages = async (platform: 'android' | 'ios') =>
  (await projects.linkedPackages(platform)).filter(name => name.includes('firebase'));

describe('with the example of build values as it is', () => {
  beforeAll(async () => {
    projects = await generateProjects({}, { '.env': fileOf('.env.example') });
  });
  afterAll(() => projects.remove());

  test('iOS has a handler for each permission that is asked for', () => {
    const handlers = /setup_permissions\(\[(.*?)\]/s.exec(projects.read('ios/Podfile'))?.[1]?.match(/\w+/g);
    expect(handlers).toEqual(
      expect.arrayContaining(['Camera', 'LocationWhenInUse', 'Notifications', 'PhotoLibrary']),
    );
  });

  test.each(['en', 'de', 'es', 'fr', 'it', 'ja'])(
    'iOS gives a reason of ours for each permission in %s',
    language => {
      const keys = projects.read(INFO).match(/NS\w+UsageDescription/g) ?? [];
      const translated = projects.read(`ios/Lumora/Supporting/${language}.lproj/InfoPlist.strings`);
      expect(translated.match(/NS\w+UsageDescription/g)?.sort()).toEqual(keys.sort());
      expect(keys.flatMap(key => textsOf(INFO, key)).join()).not.toContain('PRODUCT_NAME');
    },
  );

  test('the App Store finds a reason for each guarded API that native code refers to, used or not', () => {
    const reasons = new Set(projects.read(INFO).match(/NS\w+UsageDescription/g));
    const uses = usesOfGuardedApis();
    expect(uses.length).toBeGreaterThan(5);
    expect(uses.filter(({ reason }) => !reasons.has(reason))).toEqual([]);
  });

  test('Android asks neither for sound, nor for drawing over other applications, nor for an advertising id', () => {
    const removed = inManifest(/permission\.(\w+)" tools:node="remove"/g);
    expect(removed).toEqual(
      expect.arrayContaining(['RECORD_AUDIO', 'READ_MEDIA_AUDIO', 'SYSTEM_ALERT_WINDOW', 'AD_ID']),
    );
  });

  test('Android phones and tablets without a camera find the application in the store', () => {
    const optional = inManifest(/uses-feature android:name="([\w.]+)" android:required="false"/g);
    expect(optional).toEqual(
      expect.arrayContaining(['android.hardware.camera', 'android.hardware.camera.autofocus']),
    );
  });

  test('a phone that is rebuilt after its process was ended does not open the last share, push or link again', () => {
    const [, onCreate] =
      /fun onCreate\((.*?)super\.onCreate/s.exec(
        projects.read('android/app/src/main/java/com/torvane/Lumora/MainActivity.kt'),
      ) ?? [];
    expect(onCreate).toMatch(/savedInstanceState != null .*LAUNCHED_FROM_HISTORY.*intent = .*ACTION_MAIN/s);
  });

  test('an open screen on Android names the link that came last', () => {
    expect(projects.read('android/app/src/main/java/com/torvane/Lumora/MainActivity.kt')).toMatch(
      /fun onNewIntent\(intent: [\w.]+\) {\s*setIntent\(intent\).*super\.onNewIntent\(intent\)/s,
    );
  });

  test('a share or push that has Android rebuild a screen reaches the packages once, loaded or not', () => {
    const wrapper = fileOf(
      'node_modules/expo/android/src/main/java/expo/modules/ReactActivityDelegateWrapper.kt',
    );
    expect(wrapper).toMatch(/fun onNewIntent\(.*\{\s*if \(!loadAppReady\.isCompleted\) \{\s*return false/);
    expect(projects.read('android/app/src/main/java/com/torvane/Lumora/MainActivity.kt')).toMatch(
      /if \(reactDelegate == null\) \{[^}]*packageList\s*\.flatMap \{ it\.createReactActivityLifecycleListeners\(this\) }\s*\.forEach \{ it\.onNewIntent\(intent\) }/,
    );
  });

  test('the old screens on Android end before new ones begin, as for another text size', () => {
    expect(projects.read('android/app/src/main/java/com/torvane/Lumora/MainActivity.kt')).toMatch(
      /super\.onDestroy\(\)\s*if \(isChangingConfigurations\) reactDelegate\?\.onHostDestroy\(\)/,
    );
  });

  test('an iPhone puts a reminder off without the script', () => {
    const source = projects.read('ios/Lumora/AppDelegate.swift');
    expect(source).toContain(`response.actionIdentifier == "${reminderButtons.remind}"`);
    expect(source).toMatch(/addDelegate\(ReminderButtons\(\)\)\s*return super.application\(/);
    // A second way of importing one module would not compile: the generated list of modules has this one.
    expect(source).toContain('internal import ExpoNotifications');
  });

  test('pushes that are not from the marketing service reach the application on Android', () => {
    const settings = projects.read('android/app/src/main/res/values/braze.xml');
    const [, service = ''] = /messaging_service_classpath">([\w.]+)</.exec(settings) ?? [];
    const manifest = fileOf('node_modules/expo-notifications/android/src/main/AndroidManifest.xml');
    expect(settings).toMatch(/messaging_service_enabled">true/);
    expect(manifest).toContain(`android:name="${service.replace('expo.modules.notifications', '')}"`);
  });

  test('a tapped notification of the marketing service opens the application or its link on Android', () => {
    expect(projects.read('android/app/src/main/res/values/braze.xml')).toMatch(
      /handle_push_deep_links_automatically">true/,
    );
  });

  test('pages that were laid out for an upright phone stay upright on tablets', () => {
    expect(projects.read(INFO)).toMatch(/<key>UIRequiresFullScreen<\/key>\s*<true\/>/);
    expect(projects.read(MANIFEST)).toMatch(/COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"/);
  });

  test('the system shows the name of the application for its notifications and in share sheets', () => {
    const strings = projects.read('android/app/src/main/res/values/strings.xml');
    expect(strings).toMatch(/name="expo_notifications_fallback_channel_name"[^>]*>Lumora</);
    expect(textsOf('ios/expo-sharing-extension/Info.plist', 'CFBundleDisplayName')).toEqual(['Lumora']);
  });

  test('pushes and uploads may go on in the background', () => {
    expect(textsOf(INFO, 'UIBackgroundModes')).toContain('remote-notification');
    expect(projects.read(MANIFEST)).toMatch(
      /RNBackgroundActionsTask" android:foregroundServiceType="dataSync"/,
    );
    expect(projects.has('android/app/src/main/res/drawable-xhdpi/notification_icon.png')).toBe(true);
  });

  test('the music application can be looked for, and on Android what opens the links of web pages', () => {
    const [queries = ''] = inManifest(/<queries>(.*)<\/queries>/gs);
    expect([...queries.matchAll(/scheme="(\w+)"/g)].map(([, scheme]) => scheme)).toEqual(
      expect.arrayContaining(['spotify', 'tel', 'mailto']),
    );
    expect(textsOf(INFO, 'LSApplicationQueriesSchemes')).toContain('spotify');
  });

  test('iOS finds a scene to start, without which it ends the application', () => {
    const scene = /<key>UISceneDelegateClassName<\/key>\s*<string>(\w+)</.exec(projects.read(INFO))?.[1];
    expect(fileOf('node_modules/expo/ios/AppDelegates/ExpoAppSceneDelegate.swift')).toContain(
      `@objc(${scene})`,
    );
    expect(projects.read('ios/Lumora/AppDelegate.swift')).toContain('ExpoReactNativeFactoryProvider');
  });

  test('Gradle has the memory for a release build', () => {
    expect(projects.read('android/gradle.properties').match(/^org\.gradle\.jvmargs=.*/gm)).toEqual([
      expect.stringContaining('MaxMetaspaceSize=1024m'),
    ]);
  });

  test('both start with our picture', () => {
    expect(projects.read('android/app/src/main/res/values/colors.xml')).toMatch(
      /splashscreen_background">#09819C/,
    );
    expect(projects.has('ios/Lumora/Images.xcassets/SplashScreenLogo.imageset/image@3x.png')).toBe(true);
  });

  test('nothing is built in that would miss its keys', async () => {
    expect(await firebasePackages('android')).toEqual([]);
    expect(await firebasePackages('ios')).toEqual([]);
    expect(projects.read('ios/Lumora/AppDelegate.swift')).not.toContain('Firebase');
    expect(projects.read('android/app/src/main/res/values/braze.xml')).toMatch(
      /delayed_initialization">true/,
    );
    expect(projects.read(MANIFEST)).toMatch(/updates\.ENABLED" android:value="false"/);
    expect(textsOf(ENTITLEMENTS, 'com.apple.developer.associated-domains')).toEqual([]);
  });

  test.each([
    ['Gradle', 'android/build.gradle', /if \(file\('(.*)'\)\.text\.contains\('(.*)'\)/g, 'android/'],
    ['Xcode', 'ios/Lumora.xcodeproj/project.pbxproj', /grep -qF '(.*)' \\"\$SRCROOT\/(.*?)\\"/g, 'ios/'],
  ])('%s refuses packages without our patches', (_builder, project, check, folder) => {
    const checks = [...projects.read(project).matchAll(check)];
    expect(checks).toHaveLength(1);
    for (const [, one = '', other = ''] of checks) {
      const [path, original] = one.startsWith('..') ? [one, other] : [other, one];
      expect(projects.read(folder + path)).not.toContain(original);
    }
  });

  test('Android may talk to the local service', () => {
    expect(inManifest(/usesCleartextTraffic="(\w+)"/g)).toEqual(['true']);
  });
});

test('one phone can have its Firebase project while the other has none yet', async () => {
  projects = await generateProjects({ FIREBASE_ANDROID_FILE: 'firebase.json' });
  expect(await firebasePackages('android')).toHaveLength(3);
  expect(await firebasePackages('ios')).toEqual([]);
  expect(projects.read('ios/Lumora/AppDelegate.swift')).not.toContain('Firebase');
  projects.remove();
});

describe('for the stores, with every optional value', () => {
  beforeAll(async () => {
    const values = {
      ...releaseEnvironment,
      BUILD_NUMBER: '42',
      APP_ID: 'com.example.Frames',
      APP_DEEPLINK_SCHEME: 'frames',
      GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.1',
      FACEBOOK_APP_ID: '42',
      FACEBOOK_CLIENT_TOKEN: 'client-token',
      FIREBASE_ANDROID_FILE: 'firebase-android.json',
      FIREBASE_IOS_FILE: 'firebase-ios.plist',
      EXPO_UPDATES_URL: 'https://updates.lumora.example',
      EXPO_UPDATES_CERTIFICATE: 'updates.pem',
    };
    projects = await generateProjects(values, {
      'firebase-android.json': '{}',
      'firebase-ios.plist': '<plist version="1.0"><dict></dict></plist>',
      'updates.pem': 'our certificate',
    });
  });
  afterAll(() => projects.remove());

  test('links of the web page open the application', () => {
    expect(textsOf(ENTITLEMENTS, 'com.apple.developer.associated-domains')).toEqual([
      'applinks:www.lumora.example',
      'webcredentials:www.lumora.example',
    ]);
    expect(inManifest(/<intent-filter android:autoVerify="true"(.*?)<\/intent-filter>/gs).join()).toContain(
      'android:scheme="https" android:host="www.lumora.example" android:pathPrefix="/pages/mobile-app"',
    );
  });

  test('so do links of both schemes, and the share extension returns by the first', () => {
    const schemes = expect.arrayContaining(['frames', 'com.example.Frames']);
    expect(textsOf(INFO, 'CFBundleURLSchemes')).toEqual(schemes);
    expect(inManifest(/<data android:scheme="([^"]+)"/g)).toEqual(schemes);
    expect(projects.read('ios/expo-sharing-extension/Info.plist')).toContain('<string>frames</string>');
  });

  test('Firebase is linked and set up, with static pods on iOS', async () => {
    expect(await firebasePackages('android')).toHaveLength(3);
    expect(await firebasePackages('ios')).toHaveLength(3);
    expect(projects.read('android/app/build.gradle')).toMatch(/com\.google\.gms\.google-services/);
    expect(projects.read('android/app/build.gradle')).toMatch(/com\.google\.firebase\.crashlytics/);
    expect(projects.read('ios/Lumora/AppDelegate.swift')).toContain('FirebaseApp.configure()');
    expect(projects.read('ios/Podfile')).toContain('$RNFirebaseDisableSPM = true');
    expect(JSON.parse(projects.read('ios/Podfile.properties.json'))['ios.useFrameworks']).toBe('static');
  });

  test('the stores take one build after the other, without a question about encryption', () => {
    expect(projects.read('android/app/build.gradle')).toMatch(/versionCode 42\b/);
    expect(textsOf(INFO, 'CFBundleVersion')).toEqual(['42']);
    expect(projects.read(INFO)).toMatch(/<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/);
    expect(projects.read('ios/Lumora.xcodeproj/project.pbxproj')).toMatch(/CURRENT_PROJECT_VERSION = "?42\b/);
  });

  test('analytics know no advertising id, and no consent for advertising', () => {
    const known = fileOf('node_modules/@react-native-firebase/app/firebase-schema.json');
    const settings = JSON.parse(fileOf('firebase.json'))['react-native'];
    const aboutAds = known.match(/\w+_(adid_collection_enabled|allow_ad_\w+)/g) ?? [];
    expect(aboutAds).toHaveLength(4);
    for (const name of aboutAds) expect([name, settings[name]]).toEqual([name, false]);
    expect(projects.read('ios/Podfile')).toContain('$RNFirebaseAnalyticsWithoutAdIdSupport = true');
  });

  test('an iPhone can ask for the tracking without which Facebook hands out no photos', () => {
    expect(projects.read('ios/Podfile')).toMatch(/setup_permissions\(\[[^\]]*'AppTrackingTransparency'/);
    expect(textsOf(INFO, 'NSUserTrackingUsageDescription')).toHaveLength(1);
  });

  test('the sign-ins of Google and Facebook are set up', () => {
    expect(projects.read(INFO)).toContain('com.googleusercontent.apps.1');
    expect(textsOf(INFO, 'FacebookAppID')).toEqual(['42']);
    expect(projects.read(MANIFEST)).toMatch(/AutoInitEnabled" android:value="true"/);
  });

  test('updates are checked against the certificate', () => {
    expect(projects.read(MANIFEST)).toMatch(/CODE_SIGNING_CERTIFICATE" android:value="our certificate"/);
    expect(textsOf('ios/Lumora/Supporting/Expo.plist', 'EXUpdatesCodeSigningCertificate')).toEqual([
      'our certificate',
    ]);
  });

  test('pushes come from the real service, and nothing goes over plain http', () => {
    expect(textsOf(ENTITLEMENTS, 'aps-environment')).toEqual(['production']);
    expect(inManifest(/usesCleartextTraffic="(\w+)"/g)).not.toContain('true');
  });

  test('no plugin has added a stock sentence', () => {
    const keys = projects.read(INFO).match(/NS\w+UsageDescription/g) ?? [];
    expect(
      projects
        .read('ios/Lumora/Supporting/de.lproj/InfoPlist.strings')
        .match(/NS\w+UsageDescription/g)
        ?.sort(),
    ).toEqual(keys.sort());
  });
});
