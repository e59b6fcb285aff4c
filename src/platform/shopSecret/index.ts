/*
 * Reads the secret from the build's configuration; a missing value becomes an empty text.
 */
import { buildValue } from '../buildConfig';
import type { ShopSecret } from './types';

export const shopSecret: ShopSecret = async () => buildValue('MULTIPASS_US_SECRET') ?? '';
