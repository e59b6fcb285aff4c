const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withProjectBuildGradle } = require('expo/config-plugins');

const PARSER = 'android/src/main/java/expo/modules/sharing/dataParsers/ResolvingShareIntentDataParser.kt';
const UNSAFE = 'val file = File(context.cacheDir, fileName)';
const CONFINED =
  'val file = File(File(context.cacheDir, "shared/" + java.util.UUID.randomUUID()).apply { mkdirs() }, File(fileName).name)';

function parserIn(projectRoot) {
  const manifest = require.resolve('expo-sharing/package.json', { paths: [projectRoot] });
  return path.join(path.dirname(manifest), PARSER);
}

function confine(file) {
  const source = fs.readFileSync(file, 'utf8');
  if (source.includes(CONFINED)) return;
  if (!source.includes(UNSAFE)) throw new Error(`Check how ${file} names its copies of shared files now`);
  // Renamed into place: package managers may hard-link the file to other projects.
  const draft = `${file}.${process.pid}`;
  fs.writeFileSync(draft, source.replace(UNSAFE, CONFINED));
  fs.renameSync(draft, file);
}

/** Installing the packages again undoes the patch, and leaves the generated project as it is. */
function withPatchCheck(config) {
  return withProjectBuildGradle(config, changed => {
    const { projectRoot, platformProjectRoot } = changed.modRequest;
    const parser = path.relative(fs.realpathSync(platformProjectRoot), parserIn(projectRoot));
    const check = `
if (file('${parser.replaceAll('\\', '/')}').text.contains('${UNSAFE}')) {
  throw new GradleException('expo-sharing is not patched: run "npx expo prebuild" again')
}
`;
    if (!changed.modResults.contents.includes(check)) changed.modResults.contents += check;
    return changed;
  });
}

/**
 * On Android, expo-sharing copies a shared file to the cache under the name that the sending application chose,
 * "../databases/x" included. Patched, it keeps the last segment only, in a folder for each file. The patch counts
 * because package.json has the module built from source, not linked as its prebuilt archive.
 */
module.exports = function withConfinedSharedFiles(config) {
  return withDangerousMod(withPatchCheck(config), [
    'android',
    changed => {
      confine(parserIn(changed.modRequest.projectRoot));
      return changed;
    },
  ]);
};
