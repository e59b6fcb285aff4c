import type { NetInfoState } from '@react-native-community/netinfo';
import { buildValue } from '@/platform/buildConfig';
import { NetInfo } from './netInfo';
import { ping, REACHABILITY_TIMEOUT } from './ping';
import type { Connectivity } from './types';

// What is not known yet must not block a request. A starting Android phone says "unknown" and not connected.
const isOnline = ({ type, isConnected }: NetInfoState) => type === 'unknown' || isConnected !== false;

export const connectivity: Connectivity = {
  isConnected: async () => isOnline(await NetInfo.fetch()),
  isInternetReachable: () => ping(buildValue('REACHABILITY_URL') ?? '', REACHABILITY_TIMEOUT),
  ping,
  subscribe(listener) {
    let last: boolean | undefined;
    return NetInfo.addEventListener(state => {
      const now = isOnline(state);
      if (last !== undefined && now !== last) listener(now);
      last = now;
    });
  },
};
