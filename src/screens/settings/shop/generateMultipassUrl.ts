import { cbc } from '@noble/ciphers/aes.js';
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomValues } from 'expo-crypto';
import type { UserProfile } from '@/core/records/accountRecords';

const BLOCK_BYTES = 16;

/** The shop reads the fields in this order. */
export const multipassCustomer = (profile: UserProfile, returnTo: string) => ({
  email: profile.old_email,
  first_name: profile.first_name,
  last_name: profile.last_name,
  created_at: new Date().toISOString(),
  return_to: returnTo,
  tag_string: '',
  identifier: profile.user_profile_id,
});

export type MultipassCustomer = ReturnType<typeof multipassCustomer>;

/** The URL that signs the customer in to the web shop. It is as good as a password: never log it. */
export function generateMultipassUrl(
  customer: MultipassCustomer,
  shop: { secret: string; signInUrl: string },
) {
  const keys = sha256(utf8ToBytes(shop.secret));
  const iv = getRandomValues(new Uint8Array(BLOCK_BYTES));
  const encrypted = cbc(keys.slice(0, BLOCK_BYTES), iv).encrypt(utf8ToBytes(JSON.stringify(customer)));
  const message = concatBytes(iv, encrypted);
  const token = concatBytes(message, hmac(sha256, keys.slice(BLOCK_BYTES), message));
  return (
    shop.signInUrl +
    btoa(String.fromCharCode(...token))
      .replaceAll('+', '-')
      .replaceAll('/', '_')
  );
}
