const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withProjectBuildGradle } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

/** What Android's halves of packages do unsafely. Each is compiled from its source. */
const patches = [
  {
    // Any page gets the camera without a question once the application may use it.
    package: 'react-native-webview',
    file: 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    original: 'androidPermission = Manifest.permission.CAMERA;',
    patched: 'request.deny(); return;',
  },
];

function fileOf(patch, projectRoot) {
  const manifest = require.resolve(`${patch.package}/package.json`, { paths: [projectRoot] });
  return path.join(path.dirname(manifest), patch.file);
}

function apply(patch, projectRoot) {
  const file = fileOf(patch, projectRoot);
  const source = fs.readFileSync(file, 'utf8');
  const patched = patchSource(source, patch, file);
  if (patched === source) return;
  // Renamed into place: package managers may hard-link the file to other projects.
  const draft = `${file}.${process.pid}`;
  fs.writeFileSync(draft, patched);
  fs.renameSync(draft, file);
}

/** Installing the packages again undoes the patches, and leaves the generated project as it is. */
function withPatchChecks(config) {
  return withProjectBuildGradle(config, changed => {
    const { projectRoot, platformProjectRoot } = changed.modRequest;
    for (const patch of patches) {
      const file = path.relative(fs.realpathSync(platformProjectRoot), fileOf(patch, projectRoot));
      const check = `
if (file('${file.replaceAll('\\', '/')}').text.contains('${patch.original}')) {
  throw new GradleException('${patch.package} is not patched: run "npx expo prebuild" again')
}
`;
      if (!changed.modResults.contents.includes(check)) changed.modResults.contents += check;
    }
    return changed;
  });
}

module.exports = function withPatchedPackages(config) {
  return withDangerousMod(withPatchChecks(config), [
    'android',
    changed => {
      for (const patch of patches) apply(patch, changed.modRequest.projectRoot);
      return changed;
    },
  ]);
};
