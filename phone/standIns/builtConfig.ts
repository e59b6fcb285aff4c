import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { buildEnvironment } from '../support/buildEnvironment';

Object.assign(process.env, buildEnvironment);

/** The real configuration: stand-ins ask it what the native project would contain. */
export const builtConfig: ExpoConfig = require('../../app.config');

/** The options of a config plugin; undefined when the build lacks the plugin. */
export function pluginOptions(name: string): Record<string, unknown> | undefined {
  const entry = builtConfig.plugins?.map(plugin => [plugin].flat()).find(([plugin]) => plugin === name);
  return entry && (entry[1] ?? {});
}

export const declaresAndroidPermission = (permission: string) =>
  !!builtConfig.android?.permissions?.includes(permission);

/** A source file of a package, with our patches, as the build compiles it. */
export const builtSource = (name: string, file: string): string =>
  require('../../native/packagePatches').builtSource({ package: name, file }, join(__dirname, '../..'));
