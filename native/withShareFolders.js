const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const EXTENSION = 'expo-sharing-extension';

const ownFolder = {
  original: 'let destinationURL = containerURL.appendingPathComponent(fileName)',
  patched:
    'let folder = containerURL.appendingPathComponent("shared/" + UUID().uuidString); try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true); let destinationURL = folder.appendingPathComponent(fileName)',
};

const displayName = name => ({
  original: '<key>CFBundleDisplayName</key>\n    <string>$(PRODUCT_NAME)</string>',
  patched: `<key>CFBundleDisplayName</key>\n    <string>${name}</string>`,
});

/**
 * The share extension of iPhones gets the application's name, and copies each file to a folder of its own, where no
 * later file of the same name can take its place. List it before expo-sharing: changes of files run from last to first.
 */
module.exports = function withShareFolders(config) {
  const patches = { 'ShareIntoViewController.swift': ownFolder, 'Info.plist': displayName(config.name) };
  return withDangerousMod(config, [
    'ios',
    changed => {
      for (const [name, patch] of Object.entries(patches)) {
        const file = path.join(changed.modRequest.platformProjectRoot, EXTENSION, name);
        fs.writeFileSync(file, patchSource(fs.readFileSync(file, 'utf8'), patch, file));
      }
      return changed;
    },
  ]);
};
