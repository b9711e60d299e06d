import forge from 'node-forge';
import settings from '../settings.json';

const MAY_BE_OFF = 10 * 60_000;

/** The password out of "PASSWORD-TIME", enciphered with the app's key; nothing when key or time are wrong. */
export function readSignInPassword(cipherText: string, time: number) {
  const decipher = forge.cipher.createDecipher('DES-ECB', forge.util.createBuffer(settings.LOGIN_KEY));
  decipher.start();
  decipher.update(forge.util.createBuffer(forge.util.decode64(cipherText)));
  if (!decipher.finish() || Math.abs(Date.now() - time) > MAY_BE_OFF) return undefined;
  const text = forge.util.decodeUtf8(decipher.output.getBytes());
  return text.endsWith(`-${time}`) ? text.slice(0, -`-${time}`.length) : undefined;
}
