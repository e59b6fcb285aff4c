import { applicationConfig } from './applicationConfig';

const values: Record<string, string | undefined> = applicationConfig.extra?.build ?? {};

/** A URL that begins with "/" lies on the service's own origin. */
export function resolveBuildValue(key: string, origin: string | undefined): string | undefined {
  const value = values[key];
  return value?.startsWith('/') && origin ? origin + value : value;
}
