import type { FacebookLogin } from './types';

export const facebookLogin = {} as FacebookLogin;
