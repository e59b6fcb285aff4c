const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const UPLOAD_SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask';
const KEEP_UPRIGHT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

const without = (entries = [], name) => entries.filter(({ $ }) => $['android:name'] !== name);

/** Android tells only of those other applications whose schemes the manifest asks about. */
function addQueries(manifest, schemes) {
  manifest.queries ??= [{}];
  const [queries] = manifest.queries;
  const others = (queries.intent ?? []).filter(
    ({ data }) => !schemes.includes(data?.[0]?.$['android:scheme']),
  );
  queries.intent = [
    ...others,
    ...schemes.map(scheme => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    })),
  ];
}

/** The package declares its service without a type, which Android 14 refuses to start. */
function addUploadService(application) {
  const service = { 'android:name': UPLOAD_SERVICE, 'android:foregroundServiceType': 'dataSync' };
  application.service = [...without(application.service, UPLOAD_SERVICE), { $: service }];
}

/** From Android 16 on, tablets turn pages that ask to stay upright, unless the application objects. */
function keepUpright(application) {
  const property = { 'android:name': KEEP_UPRIGHT, 'android:value': 'true' };
  application.property = [...without(application.property, KEEP_UPRIGHT), { $: property }];
}

/** The permission for the camera alone would hide the application from devices that have none. */
function makeCameraOptional(manifest) {
  for (const name of ['android.hardware.camera', 'android.hardware.camera.autofocus']) {
    const feature = { 'android:name': name, 'android:required': 'false' };
    manifest['uses-feature'] = [...without(manifest['uses-feature'], name), { $: feature }];
  }
}

/** What the manifest needs and the application's configuration has no field for. */
module.exports = function withAndroidManifestEntries(config, { queriedSchemes }) {
  return withAndroidManifest(config, changed => {
    const { manifest } = changed.modResults;
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    addQueries(manifest, queriedSchemes);
    makeCameraOptional(manifest);
    addUploadService(application);
    keepUpright(application);
    return changed;
  });
};
