import { desk } from '@/platform/desk';
import { keyValueStore } from '@/platform/keyValueStore';
import type { FacebookLogin } from './types';

const CONNECTED = 'facebookAccount';
const sampleAccount = { accessToken: 'local-facebook-token' };

/** Signs in to a sample account or the one that the desk offers; the desk can also play a user who cancels. */
export const facebookLogin: FacebookLogin = {
  async login() {
    const isCancelled = (await desk.read('facebook', sampleAccount)) === null;
    if (!isCancelled) await keyValueStore.setItem(CONNECTED, 'true');
    return { isCancelled };
  },
  async currentAccessToken() {
    const isConnected = (await keyValueStore.getItem(CONNECTED)) !== null;
    return isConnected ? (await desk.read('facebook', sampleAccount))?.accessToken : undefined;
  },
  logout: () => void keyValueStore.removeItem(CONNECTED),
};
