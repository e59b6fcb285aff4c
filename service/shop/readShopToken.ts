import { createDecipheriv, createHash, createHmac, timingSafeEqual } from 'node:crypto';

const BLOCK_BYTES = 16;
const SIGNATURE_BYTES = 32;

/**
 * The customer record in a sign-in token: initialisation vector, encrypted JSON, signature over both.
 * Nothing when the token was not made with this secret.
 */
export function readShopToken(token: string, secret: string): Record<string, unknown> | undefined {
  const keys = createHash('sha256').update(secret).digest();
  const bytes = Buffer.from(token, 'base64url');
  if (bytes.length < 2 * BLOCK_BYTES + SIGNATURE_BYTES) return undefined;
  const message = bytes.subarray(0, -SIGNATURE_BYTES);
  const signature = createHmac('sha256', keys.subarray(BLOCK_BYTES)).update(message).digest();
  if (!timingSafeEqual(signature, bytes.subarray(-SIGNATURE_BYTES))) return undefined;
  try {
    const decipher = createDecipheriv(
      'aes-128-cbc',
      keys.subarray(0, BLOCK_BYTES),
      message.subarray(0, BLOCK_BYTES),
    );
    const text = Buffer.concat([decipher.update(message.subarray(BLOCK_BYTES)), decipher.final()]);
    return Object(JSON.parse(text.toString()));
  } catch {
    return undefined;
  }
}
