import { generateProjects, type NativeProjects } from './support/generateProjects';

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

describe('without any build value', () => {
  beforeAll(async () => {
    projects = await generateProjects({});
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

  test('Android asks neither for sound nor for drawing over other applications', () => {
    const removed = inManifest(/permission\.(\w+)" tools:node="remove"/g);
    expect(removed).toEqual(
      expect.arrayContaining(['RECORD_AUDIO', 'READ_MEDIA_AUDIO', 'SYSTEM_ALERT_WINDOW']),
    );
  });

  test('pushes and uploads may go on in the background', () => {
    expect(textsOf(INFO, 'UIBackgroundModes')).toContain('remote-notification');
    expect(projects.read(MANIFEST)).toMatch(
      /RNBackgroundActionsTask" android:foregroundServiceType="dataSync"/,
    );
    expect(projects.has('android/app/src/main/res/drawable-xhdpi/notification_icon.png')).toBe(true);
  });

  test('the music application can be looked for', () => {
    expect(inManifest(/<queries>(.*)<\/queries>/gs).join()).toContain('android:scheme="spotify"');
    expect(textsOf(INFO, 'LSApplicationQueriesSchemes')).toContain('spotify');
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

  test('the name of a shared file cannot lead its copy out of the cache on Android', async () => {
    const checked = /if \(file\('(.*)'\)\.text/.exec(projects.read('android/build.gradle'))?.[1];
    const parser = projects.read(`android/${checked}`);
    expect(parser.match(/\bval file = .*/g)).toEqual([expect.stringMatching(/, File\(fileName\)\.name\)$/)]);
    expect(await projects.builtFromSource()).toContain('expo-sharing');
  });

  test('Android may talk to the local service', () => {
    expect(inManifest(/usesCleartextTraffic="(\w+)"/g)).toEqual(['true']);
  });
});

describe('for the stores, with every optional value', () => {
  beforeAll(async () => {
    const values = {
      ENV: 'prod',
      SERVICE_ORIGIN: 'https://www.lumora.example',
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
