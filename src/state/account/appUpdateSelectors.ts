/*
 * Decides whether the running app is older than the minimum version given for its platform. A
 * switched-off flag, a missing minimum or a system below the required level ends the check with
 * false.
 */
import { compareVersions } from 'compare-versions';
import { packageManifest } from '@/platform/appConfig';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/os';
import type { RootState } from '../rootState';
import { selectIsForceUpdateEnabled } from '../settings/abTestingSelectors';

const isOrderable = (version: string) => /^\d+\.\d+\.\d+(-[\w.-]+)?$/.test(version);

/** A phone whose system is too old for the newest version is not asked to install it. */
export function selectIsAppNeedsUpdate(state: RootState): boolean {
  const { minimumVersions } = state.app;
  const lowestSystem = minimumVersions[`minimum_os_version_${platformName}`];
  const lowestApp = minimumVersions[`minimum_mobile_app_version_${platformName}`];
  if (!selectIsForceUpdateEnabled(state) || !lowestApp || !lowestSystem) return false;
  if (deviceInfo.platformLevel < Number.parseInt(lowestSystem, 10)) return false;
  // The form is tested first because compareVersions throws on a malformed version. Parts compare
  // as numbers, so 5.9.0 is below 5.10.0 and needs the update.
  return isOrderable(lowestApp) && compareVersions(packageManifest.version, lowestApp) < 0;
}
