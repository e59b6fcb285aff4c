import { buildValue } from '@/platform/buildConfig';
import { desk } from '@/platform/desk';
import { ping, REACHABILITY_TIMEOUT } from './ping';
import type { Connectivity } from './types';

const isConnected = async () =>
  !(await desk.read('offline', false)) && globalThis.navigator?.onLine !== false;

const pingUnlessOffline: Connectivity['ping'] = async (url, timeout) =>
  (await isConnected()) && ping(url, timeout);

export const connectivity: Connectivity = {
  isConnected,
  isInternetReachable: () => pingUnlessOffline(buildValue('REACHABILITY_URL') ?? '', REACHABILITY_TIMEOUT),
  ping: pingUnlessOffline,
  subscribe(listener) {
    let last = isConnected();
    const compare = async () => {
      const previous = last;
      last = isConnected();
      const now = await last;
      if (now !== (await previous)) listener(now);
    };
    const check = () => void compare();
    const leaveDesk = desk.on('state', check);
    addEventListener('online', check);
    addEventListener('offline', check);
    return () => {
      leaveDesk();
      removeEventListener('online', check);
      removeEventListener('offline', check);
    };
  },
};
