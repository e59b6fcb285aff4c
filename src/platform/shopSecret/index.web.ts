import { desk } from '../desk';
import type { ShopSecret } from './types';

/** Anybody can read a browser build, so it holds no secret: the local service lends that of its own shop. */
export const shopSecret: ShopSecret = () => desk.read('shopSecret', '');
