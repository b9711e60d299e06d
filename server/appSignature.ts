import { createHash, createPublicKey, createVerify } from 'node:crypto';
import settings from '../settings.json';

const MAY_BE_OFF = 10 * 60_000;
const publicKey = createPublicKey(settings.SIGN_KEY.PRIVATEKEY);

/** Whether the app itself signed this text, and did so just now. */
export function isSignedByTheApp(text: string, signature: string, time: number) {
  const digest = createHash('sha256').update(text).digest('hex');
  const isFresh = Math.abs(Date.now() - time) < MAY_BE_OFF;
  return isFresh && createVerify('RSA-SHA256').update(digest).verify(publicKey, signature, 'base64');
}
