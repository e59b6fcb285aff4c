/**
 * Rewrites source files inside installed packages while the native projects are generated, and
 * puts a check into each project that stops its build when a rewrite is gone. The table in
 * packagePatches drives both halves: its patched text goes into the package, and its original text
 * is what the checks search for. A patched text must therefore never contain its original, or the
 * check would refuse a file that is patched correctly.
 */
const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withProjectBuildGradle, withXcodeProject } = require('expo/config-plugins');
const { builtSource, fileOf, patches } = require('./packagePatches');

/**
 * builtSource applies all patches of the file at once, so a second patch of the same file finds
 * nothing left to write. It throws before anything is written if a line to be replaced has gone.
 */
function apply(patch, projectRoot) {
  const file = fileOf(patch, projectRoot);
  const built = builtSource(patch, projectRoot);
  if (built === fs.readFileSync(file, 'utf8')) return;
  // Renamed into place: package managers may hard-link the file to other projects.
  const draft = `${file}.${process.pid}`;
  // The draft lies beside the file, so the rename stays within one file system, and a write that
  // fails leaves the old file whole.
  fs.writeFileSync(draft, built);
  fs.renameSync(draft, file);
}

const withPatches = (config, platform) =>
  withDangerousMod(config, [
    platform,
    changed => {
      for (const patch of patches[platform]) apply(patch, changed.modRequest.projectRoot);
      return changed;
    },
  ]);

/** As the native project finds it. */
function pathFrom({ projectRoot, platformProjectRoot }, patch) {
  // Node resolves a package to its real path, so the project's folder has to be a real path too,
  // or a symbolic link would make the relative one wrong. From /app/android, a file in
  // /app/node_modules/x becomes ../node_modules/x.
  const file = path.relative(fs.realpathSync(platformProjectRoot), fileOf(patch, projectRoot));
  return file.replaceAll('\\', '/');
}

/**
 * Both checks put this between single quotes, so it must not contain one itself.
 */
const complaint = patch => `${patch.package} is not patched: run "npx expo prebuild" again`;

/** Installing the packages again undoes the patches, and leaves the generated projects as they are. */
const withGradleChecks = config =>
  withProjectBuildGradle(config, changed => {
    for (const patch of patches.android) {
      const check = `
if (file('${pathFrom(changed.modRequest, patch)}').text.contains('${patch.original}')) {
  throw new GradleException('${complaint(patch)}')
}
`;
      // Generating again over an existing project finds the same text and does not add it twice.
      if (!changed.modResults.contents.includes(check)) changed.modResults.contents += check;
    }
    return changed;
  });

const withXcodeChecks = config =>
  withXcodeProject(config, changed => {
    const project = changed.modResults;
    for (const patch of patches.ios) {
      const name = `Check the patch of ${patch.package}`;
      // The name marks a phase that an earlier run has added.
      if (project.buildPhaseObject('PBXShellScriptBuildPhase', name)) continue;
      const file = pathFrom(changed.modRequest, patch);
      // With -F, grep takes the original literally, not as a pattern. SRCROOT is the folder of the
      // Xcode project, from which the path was worked out.
      const shellScript = `if grep -qF '${patch.original}' "$SRCROOT/${file}"; then echo 'error: ${complaint(patch)}'; exit 1; fi`;
      project.addBuildPhase([], 'PBXShellScriptBuildPhase', name, null, {
        shellPath: '/bin/sh',
        shellScript,
      });
    }
    return changed;
  });

// Each call only registers its work; files change when Expo runs the mods.
module.exports = config =>
  withXcodeChecks(withGradleChecks(withPatches(withPatches(config, 'android'), 'ios')));
