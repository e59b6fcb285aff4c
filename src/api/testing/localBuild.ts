const { localBuildValues }: { localBuildValues: Record<string, string> } = require('../../../buildValues');

/** Where the tested build believes the service to be. */
export const SERVICE_HOST = 'http://service.example';

/**
 * In the place of `platform/buildConfig`: a build that talks to the local service.
 * @public
 */
export const buildValue = (key: string) => localBuildValues[key]?.replace(/^\//, `${SERVICE_HOST}/`);

/**
 * In the place of `platform/connectivity`, which would look for the service in vain.
 * @public
 */
export const connectivity = { isConnected: async () => true, isInternetReachable: async () => true };
