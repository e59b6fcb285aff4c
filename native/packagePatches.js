const fs = require('node:fs');
const path = require('node:path');
const { patchSource } = require('./patchSource');

/** What packages do wrongly; each of these files is compiled from its source. `original` is a part of one line. */
const patches = {
  android: [
    {
      // Any page gets the camera without a question once the application may use it.
      package: 'react-native-webview',
      file: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
      original: 'androidPermission = Manifest.permission.CAMERA;',
      patched: 'request.deny(); return;',
    },
  ],
  ios: [
    {
      // Its editor tells of nothing, not even of a saved video, once another video has been cut without it.
      package: 'react-native-video-trim',
      file: 'ios/VideoTrim.mm',
      original: 'self->videoTrim.isNewArch = true;',
      patched: 'self->videoTrim.isNewArch = YES; self->videoTrim.delegate = self;',
    },
  ],
};

function fileOf(patch, projectRoot) {
  const manifest = require.resolve(`${patch.package}/package.json`, { paths: [projectRoot] });
  return path.join(path.dirname(manifest), patch.file);
}

/** A source file of a package, as it has to be compiled. */
function builtSource(place, projectRoot) {
  const file = fileOf(place, projectRoot);
  return Object.values(patches)
    .flat()
    .filter(patch => patch.package === place.package && patch.file === place.file)
    .reduce((source, patch) => patchSource(source, patch, file), fs.readFileSync(file, 'utf8'));
}

module.exports = { patches, fileOf, builtSource };
