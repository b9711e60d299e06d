import 'node-forge/lib/sha256';
import forge from 'node-forge/lib/forge';
import { config } from '@/core/config';
import { PrviteKeySign } from '@/core/utils/signature';

/** Proves that a request without a session comes from the app: the body and the time, signed with the app's key. */
export async function signInformation(body: object) {
  const t = String(Date.now());
  const digest = forge.md.sha256
    .create()
    .update(JSON.stringify(body) + t, 'utf8')
    .digest()
    .toHex();
  return { sign: await PrviteKeySign(config.SIGN_KEY.PRIVATEKEY, digest), t };
}
