import { desk } from '@/platform/desk';
import { keyValueStore } from '@/platform/keyValueStore';
import type { FacebookLogin } from './types';

const CONNECTED = 'facebookAccount';

/** Signs in to the account that the desk offers; without one it is as if the user had cancelled. */
export const facebookLogin: FacebookLogin = {
  async login() {
    const isCancelled = (await desk.read('facebook', null)) === null;
    if (!isCancelled) await keyValueStore.setItem(CONNECTED, 'true');
    return { isCancelled };
  },
  async currentAccessToken() {
    const isConnected = (await keyValueStore.getItem(CONNECTED)) !== null;
    return isConnected ? (await desk.read('facebook', null))?.accessToken : undefined;
  },
  logout: () => void keyValueStore.removeItem(CONNECTED),
};
