const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const UPLOAD_SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask';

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
  const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== UPLOAD_SERVICE);
  const service = { 'android:name': UPLOAD_SERVICE, 'android:foregroundServiceType': 'dataSync' };
  application.service = [...others, { $: service }];
}

/** What the manifest needs and the application's configuration has no field for. */
module.exports = function withAndroidManifestEntries(config, { queriedSchemes }) {
  return withAndroidManifest(config, changed => {
    addQueries(changed.modResults.manifest, queriedSchemes);
    addUploadService(AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults));
    return changed;
  });
};
